import * as phone from 'react-native';
import { takingPresses } from '../takingPresses';

export const Pressable = takingPresses(phone.Pressable);
export const TouchableHighlight = takingPresses(phone.TouchableHighlight);
export const TouchableOpacity = takingPresses(phone.TouchableOpacity);
export const TouchableWithoutFeedback = takingPresses(phone.TouchableWithoutFeedback);

/** The screen framework on iPhones, with what our pages need repaired. */
import { Text as PhoneText } from 'react-native';
import { takingPresses } from '../takingPresses';

export * from 'react-native';
export { Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from './touchables';

export const Text = takingPresses(PhoneText);

import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** An element that dims while it is pressed. */
export const drawTouchable = (props: TouchableOpacityProps) => <TouchableOpacity {...props} />;

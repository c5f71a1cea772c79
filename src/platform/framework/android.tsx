/** The screen framework on Android, with what it leaves to the phones' makers repaired. */
import { Animated as PhoneAnimated, Text as PhoneText, type TextProps } from 'react-native';

export * from 'react-native';

/** Phones of some makers draw texts in a font of their own, which doesn't fit our lines. */
const font = { fontFamily: 'System' };

export const Text = ({ style, ...props }: TextProps) => <PhoneText {...props} style={[font, style]} />;

export const Animated: typeof PhoneAnimated = Object.create(PhoneAnimated, {
  Text: { value: PhoneAnimated.createAnimatedComponent(Text) },
});

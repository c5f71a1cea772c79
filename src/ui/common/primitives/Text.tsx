import { Text as FrameworkText, Platform } from 'react-native';
import { FittingText as PlatformFittingText } from '#/platform/ui/FittingText';
import { useThemeProps } from './themed';
import type { TextProps } from './types';

/** Phones of some makers draw texts in a font of their own, which doesn't fit our lines. */
const font = Platform.OS === 'android' && { fontFamily: 'System' };

export function Text(props: TextProps) {
  const { style, ...rest } = useThemeProps(props);
  return <FrameworkText {...(rest as object)} style={[font, style]} />;
}

/** A line that is drawn smaller where it would be cut off: figures must be read to their end. */
export function FittingText(props: TextProps) {
  const { style, ...rest } = useThemeProps(props);
  return <PlatformFittingText {...(rest as object)} style={[font, style]} />;
}

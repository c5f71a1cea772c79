import { Text as FrameworkText, Platform } from 'react-native';
import { useThemeProps } from './themed';
import type { TextProps } from './types';

/** Phones of some makers draw texts in a font of their own, which doesn't fit our lines. */
const font = Platform.OS === 'android' && { fontFamily: 'System' };

export function Text(props: TextProps) {
  const { style, ...rest } = useThemeProps(props);
  return <FrameworkText {...(rest as object)} style={[font, style]} />;
}

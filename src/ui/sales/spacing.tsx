import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { theme } from '../common/theme/plainTheme';

/** A number, or the name of a step of the theme; a name that the theme lacks gives no space. */
type Size = number | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | (string & {});

const spaceOf = (direction: 'h' | 'v', size: Size) =>
  typeof size === 'number'
    ? size
    : (theme[`$${direction}_spacing_${size}` as keyof typeof theme] as number | undefined);

interface WhiteSpaceProps {
  size?: Size;
  style?: StyleProp<ViewStyle>;
}

/** A gap between two parts of a page. */
export const WhiteSpace = ({ size = 'lg', style }: WhiteSpaceProps) => (
  <View style={[{ height: spaceOf('v', size) }, style]} />
);

interface WingBlankProps extends ViewProps {
  size?: Size;
}

/** Keeps its children away from both sides. */
export const WingBlank = ({ size = 'lg', style, ...rest }: WingBlankProps) => (
  <View {...rest} style={[{ marginHorizontal: spaceOf('h', size) }, style]} />
);

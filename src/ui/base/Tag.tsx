/*
 * Draws a one-line label with an optional icon in a box coloured by the theme. The type picks a
 * pair of styles, one for the box and one for the text, and the radius picks the corners. Both go
 * through tables of style names, so an override of a named style reaches the tag whichever way it
 * was chosen.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Icon } from './icons/Icon';
import type { IconName } from './icons/iconSvgMap';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';
import { hexToRgba } from './utils';

const createStyles = (theme: ThemeNew) => {
  // Half the height turns the ends into half circles: a height of 20 gives 10.
  const round = theme.tag_height / 2;
  const text = (color: string) => ({ fontSize: theme.font_size_tag, color });
  return {
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: theme.tag_height,
      paddingHorizontal: theme.tag_padding_horizontal,
      paddingVertical: theme.tag_default_radius,
    } satisfies ViewStyle,
    wrapperDefault: { backgroundColor: theme.warning_color },
    wrapperLight: { backgroundColor: hexToRgba(theme.warning_color, 0.2) },
    wrapperPlain: { borderWidth: StyleSheet.hairlineWidth, borderColor: theme.warning_color },
    wrapperPure: {},
    textDefault: text(theme.text_color_revert),
    textLight: text(theme.warning_color),
    textPlain: text(theme.warning_color),
    textPure: text(theme.text_color_sub),
    radiusDefault: { borderRadius: 2 },
    radiusFull: { borderRadius: round },
    radiusRight: { borderTopRightRadius: round, borderBottomRightRadius: round },
    radiusLeft: { borderTopLeftRadius: round, borderBottomLeftRadius: round },
  };
};

/**
 * Box and label are chosen together, so that the text colour fits what lies behind it.
 */
const looks = {
  default: { box: 'wrapperDefault', label: 'textDefault' },
  light: { box: 'wrapperLight', label: 'textLight' },
  plain: { box: 'wrapperPlain', label: 'textPlain' },
  pure: { box: 'wrapperPure', label: 'textPure' },
} as const;

const shapes = {
  default: 'radiusDefault',
  full: 'radiusFull',
  right: 'radiusRight',
  left: 'radiusLeft',
} as const;

export interface TagProps {
  type?: keyof typeof looks;
  /** Which corners are round, or how round all of them are. */
  radius?: keyof typeof shapes | 'none' | number;
  icon?: IconName;
  width?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: string;
}

/** A short label in a small box. */
export function Tag({ type = 'default', radius = 'default', icon, width, children, ...props }: TagProps) {
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  // A type that is not in the table gives undefined, and the optional reads below then add no look
  // instead of throwing.
  const look = looks[type];
  // Set on the outer and the inner view, so that the coloured box is as wide as the tag. A width
  // of 0 counts as none, and the tag then takes its natural width.
  const fixed = width ? { width } : undefined;
  // A number rounds all four corners, 0 included. With `none` this is false, which a style list
  // ignores.
  const corners =
    typeof radius === 'number' ? { borderRadius: radius } : radius !== 'none' && styles[shapes[radius]];
  // The caller's `style` goes to the outer view, so a margin there moves the tag without changing
  // the coloured box.
  return (
    <View style={[fixed, props.style]}>
      <View style={[styles.wrapper, styles[look?.box], corners, fixed]}>
        {icon && (
          <Icon
            icon={icon}
            size={theme.tag_icon_size}
            style={{ marginRight: children ? theme.tag_icon_margin : 0 }}
          />
        )}
        <Text numberOfLines={1} style={[own.label, styles[look?.label]]}>
          {children}
        </Text>
      </View>
    </View>
  );
}

/**
 * Lets a long label give way to the icon in a narrow tag, so that the text is cut to its one line
 * instead of pushing out of the box.
 */
const own = StyleSheet.create({ label: { flexShrink: 1 } });

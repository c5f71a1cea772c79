/*
 * Draws a button as two nested boxes: an outer touchable that takes the presses and an inner view
 * with the ground, the leading icon and the label. Type and size are looked up in tables that name
 * entries of the themed styles, so a caller's override of such an entry takes effect through the
 * same lookup. Both boxes share radius, size and width, which keeps the pressed area in line with
 * the drawn one.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Gradient } from '#/platform/ui/Gradient';
import { TouchableHighlight } from './core/touchables';
import { Icon } from './icons/Icon';
import type { IconName } from './icons/iconSvgMap';
import { Loading } from './Loading';
import { dimen, type ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const outlined = (theme: ThemeNew, color: string): ViewStyle => ({
  backgroundColor: theme.container_bg_color,
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: color,
});

/**
 * The large size is `dimen.width` less 32, which makes 343 of 375, while the other two take fixed
 * widths from the theme.
 */
const createStyles = (theme: ThemeNew) => ({
  wrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  wrapperPrimary: { backgroundColor: theme.primary_color },
  wrapperSecondary: outlined(theme, theme.primary_color),
  wrapperForbidden: { backgroundColor: theme.text_color_forbidden },
  wrapperSecondaryForbidden: outlined(theme, theme.text_color_forbidden),
  textPrimary: { color: theme.text_color_revert },
  textSecondary: { color: theme.primary_color },
  textForbidden: { color: theme.text_color_revert },
  textSecondaryForbidden: { color: theme.text_color_forbidden },
  lgSize: {
    height: theme.btn_lg_height,
    paddingHorizontal: theme.btn_lg_padding_h,
    width: dimen.width - 32,
  },
  mdSize: {
    height: theme.btn_md_height,
    paddingHorizontal: theme.btn_md_padding_h,
    width: theme.btn_md_width,
  },
  smSize: {
    height: theme.btn_sm_height,
    paddingHorizontal: theme.btn_sm_padding_h,
    width: theme.btn_sm_width,
  },
  lgText: { fontSize: theme.font_size_md, lineHeight: theme.font_size_md_line_height },
  mdText: { fontSize: theme.font_size_md, lineHeight: theme.font_size_md_line_height },
  smText: { fontSize: theme.font_size_tag, lineHeight: theme.font_size_tag_line_height },
});

/**
 * `box` and `label` name entries of `createStyles`, but `icon` names a theme colour, since an icon
 * takes a colour and not a style. `as const` keeps the names literal, so the compiler checks that
 * they exist.
 */
const looks = {
  primary: { box: 'wrapperPrimary', label: 'textPrimary', icon: 'text_color_revert' },
  secondary: { box: 'wrapperSecondary', label: 'textSecondary', icon: 'primary_color' },
  forbidden: { box: 'wrapperForbidden', label: 'textForbidden', icon: 'text_color_revert' },
  secondary_forbidden: {
    box: 'wrapperSecondaryForbidden',
    label: 'textSecondaryForbidden',
    icon: 'text_color_forbidden',
  },
} as const;

const sizes = {
  lg: { box: 'lgSize', label: 'lgText' },
  md: { box: 'mdSize', label: 'mdText' },
  sm: { box: 'smSize', label: 'smText' },
} as const;

/** A run of colours to the right, or down in the direction "column". */
interface ButtonGradient {
  /**
   * In the order of the run. A single colour serves as both start and end, with nothing between
   * them.
   */
  colors: readonly string[];
  direction?: 'row' | 'column';
}

export interface ButtonProps {
  /** The two forbidden types are inactive. */
  type?: keyof typeof looks;
  size?: keyof typeof sizes;
  /** Of the corners; "full" makes a pill. */
  radius?: 'full' | number;
  /**
   * Shows the spinner even when no `icon` is given, and blocks presses meanwhile.
   */
  loading?: boolean;
  disabled?: boolean;
  icon?: IconName;
  /** The ground instead of the type's. */
  color?: string | readonly string[] | ButtonGradient;
  /** As wide as the content. */
  flexable?: boolean;
  /**
   * Wins over both the size's width and `flexable`; 0 counts as not set.
   */
  width?: number;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

function Ground({ colors, direction }: ButtonGradient) {
  // The end point alone sets the direction: it lies at the lower left for a column and at the
  // upper right otherwise.
  const end = direction === 'column' ? { x2: '0%', y2: '100%' } : { x2: '100%', y2: '0%' };
  return <Gradient from={colors[0]} via={colors.slice(1, -1)} to={colors[colors.length - 1]} {...end} />;
}

export function Button(props: ButtonProps) {
  const { type = 'primary', size = 'md', radius = 'full', loading, disabled, icon, color, children } = props;
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);

  // The defaults above replace just undefined. A null or unknown type lands here and gets the look
  // of `secondary_forbidden`, and such a size the small one.
  const look = looks[type] ?? looks.secondary_forbidden;
  const { box, label } = sizes[size] ?? sizes.sm;
  // Brings a bare list of colours into the object's shape; a string is left to the plain ground
  // below.
  const gradient =
    color && typeof color !== 'string' ? ('colors' in color ? color : { colors: color }) : null;
  // A plain colour replaces the type's entire box style, so the outline of a secondary button goes
  // with it. An empty string counts as no colour.
  const ground = typeof color === 'string' && color ? { backgroundColor: color } : styles[look.box];
  // The order matters: `flexable` has to follow the size to put 'auto' in place of its width.
  const measures = [
    { borderRadius: radius === 'full' ? 100 : radius },
    styles[box],
    props.flexable && own.flexable,
  ];
  // Kept out of `measures` so that it can come after them, and after `own.frame`, in both boxes.
  const fixed = props.width ? { width: props.width } : undefined;

  const leading = () => {
    const small = size === 'sm';
    // On a ground of the caller's choice the icon takes the reversed text colour, whereas the
    // label keeps the colour of its type.
    const iconColor = theme[color ? 'text_color_revert' : look.icon];
    const gap = { marginRight: small ? theme.btn_icon_sm_margin : theme.btn_icon_lg_margin };
    // Without a label the margin would push a lone icon off the centre.
    const style = children ? gap : undefined;
    if (loading) {
      // Given to the spinner and to its drawing alike, so the drawing fills the turning box.
      const side = small ? 15 : 17;
      const drawing = <Icon icon="icon_loading_outlined" size={side} color={iconColor} />;
      return <Loading size={side} style={style} renderLoading={() => drawing} />;
    }
    if (!icon) return null;
    const side = small ? theme.btn_icon_sm : theme.btn_icon_lg;
    return <Icon icon={icon} size={side} color={iconColor} style={style} />;
  };

  // The outer box gets the size's horizontal padding through `measures`, and `own.frame` sets it
  // back to 0; otherwise it would be added outside the inner box as well. `props.style` reaches
  // the outer box alone. `own.clipped` cuts a gradient to the rounded corners. Of the inactive
  // states, `disabled` alone fades the button; loading and the forbidden types keep full opacity.
  return (
    <TouchableHighlight
      accessibilityRole="button"
      testID={props.testID}
      disabled={loading || disabled || type === 'forbidden' || type === 'secondary_forbidden'}
      onPress={props.onPress}
      style={[measures, own.frame, fixed, props.style]}
    >
      <View
        style={[styles.wrapper, gradient ? own.clipped : ground, measures, disabled && own.disabled, fixed]}
      >
        {gradient && <Ground {...gradient} />}
        {leading()}
        <Text numberOfLines={1} style={[own.label, styles[look.label], styles[label]]}>
          {children}
        </Text>
      </View>
    </TouchableHighlight>
  );
}

/**
 * `flexShrink` lets a long label give way and be cut to its one line instead of running past the
 * fixed width.
 */
const own = StyleSheet.create({
  frame: { paddingHorizontal: 0 },
  flexable: { alignSelf: 'flex-start', width: 'auto' },
  clipped: { overflow: 'hidden' },
  disabled: { opacity: 0.3 },
  label: { flexShrink: 1 },
});

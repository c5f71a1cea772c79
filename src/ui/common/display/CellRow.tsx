/*
 * Draws a pressable row: a title with an icon on either side of it, then a box that fills the rest
 * with a hint and an arrow. The icon is worked out first, gets a touchable of its own when it has
 * a handler, and is then placed before or after the title. The caller's `styles` and the defaults
 * at the end are combined by `useStyles`.
 */
import { isValidElement, type ReactNode } from 'react';
import type { ColorValue, StyleProp } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import type { CommonIconName } from '../icons/names';
import { CStyleSheet, FastImage, TouchableOpacity, View } from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';

export interface CellRowProps {
  title?: ReactNode;
  /** An element, the address of a picture or the name of an icon. */
  icon?: ReactNode;
  iconColor?: ColorValue;
  iconSize?: number;
  iconAlign?: 'left' | 'right';
  onIconPress?: () => void;
  /** An element, or whether there is an arrow; "left" also moves it to the title. */
  arrow?: ReactNode;
  /** Before the arrow. */
  arrowText?: ReactNode;
  showLine?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

/** The header of a card or form, with a hint and an arrow at its right. */
export function CellRow(props: CellRowProps) {
  const { icon, iconAlign = 'left', onIconPress, arrow } = props;
  const styles = useStyles(stylesDefault, props.styles);

  const drawIcon = () => {
    // An element is drawn as it is; an empty string, a number or a boolean draws nothing.
    if (!icon || typeof icon !== 'string') return isValidElement(icon) ? icon : null;
    // The beginning alone decides: any string that starts with "http" is loaded as a picture, and
    // `iconColor` has no effect on it.
    if (icon.startsWith('http')) {
      const size = props.iconSize || 18;
      return <FastImage source={{ uri: icon }} style={[{ width: size, height: size }, styles.icon]} />;
    }
    // `styles.icon` comes after the margin, so an override can replace the gap of 5 to the title.
    return (
      <CommonIcon
        name={icon as CommonIconName}
        size={props.iconSize || 14}
        color={props.iconColor}
        style={[iconAlign === 'left' ? { marginRight: 5 } : { marginLeft: 5 }, styles.icon]}
      />
    );
  };
  // The inner touchable takes the press, so the row's `onPress` doesn't run as well. For an icon
  // of the default size the slop reaches over the row's full height: 13 + 14 + 13 = 40.
  const iconPart = onIconPress ? (
    <TouchableOpacity
      activeOpacity={1}
      hitSlop={{ top: 13, bottom: 13, left: 5, right: 10 }}
      onPress={onIconPress}
    >
      {drawIcon()}
    </TouchableOpacity>
  ) : (
    drawIcon()
  );

  // The box after the title always takes the spare width; "left" only lets its content begin
  // beside the title instead of at the far end. An element given as `arrow` replaces the hint too,
  // so `arrowText` is then not drawn. `showLine` comes after `style` and wins over a bottom border
  // set there.
  return (
    <TouchableOpacity
      activeOpacity={1}
      onPress={props.onPress}
      style={[styles.wrap, props.style, props.showLine && { borderBottomWidth: CStyleSheet.hairlineWidth }]}
    >
      {iconAlign === 'left' && iconPart}
      {textOrElement(props.title, styles.title, 1)}
      {iconAlign === 'right' && iconPart}
      <View style={[styles.arrowWrap, arrow !== 'left' && { justifyContent: 'flex-end' }]}>
        {isValidElement(arrow) ? (
          arrow
        ) : (
          <>
            {textOrElement(props.arrowText, styles.arrowText)}
            {arrow && <CommonIcon name="ic_arrow_right" size={12} color="$text_color_hint" />}
          </>
        )}
      </View>
    </TouchableOpacity>
  );
}

const stylesDefault = CStyleSheet.create({
  wrap: {
    height: 40,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
    borderColor: '$border_color',
  },
  icon: {},
  // A long title leaves the hint and the arrow their room.
  title: {
    flexShrink: 1,
    marginRight: 4,
    fontWeight: 'bold',
    fontSize: '$font_size',
    color: '$text_color',
  },
  arrowWrap: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  arrowText: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
});

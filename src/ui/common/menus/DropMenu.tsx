import type { ReactNode } from 'react';
import type { ColorValue, StyleProp } from 'react-native';
import { usePopup, usePopupRoom } from '#/platform/ui/portal';
import { placeMenu } from '#/ui/base/core/anchored';
import { useAnchoredMenu } from '#/ui/base/core/useAnchoredMenu';
import { usePopupLayer } from '#/ui/base/core/usePopupLayer';
import { type Labelled, labelOf } from '../labelOf';
import { CStyleSheet, ScrollView, Text, TouchableOpacity, View } from '../primitives';
import { useTheme } from '../theme/Provider';
import { getTransFormedStyle, type TextStyle, type ViewStyle } from '../theme/resolve';

export interface DropMenuProps<Entry extends Labelled> {
  data?: readonly Entry[];
  /** The place of the selected entry. */
  index?: number;
  itemHeight?: number;
  /** Above 0: the menu's width, which otherwise follows its texts up to `maxWidth`. */
  itemWidth?: number;
  maxWidth?: number;
  /** The entries scroll when they need more. */
  maxHeight?: number;
  /** Where it opens, if there is room. */
  position?: 'down' | 'up';
  /** The edge that it shares with the anchor. */
  align?: 'left' | 'right';
  trianglePosition?: 'left' | 'center' | 'right';
  activeOpacity?: number;
  itemActiveOpacity?: number;
  /** Of the window behind the menu. */
  backgroundColor?: ColorValue;
  contentStyle?: StyleProp<ViewStyle>;
  /** An entry's touchable, the box in it, and its text. */
  activeItemWrapper?: StyleProp<ViewStyle>;
  inActiveItemWrapper?: StyleProp<ViewStyle>;
  activeItemStyle?: StyleProp<ViewStyle>;
  inActiveItemStyle?: StyleProp<ViewStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  inActiveTextStyle?: StyleProp<TextStyle>;
  /** Takes the place of an entry's text. */
  renderItem?: (entry: { item: Entry; index: number; isSelected: boolean }) => ReactNode;
  onClick?: (entry: Entry, index: number) => void;
  onShow?: () => void;
  /** Also after a choice. */
  onClose?: () => void;
  /** Of the anchor, which opens the menu. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const TRIANGLE = 10;
const PADDING = 2;

/** A small menu that points to its anchor. */
export function DropMenu<Entry extends Labelled>(props: DropMenuProps<Entry>) {
  const { data = [], itemHeight = 44, itemWidth = 0, maxWidth = 88, maxHeight: wantedHeight = 132 } = props;
  const { position = 'down', align = 'right', trianglePosition = 'center' } = props;
  const { anchor, frame, visible, open, close } = useAnchoredMenu(props);
  const { theme } = useTheme();

  const frameHeight = TRIANGLE + 2 * PADDING;
  const { placement, maxHeight, style } = placeMenu(
    `${position === 'up' ? 'top' : 'bottom'}${align === 'left' ? 'Left' : 'Right'}`,
    frame,
    { w: itemWidth || maxWidth, h: Math.min(itemHeight * data.length, wantedHeight) + frameHeight },
    { gap: 0, ...usePopupRoom() },
  );
  const upwards = placement.startsWith('top');
  const isTurned = placement.endsWith('Left') !== (align === 'left');
  const triangle = triangles[isTurned ? opposite[trianglePosition] : trianglePosition];
  const scrollHeight = Math.min(wantedHeight, maxHeight - frameHeight);

  const entries = data.map((item, index) => {
    const isSelected = index === props.index;
    return (
      <TouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
        key={index}
        activeOpacity={props.itemActiveOpacity ?? 0.7}
        style={[
          styles.item,
          { height: itemHeight },
          index === data.length - 1 && styles.last,
          isSelected ? props.activeItemWrapper : props.inActiveItemWrapper,
        ]}
        onPress={() => close(() => props.onClick?.(item, index))}
      >
        <View style={[styles.itemBox, isSelected ? props.activeItemStyle : props.inActiveItemStyle]}>
          {props.renderItem ? (
            props.renderItem({ item, index, isSelected })
          ) : (
            <Text
              numberOfLines={1}
              style={[styles.text, isSelected ? props.activeTextStyle : props.inActiveTextStyle]}
            >
              {labelOf(item)}
            </Text>
          )}
        </View>
      </TouchableOpacity>
    );
  });

  const layer = usePopupLayer({
    visible,
    duration: 200,
    maskStyle: getTransFormedStyle(theme, { backgroundColor: props.backgroundColor }),
    onClose: () => close(),
    contentStyle: style,
    children: (
      <View style={upwards && styles.upwards}>
        <View style={[styles.triangle, triangle, upwards && styles.pointingDown]} />
        <View style={[styles.body, props.contentStyle, itemWidth > 0 ? { width: itemWidth } : { maxWidth }]}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={{ maxHeight: scrollHeight }}
            scrollEnabled={itemHeight * data.length > scrollHeight}
          >
            {entries}
          </ScrollView>
        </View>
      </View>
    ),
  });
  usePopup(layer);

  return (
    <TouchableOpacity
      ref={anchor}
      activeOpacity={props.activeOpacity ?? 1}
      style={props.style}
      onPress={data.length > 0 ? open : undefined}
    >
      {props.children}
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  upwards: { flexDirection: 'column-reverse' },
  /** A square on its corner, of which half lies under the body. */
  triangle: {
    width: 14,
    height: 14,
    marginTop: TRIANGLE - 7,
    marginBottom: -7,
    transform: [{ rotate: '45deg' }],
    backgroundColor: '$container_bg_color',
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.1)',
  },
  pointingDown: { marginTop: -7, marginBottom: TRIANGLE - 7 },
  body: {
    paddingVertical: PADDING,
    borderRadius: 4,
    backgroundColor: '$container_bg_color',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.1)',
  },
  item: {
    justifyContent: 'center',
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  last: { borderBottomWidth: 0 },
  itemBox: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  text: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
});

const triangles = CStyleSheet.create({
  left: { alignSelf: 'flex-start', marginLeft: 15 },
  center: { alignSelf: 'center' },
  right: { alignSelf: 'flex-end', marginRight: 15 },
});

const opposite = { left: 'right', center: 'center', right: 'left' } as const;

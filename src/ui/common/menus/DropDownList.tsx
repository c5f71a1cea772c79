import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions } from 'react-native';
import { usePopup } from '#/platform/ui/portal';
import { useAnchoredMenu } from '#/ui/base/core/useAnchoredMenu';
import { usePopupLayer } from '#/ui/base/core/usePopupLayer';
import { labelOf } from '../labelOf';
import { CStyleSheet, ScrollView, TouchableWithoutFeedback, View } from '../primitives';
import { useTheme } from '../theme/Provider';
import { getTransFormedStyle, type ViewStyle } from '../theme/resolve';
import { ITEM_HEIGHT, TouchItem } from './Item';

type Key = string | number;

export interface DropDownListProps<Entry extends string | { label?: Key; key?: Key }> {
  data?: readonly Entry[];
  /** The chosen entry: the place of a text, the `key` of a record. */
  value?: Key;
  /** Slides the list in. */
  showAnime?: boolean;
  showIconOnChose?: boolean;
  /** The texts stand in the middle. */
  centered?: boolean;
  onItemPress?: (entry: Entry, index: number) => void;
  onShow?: () => void;
  /** Also after a choice. */
  onClose?: () => void;
  /** Of the anchor, which opens the list. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Rows as wide as the window that come down from their anchor's lower edge. */
export function DropDownList<Entry extends string | { label?: Key; key?: Key }>(
  props: DropDownListProps<Entry>,
) {
  const { data = [], value, showAnime = true, showIconOnChose, centered, onItemPress } = props;
  const { anchor, frame, visible, open, close } = useAnchoredMenu(props);
  const window = useWindowDimensions();
  const { theme } = useTheme();

  const top = frame.y + frame.h;
  const maxHeight = Math.min(window.height / 2, window.height - top);
  const list = usePopupLayer({
    visible,
    position: 'top',
    duration: visible && showAnime ? 330 : 0,
    travel: Math.min(data.length * ITEM_HEIGHT, maxHeight),
    style: { top, overflow: 'hidden' },
    maskStyle: getTransFormedStyle(theme, styles.mask),
    onClose: () => close(),
    children: (
      <ScrollView style={[styles.list, { maxHeight }]}>
        {data.map((entry, index) => (
          <TouchItem
            // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
            key={index}
            label={labelOf(entry)}
            chosed={value !== undefined && value === (typeof entry === 'object' ? entry.key : index)}
            showIconOnChose={showIconOnChose}
            centered={centered}
            showLine={index < data.length - 1}
            onPress={() => close(() => onItemPress?.(entry, index))}
          />
        ))}
      </ScrollView>
    ),
  });
  usePopup(
    list && (
      <>
        <TouchableWithoutFeedback onPress={() => close()}>
          <View style={CStyleSheet.absoluteFill} />
        </TouchableWithoutFeedback>
        {list}
      </>
    ),
  );

  return (
    <TouchableWithoutFeedback onPress={data.length > 0 ? open : undefined}>
      <View ref={anchor} collapsable={false} style={props.style}>
        {props.children}
      </View>
    </TouchableWithoutFeedback>
  );
}

const styles = CStyleSheet.create({
  mask: { backgroundColor: '$mask_color' },
  // The mask must not shine through between two rows.
  list: { backgroundColor: '$container_bg_color' },
});

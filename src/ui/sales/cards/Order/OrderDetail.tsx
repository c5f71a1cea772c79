/*
 * Shows the details of an order as a column of cards, each with a title and rows of title and
 * value. OrderDetail maps the data to CardItem, which brings both shapes of detail into groups and
 * maps their rows to RowItem. Presses travel the other way: `onPressBtn` is passed down unchanged,
 * and a row calls it with its own data. Nothing is copied here, as that is left to the caller.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Button } from '#/ui/common/Button';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';

/** What can be done with a row's value. */
const rowButtons: Record<string, string> = { clip: '复制' };

export interface OrderDetailRow {
  title?: string;
  value?: string | number;
  /**
   * Overrides the default colour of the value; without it the style sheet's colour stays.
   */
  value_color?: string;
  /** "clip" for a value to copy. */
  btn_type?: string;
}

/**
 * The presence of `detail` is what tells a group from a plain row, so a row must not carry a field
 * of that name.
 */
interface OrderDetailGroup {
  title?: string;
  detail: readonly OrderDetailRow[];
}

export interface OrderDetailCard {
  title?: string;
  /** Rows, or rows under titles of their own. */
  detail?: readonly OrderDetailRow[] | readonly OrderDetailGroup[];
}

/**
 * Shared by the props of row, card and list, so the callback has one shape on its way down.
 */
interface RowPress {
  /** The caller does what the row's button says. */
  onPressBtn?: (press: { item: OrderDetailRow }) => void;
}

interface RowItemProps extends RowPress {
  data: OrderDetailRow;
  style?: StyleProp<ViewStyle>;
}

export function RowItem({ data, onPressBtn, style }: RowItemProps) {
  // A row without a type, or with a type missing from `rowButtons`, finds no label and so gets no
  // button. A new kind of button therefore needs an entry there, and a caller that knows its type.
  const button = rowButtons[data.btn_type ?? ''];
  return (
    <View style={[stylesRowItem.row, style]}>
      <Text style={stylesRowItem.title}>{data.title}</Text>
      <Text style={[stylesRowItem.value, data.value_color ? { color: data.value_color } : null]}>
        {data.value}
      </Text>
      {button && (
        <Button
          type="ghost-primary"
          style={stylesRowItem.button}
          textStyle={stylesRowItem.buttonText}
          hitSlop={{ top: 10, right: 16, bottom: 10, left: 10 }}
          onPress={() => onPressBtn?.({ item: data })}
        >
          {button}
        </Button>
      )}
    </View>
  );
}

interface CardItemProps extends RowPress {
  data: OrderDetailCard;
  /**
   * Called while the card renders, and placed after the title on the same line.
   */
  renderTopRight?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Looks at the first entry only, so a list must hold either rows or groups, not a mix. It also
 * needs at least one entry, since `in` fails on undefined; CardItem checks for that beforehand.
 */
const isGrouped = (detail: NonNullable<OrderDetailCard['detail']>): detail is readonly OrderDetailGroup[] =>
  'detail' in detail[0];

export function CardItem({ data, renderTopRight, onPressBtn, style }: CardItemProps) {
  const { title, detail } = data;
  // The first test narrows the type, the second catches an empty list before `isGrouped` reads its
  // first entry. A card without detail vanishes, title included.
  if (!detail || isEmpty(detail)) return null;
  // Plain rows become one group without a title, so a single rendering serves both shapes: two
  // rows [a, b] turn into [{ detail: [a, b] }].
  const groups = isGrouped(detail) ? detail : [{ detail }];
  return (
    <View style={[stylesCardItem.card, style]}>
      <View style={stylesCardItem.top}>
        <Text style={stylesCardItem.title}>{title}</Text>
        {renderTopRight?.()}
      </View>
      {groups.map((group: Partial<OrderDetailGroup>, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
        <View key={place} style={stylesCardItem.group}>
          {group.title && <Text style={stylesCardItem.groupTitle}>{group.title}</Text>}
          {group.detail?.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
            <RowItem key={index} data={row} onPressBtn={onPressBtn} />
          ))}
        </View>
      ))}
    </View>
  );
}

interface OrderDetailProps extends RowPress {
  data?: readonly OrderDetailCard[];
  /** What stands at the top right of a card. */
  renderItemExtra?: (card: OrderDetailCard, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** All that is known of an order, card by card. */
export function OrderDetail({ data = [], renderItemExtra, onPressBtn, style }: OrderDetailProps) {
  // Without cards the outer box goes too, and with it the margins.
  if (data.length === 0) return null;
  return (
    <View style={[styleDefault.cards, style]}>
      {data.map((card, index) => (
        <CardItem
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is its place
          key={index}
          data={card}
          renderTopRight={() => renderItemExtra?.(card, index)}
          onPressBtn={onPressBtn}
        />
      ))}
    </View>
  );
}

/**
 * The gap lies between cards, so the list needs no special case for the first or last one.
 */
const styleDefault = CStyleSheet.create({ cards: { gap: 8, marginHorizontal: 12 } });

const stylesCardItem = CStyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  group: { gap: 16 },
  groupTitle: { fontSize: '$font_size_sm', color: '$text_color' },
});

/**
 * `value` takes the width left by title and button and is aligned right, while `minWidth` lets
 * short titles line up.
 */
const stylesRowItem = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { minWidth: 80, fontSize: '$font_size_sm', color: '$text_color_sub' },
  value: {
    flex: 1,
    fontSize: '$font_size_sm',
    fontWeight: 'bold',
    textAlign: 'right',
    color: '$text_color_secondary',
  },
  button: { height: 16, marginLeft: 8, borderRadius: '$borderRadius_s' },
  buttonText: { fontSize: '$font_size_tag', lineHeight: 14 },
});

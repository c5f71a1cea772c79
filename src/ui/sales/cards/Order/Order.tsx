/*
 * Draws an order as a card: time, tags and status on top, then seller and deliverer, the goods, a
 * fold button and the amounts. The only state is whether the goods are folded; it starts from
 * `foldDefault` and decides how many lines are cut from the data and what the button says. Goods,
 * fold button and amounts are each left out when there is nothing for them to show. Callers
 * restyle the parts named in `defaults`, while those in `own` stay fixed.
 */
import { useState } from 'react';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import { CommonTags, type OrderTags } from './CommonTags';
import { HumpPrice } from './HumpPrice';
import { Item, type OrderItemData } from './Item';
import { ManageInfo } from './ManageInfo';

/**
 * Serves both as the number of lines shown when folded and as the limit above which the button
 * appears. With 3 lines there is no button, with 4 there is one that reveals the fourth.
 */
const FOLDED_LINES = 3;

export interface OrderAmount {
  desc?: string;
  /**
   * Drawn by HumpPrice after the description, in a nested text that takes over the colour of the
   * amount.
   */
  value?: number | string;
  /**
   * Comes last in the style list, so it wins even over the colour of the last, emphasised amount.
   */
  color?: string;
}

export interface OrderCardData {
  create_time?: string;
  order_tags?: OrderTags;
  order_status?: { text?: string };
  supplier_name?: string;
  delivery_name?: string;
  /**
   * The place in the list serves as the React key, which suits lines that keep no state of their
   * own.
   */
  order_item?: readonly OrderItemData[];
  /** The last one stands out. */
  order_amount?: readonly OrderAmount[];
}

interface OrderProps {
  data: OrderCardData;
  /** More than three lines start folded. */
  foldDefault?: boolean;
  /**
   * Without it the card cannot be pressed, but the fold button still works.
   */
  onPress?: () => void;
  /** Told whether the lines are folded now. */
  onPressFoldBtn?: (isFolded: boolean) => void;
  styles?: StyleOverrides<typeof defaults>;
}

/** An order with its goods, of which the first three show until it is unfolded. */
export function Order({ data, foldDefault = true, onPress, onPressFoldBtn, ...props }: OrderProps) {
  const styles = useStyles(defaults, props.styles);
  // Read on the first render only: a later change of `foldDefault` leaves the card as the user
  // sees it.
  const [isFolded, setFolded] = useState(foldDefault);
  // The defaults stand in for undefined, so an order without goods or amounts passes the length
  // checks below and draws neither box.
  const { order_item: lines = [], order_amount: amounts = [] } = data;
  const toggle = () => {
    // `isFolded` keeps its value until the next render, so this line and the next work out the
    // same new state, and the caller hears what is about to show.
    setFolded(!isFolded);
    onPressFoldBtn?.(!isFolded);
  };
  // The fold button is a touchable within the touchable card and takes its own press, so folding
  // does not call `onPress`. Unfolded, the slice ends at undefined, which means the whole list.
  // Each Item gets this card's title and description styles, so that overrides given to Order
  // reach the goods too.
  return (
    <TouchableOpacity activeOpacity={0.7} disabled={!onPress} style={styles.outBox} onPress={onPress}>
      <View style={[styles.commonRow, styles.upBox]}>
        <View style={[styles.commonRow, own.left]}>
          <Text style={styles.textTime}>{data.create_time}</Text>
          <CommonTags data={data.order_tags} style={own.tags} />
        </View>
        <Text style={styles.textStatus}>{data.order_status?.text}</Text>
      </View>
      <ManageInfo
        managementDesc={data.supplier_name}
        distributionDesc={data.delivery_name}
        style={{ marginTop: 8 }}
      />
      {lines.length > 0 && (
        <View style={own.lines}>
          {lines.slice(0, isFolded ? FOLDED_LINES : undefined).map((line, index) => (
            <Item
              // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
              key={index}
              data={line}
              styles={{ textTitle: styles.textTitle, textDesc: styles.textDesc }}
            />
          ))}
        </View>
      )}
      {lines.length > FOLDED_LINES && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.foldBtnBox}
          hitSlop={{ top: 10, right: 20, bottom: 10, left: 20 }}
          onPress={toggle}
        >
          <Text style={styles.textFold}>{isFolded ? '展示完整订单信息' : '收起'}</Text>
          <CommonIcon name={isFolded ? 'ic_arrow_down' : 'ic_arrow_up'} size={10} color="$text_color_hint" />
        </TouchableOpacity>
      )}
      {amounts.length > 0 && (
        <View style={styles.priceBox}>
          {amounts.map(({ desc, value, color }, index) => (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: an amount is its place
              key={index}
              style={[styles.textPrice, index === amounts.length - 1 && own.total, color ? { color } : null]}
            >
              {desc} <HumpPrice price={value} />
            </Text>
          ))}
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Kept apart from `defaults` because these are not offered for overriding. `total` is laid over
 * `textPrice` for the last amount.
 */
const own = CStyleSheet.create({
  left: { flexShrink: 1, marginRight: 8 },
  tags: { flexShrink: 1, marginLeft: 12 },
  lines: { gap: 12, paddingVertical: 16 },
  total: { fontWeight: 'bold', color: '$text_color' },
});

/**
 * The keys make up the type of the `styles` prop, so renaming one changes what callers may pass.
 * `commonRow` is shared by the top line and its left half, and an override of it reaches both.
 */
const defaults = CStyleSheet.create({
  outBox: { padding: 16, backgroundColor: '$container_bg_color' },
  commonRow: { flexDirection: 'row', alignItems: 'center' },
  upBox: { justifyContent: 'space-between' },
  textTime: { fontSize: '$font_size_hint', color: '$text_color_sub' },
  textStatus: { fontSize: '$font_size_hint', color: '$warning_color' },
  textTitle: { fontSize: '$font_size_sm', color: '$text_color' },
  textDesc: { marginTop: 4, fontSize: '$font_size_hint', color: '$text_color_sub' },
  foldBtnBox: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    marginBottom: 16,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '$border_color',
    borderRadius: 12,
  },
  textFold: { fontSize: '$font_size_tag', color: '$text_color_hint' },
  priceBox: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8, rowGap: 4 },
  textPrice: { fontSize: '$font_size_hint', color: '$text_color_sub' },
});

/*
 * Draws one kind of goods in an order by hand: picture, name with tags, units, quantities,
 * shortage and the way to a return. `showReserve` governs the ordered part, and a mark and a
 * warning may lie over the top right corner, for which the name gives up room. Presses inside the
 * item all end in one `onPress`, told apart by their kind. AfterSaleGoodsItem is the plain form,
 * which reuses the unit and ordered lines without flags or presses.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { FastImage, TouchableOpacity } from '#/ui/common/primitives';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { colors } from '../../../common/theme/colors';
import { Tag } from '../storeFields/Tag';
import { AfterSaleEntry, type AfterSaleKind } from './AfterSaleEntry';
import { type GoodsLine, type ReplenishInfo, unitText } from './goodsLine';
import { Mark } from './marks';

/**
 * Colour and arrow belong together, the red one here and the grey one in `settled`, so that text
 * and icon match.
 */
const pending = { color: colors.red, icon: 'icon/iOS-arrow/arrow_right_f6_middle' };
const settled = { color: colors.grey, icon: 'icon/iOS-arrow/arrow_right_999_middle' };

/** By the state of what is sent after. */
export const REPLENISH_STATE_STYLE: Record<string, typeof settled | undefined> = {
  100: pending,
  120: pending,
  150: pending,
  155: settled,
  390: settled,
  410: settled,
  0: settled,
};

/**
 * Used for the pill itself and for the room the name leaves to it, so the two cannot drift apart.
 */
const WARNING_WIDTH = 52;

/**
 * The press hands over the info rather than the item, so the handler needs no check for a missing
 * one.
 */
interface Shortage {
  item: GoodsLine;
  onPress: (info: ReplenishInfo) => void;
}

function ShortageLine({ item, onPress }: Shortage) {
  const info = item.replenish_order_info;
  // Three cases: no info yet is red, a status in the table takes its look from there, and an
  // unknown or missing status falls back to grey. So 120 gives red and 390 grey, as would a number
  // the table lacks.
  const look = info ? (REPLENISH_STATE_STYLE[info.status ?? ''] ?? settled) : pending;
  // The state and its arrow need the info, so without it only the shortage text shows and nothing
  // can be pressed.
  return (
    <View style={styles.line}>
      <Text style={[styles.shortage, { color: look.color }]}>{item.short_content}</Text>
      {info && (
        <TouchableOpacity hitSlop={8} style={styles.state} onPress={() => onPress(info)}>
          <Text style={[styles.text, { color: look.color }]}>{info.status_name}</Text>
          <StaticIcon icon={look.icon} size={16} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The flags are independent switches, apart from `showAfs`, which counts only together with
 * `showReserve`.
 */
interface GoodItemsProps {
  item: GoodsLine;
  /** Marks the received quantity with "收". */
  showImg?: boolean;
  /** Shows what was ordered, and its units. */
  showReserve?: boolean;
  /** Bought on credit. */
  isWhiteBar?: boolean;
  showQualityWarning?: boolean;
  /** Offers the return, where the ordered goods show. */
  showAfs?: boolean;
  showBottomLine?: boolean;
  /** "replenishInfo" hands over what is sent after, the others the line itself. */
  onPress?: (kind: 'replenishInfo' | AfterSaleKind, record: GoodsLine | ReplenishInfo) => void;
}

/** One kind of goods in an order: what was ordered, what has come, what is missing. */
export function GoodItems(props: GoodItemsProps) {
  // `showAfs` defaults to true, so a caller that shows the ordered goods must turn the return off
  // explicitly.
  const { item, showImg, showReserve, isWhiteBar, showQualityWarning, showAfs = true, onPress } = props;
  // What stands in the corner keeps its room from the name.
  const warningEnd = isWhiteBar ? 46 : 16;
  // The right margin of the name row. Warning and "白条" give 46 + 52 = 98, the warning alone 16 +
  // 52 = 68, "白条" alone 30, and neither 0. `warningEnd` is also the pill's distance from the right
  // edge, so a wider mark means changing 46 and 30 together.
  const corner = showQualityWarning ? warningEnd + WARNING_WIDTH : isWhiteBar ? 30 : 0;
  // For a shortage the picture of the goods is added to the info, which is spread after it, so a
  // `pic` in the info itself would win. AfterSaleEntry decides on its own whether it shows and
  // hands over the whole line. Mark and warning come after the texts, which draws them on top.
  return (
    <View style={[styles.box, props.showBottomLine && styles.bottomLine]}>
      <FastImage source={{ uri: item.pic }} resizeMode="stretch" style={styles.picture} />
      <View style={styles.texts}>
        <View style={[styles.nameRow, { marginRight: corner }]}>
          <Text style={styles.name} numberOfLines={1}>
            {item.name}
          </Text>
          {item.tags?.map(({ name, color }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two tags may have the same name
            <Tag key={index} text={name} style={{ backgroundColor: color }} />
          ))}
        </View>
        {showReserve && <SaleUnits item={item} />}
        {showReserve && <OrderedLine item={item} />}
        <View style={styles.line}>
          {showImg && <Mark text="收" />}
          <Text style={styles.text}>{item.format}</Text>
        </View>
        {!isEmpty(item.short_content) && (
          <ShortageLine
            item={item}
            onPress={info => onPress?.('replenishInfo', { pic: item.pic, ...info })}
          />
        )}
        {showReserve && showAfs && <AfterSaleEntry item={item} onPress={kind => onPress?.(kind, item)} />}
      </View>
      {isWhiteBar && (
        <View style={styles.whiteBar}>
          <Mark text="白条" />
        </View>
      )}
      {showQualityWarning && (
        <View style={[styles.warning, { right: warningEnd }]}>
          <Text style={styles.warningText} numberOfLines={1}>
            {item.markWarning}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Defined below its first use, which works because the component is looked up only on rendering,
 * when the module has been loaded.
 */
const SaleUnits = ({ item }: { item: GoodsLine }) =>
  item.ssu?.map((unit, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a unit is its place
    <Text key={index} style={[styles.text, styles.unit]}>
      {unitText(unit)}
    </Text>
  ));

/**
 * Draws the mark even when `reserve_format` is missing, so the choice to show this line lies with
 * the parent.
 */
const OrderedLine = ({ item }: { item: GoodsLine }) => (
  <View style={styles.line}>
    <Mark text="订" />
    <Text style={styles.text}>{item.reserve_format}</Text>
  </View>
);

/** One kind of goods that is returned. */
export const AfterSaleGoodsItem = ({ item }: { item: GoodsLine }) => (
  <View style={styles.box}>
    <FastImage source={{ uri: item.pic }} resizeMode="stretch" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name}>{item.name}</Text>
      <SaleUnits item={item} />
      <OrderedLine item={item} />
    </View>
  </View>
);

/**
 * Spread into the styles below and used as it is for `state`; `as const` keeps the values narrow
 * enough for a style.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * `whiteBar` and `warning` are absolute and take no part in the layout, hence the margin worked
 * out in GoodItems. The pill has no `right` here because it depends on whether the mark stands
 * beside it.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', paddingHorizontal: 5, paddingVertical: 8 },
  bottomLine: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: '#EBEBEB' },
  picture: { width: 54, height: 54, borderRadius: 2, backgroundColor: colors.ground },
  texts: { flex: 1, marginLeft: 8 },
  nameRow: { ...row, gap: 4 },
  name: { flexShrink: 1, fontSize: 14, color: colors.ink },
  line: { ...row, gap: 4, marginTop: 4 },
  text: { flexShrink: 1, fontSize: 12, color: colors.darkGrey },
  unit: { marginTop: 4, fontSize: 14, color: colors.grey },
  shortage: { flex: 1, fontSize: 12 },
  state: row,
  whiteBar: { position: 'absolute', top: 5, right: 0 },
  warning: {
    position: 'absolute',
    top: 5,
    width: WARNING_WIDTH,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.vermilion,
  },
  warningText: { fontSize: 10, lineHeight: 16, color: colors.white },
});

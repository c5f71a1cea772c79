import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { known } from '#/shell/common/text';
import { CardStrip } from '#/ui/common/CardStrip';
import { colors } from '#/ui/common/theme/colors';
import { GoodsLine } from './GoodsLine';
import type { GoodsSku, GoodsSsu } from './records';
import { type GoodsListType, SSUItem } from './SSUItem';

interface Props {
  type: GoodsListType;
  data: GoodsSku;
  showLine?: boolean;
  /** Stands before the picture. */
  before?: ReactNode;
  onPress?: () => void;
  /** A press on the button of a sale unit, by its place in the list. */
  onStatusButtonPress?: (index: number) => void;
  /** Similar goods may not fit: who can say so gets a button for it. */
  onInaccuratePress?: () => void;
}

const readyPrices = ({ total_price_desc, original_price_desc }: GoodsSku | GoodsSsu) => ({
  title: total_price_desc,
  desc: original_price_desc,
});

const together = (texts: readonly string[]) => texts.filter(Boolean).join('/');

/** What a row of this type of list says. */
function textsOf(type: GoodsListType, data: GoodsSku) {
  const { sku_name, ssu_list = [] } = data;
  const [first = {}] = ssu_list;
  if (type === 'store_report') return { name: data.ssu_name, ...readyPrices(data) };
  if (type === 'search_report') return { name: sku_name, ...readyPrices(first) };
  return {
    name: type === 'stateless' ? first.ssu_name : sku_name,
    title: together(ssu_list.map(({ ssu_fp, ssu_unit_name }) => known`${ssu_fp}${ssu_unit_name}`)),
    desc: together(ssu_list.map(({ price }) => known`￥${price}`)),
  };
}

const chipsOf = ({ coupons = [], tags = [] }: GoodsSku) => [
  ...coupons.map(({ patters }) => patters?.[0] ?? ''),
  ...tags,
];

/** The most that an item takes in lists other than of favourites and reports, for those that must know it. */
export const productHeight = (data: GoodsSku) => (chipsOf(data).length > 0 ? 136 : 112);

/** A goods item of a list. */
export function ProductItem({
  type,
  data,
  showLine,
  before,
  onPress,
  onStatusButtonPress,
  onInaccuratePress,
}: Props) {
  const { sku_img, ssu_list = [] } = data;
  const isReport = type === 'search_report';
  const { name, ...prices } = textsOf(type, data);
  const chips = chipsOf(data);
  // A disabled button would tell of its own buttons that they are disabled, too.
  const Ground = (onPress ? TouchableOpacity : View) as typeof TouchableOpacity;
  return (
    <Ground style={styles.ground} onPress={onPress}>
      {type === 'collect' && <Text style={styles.source}>来自{data.recommond_source}</Text>}
      <View style={styles.content}>
        <GoodsLine
          image={sku_img}
          name={name}
          left={before}
          beside={
            <>
              {type === 'store_report' && <Text style={styles.note}>已提交</Text>}
              {type === 'similar' && onInaccuratePress && (
                <TouchableOpacity
                  accessibilityRole="button"
                  hitSlop={8}
                  style={styles.feedback}
                  onPress={onInaccuratePress}
                >
                  <Text style={styles.note}>商品反馈</Text>
                </TouchableOpacity>
              )}
            </>
          }
        >
          <SSUItem
            type={type}
            status={isReport ? ssu_list[0]?.select : Number(data.is_sale_recommond) === 1}
            {...prices}
            onPress={() => onStatusButtonPress?.(0)}
          />
        </GoodsLine>
        {chips.length > 0 && (
          <CardStrip style={styles.chips} onPress={onPress}>
            {chips.map((chip, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two offers may read alike
              <Text key={place} style={styles.chip}>
                {chip}
              </Text>
            ))}
          </CardStrip>
        )}
      </View>
      {isReport &&
        ssu_list
          .slice(1)
          .map((unit, place) => (
            <SSUItem
              key={unit.ssu_id ?? place}
              type={type}
              status={unit.select}
              {...readyPrices(unit)}
              style={styles.unit}
              onPress={() => onStatusButtonPress?.(place + 1)}
            />
          ))}
      {showLine && <View style={styles.separator} />}
    </Ground>
  );
}

const IMAGE_SIZE = 72;
const PADDING = 16;
const GAP = 12;

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.white },
  source: {
    paddingVertical: 6,
    fontSize: 12,
    textAlign: 'center',
    color: colors.grey,
    backgroundColor: '#F8F8F8',
  },
  content: { gap: 6, padding: PADDING },
  note: { fontSize: 12, color: colors.grey },
  feedback: {
    alignSelf: 'flex-start',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGrey,
    borderRadius: 2,
  },
  chips: { gap: 4 },
  chip: {
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 14,
    color: colors.red,
    backgroundColor: '#FFF0EF',
  },
  unit: {
    marginLeft: PADDING + IMAGE_SIZE + GAP,
    paddingVertical: 10,
    paddingRight: PADDING,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
  },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: colors.silver },
});

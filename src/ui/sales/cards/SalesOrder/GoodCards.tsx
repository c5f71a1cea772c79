/*
 * Turns a line of an order into the data of the common Good card, in two forms. CommonGood is for
 * looking: it lists ordered and received quantities and may put a warning at the right. Saleitems
 * is for returning: it lists the units and may offer a button. Both take their tags from
 * `lineTags` and their unit texts from `unitText`, so a line reads alike in either form.
 */
import { isEmpty } from '#/platform/functions';
import { Good } from '#/ui/common/cards/Good/Good';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { TagRecord } from '#/ui/common/tags/Tag';
import { colors } from '../../../common/theme/colors';
import { type GoodsLine, lineTags, unitText } from './goodsLine';

/**
 * Only the background varies; the font colour is the same for each tag made here.
 */
const tag = (name: string, bg_color: string): TagRecord => ({
  name,
  style: { bg_color, font_color: '$text_color_revert' },
});
/**
 * An entry for the card's price list, where the quantity takes the place of a price. Without a
 * mark, `tags` is undefined and the quantity stands alone.
 */
const quantity = (label: string | undefined, mark?: string) => ({
  label,
  tags: mark ? [tag(mark, '$crm_tag_deep_color2')] : undefined,
});

interface CommonGoodProps {
  item: GoodsLine;
  /** Shows the received quantity; `showImg` marks it with "收". */
  order?: boolean;
  /**
   * Has an effect only together with `order`, as the mark belongs to the received quantity.
   */
  showImg?: boolean;
  /** Shows what was ordered, and its units. */
  showReserve?: boolean;
  /** Bought on credit. */
  isWhiteBar?: boolean;
  /**
   * Puts the line's `markWarning` in a red pill, cut to one line.
   */
  showQualityWarning?: boolean;
  showBottomLine?: boolean;
}

/** One kind of goods in an order, as a goods card. */
export function CommonGood({ item, order, showImg, showReserve, isWhiteBar, ...props }: CommonGoodProps) {
  // Ordered comes before received. With both flags, `showImg` and a `reserve_format`, the list
  // holds two entries marked "订" and "收"; without `reserve_format` the first drops out, whereas
  // the received one depends on `order` alone.
  const price = [
    ...(showReserve && item.reserve_format ? [quantity(item.reserve_format, '订')] : []),
    ...(order ? [quantity(item.format, showImg ? '收' : undefined)] : []),
  ];
  // The "白条" tag is put in front of the line's own tags. The units come only with `showReserve`,
  // and `right` is simply false or undefined when no warning is wanted.
  return (
    <Good
      data={{
        image: item.pic,
        title: item.name,
        mainTag: [...(isWhiteBar ? [tag('白条', colors.vermilion)] : []), ...lineTags(item)],
        desc: showReserve ? item.ssu?.map(unit => ` ${unitText(unit)}`) : undefined,
        price,
        right: props.showQualityWarning && (
          <View style={styles.warning}>
            <Text style={styles.warningText} numberOfLines={1}>
              {item.markWarning}
            </Text>
          </View>
        ),
      }}
      tagsBelow
      style={[styles.card, props.showBottomLine && styles.bottomLine]}
    />
  );
}

/**
 * Kept outside the component so that its type can describe what `onPress` receives.
 */
const applyButton = { label: '申请售后' };

interface SaleitemsProps {
  item: GoodsLine;
  /** Offers to return the goods. */
  showBottom?: boolean;
  /**
   * Passed straight on to the card, so it gets the button and its index but not the goods; a
   * caller with several lines must bind the item itself.
   */
  onPress?: (button: typeof applyButton, index: number) => void;
}

/** One kind of goods that may be returned, as a goods card. */
export const Saleitems = ({ item, showBottom = false, onPress }: SaleitemsProps) => (
  <Good
    data={{
      image: item.pic,
      title: item.name,
      mainTag: lineTags(item),
      desc: isEmpty(item.ssu) ? undefined : item.ssu?.map(unitText),
    }}
    btns={showBottom ? [applyButton] : []}
    btnPositon="right"
    onPressBtn={onPress}
  />
);

/**
 * The transparent card lets the background of its surroundings show through.
 */
const styles = CStyleSheet.create({
  card: { backgroundColor: 'transparent' },
  bottomLine: { borderBottomWidth: CStyleSheet.hairlineWidth, borderColor: '$border_color' },
  warning: {
    width: 52,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '$error_color',
  },
  warningText: { fontSize: 10, lineHeight: 16, color: '$text_color_revert' },
});

/*
 * Draws an item for sale as a row: an optional line with time and status, then the picture beside
 * title, description, prices, tags and coupons, then buttons. `Good` chooses between this row and
 * the tile of GoodVertical. In the row, flags move the tags, the `right` content and the buttons
 * between a few fixed places, and parts without data are mostly left out. The component holds no
 * state; folding is kept within FoldTags.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Button } from '../../Button';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitives';
import type { TagRecord } from '../../tags/Tag';
import { TagText } from '../../tags/TagText';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ImageStyle, ViewStyle } from '../../theme/resolve';
import { CouponTags } from './CouponTags';
import { FoldTags } from './FoldTags';
import { type BehaviorRecord, GoodBehavior } from './GoodBehavior';
import { GoodPicture } from './GoodPicture';
import { GoodPrice, type GoodPriceProps, type PriceRecord } from './GoodPrice';
import { GoodVertical } from './GoodVertical';

/**
 * The row hands the whole record to GoodBehavior as well, which is why it extends that type.
 */
export interface GoodCardData extends BehaviorRecord {
  time?: string;
  /** At the end of the line with the time. */
  status?: { label?: string; color?: string };
  image?: string;
  /** On a band across the picture of a tile. */
  imgText?: string;
  title?: string;
  /** Before the title. */
  mainTag?: TagRecord | readonly TagRecord[] | null;
  /** Several texts are drawn as one. */
  desc?: string | readonly string[];
  price?: readonly PriceRecord[];
  tags?: readonly TagRecord[];
  couponTags?: readonly TagRecord[];
  /**
   * A function is called during each render of the row, and its result is placed like a plain
   * node.
   */
  right?: ReactNode | (() => ReactNode);
}

interface GoodProps<Btn extends { label: string }> {
  data: GoodCardData;
  onPress?: () => void;
  /**
   * The label serves as the React key, so labels must differ within one card.
   */
  btns?: readonly Btn[];
  /** "right" has room for the first button only. */
  btnPositon?: 'bottom' | 'right';
  onPressBtn?: (button: Btn, index: number) => void;
  /**
   * `hideTags` affects `tags` only; the main tag and the coupons still show.
   */
  showType?: { hidePriceTag?: boolean; hideTags?: boolean; hideTime?: boolean };
  tagsLineCount?: number;
  foldAble?: boolean;
  foldTagsDefault?: boolean;
  /** The tags stand under the picture, and `right` at the end of the card instead of the title. */
  tagsBelow?: boolean;
  /** Without a picture no room is kept for one. */
  alignLeftWithoutImg?: boolean;
  /** Another picture takes the place of one that is missing or doesn't load. */
  displayLoadErrorImage?: boolean;
  priceStyles?: GoodPriceProps['styles'];
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

function GoodRow<Btn extends { label: string }>(props: GoodProps<Btn>) {
  const { data, onPress, btns = [], btnPositon = 'bottom', showType = {}, tagsBelow = false } = props;
  // These replace the defaults of FoldTags, which would be one line and unfolded.
  const { foldAble = true, foldTagsDefault = true, tagsLineCount = 2 } = props;
  const { alignLeftWithoutImg = false, displayLoadErrorImage = true } = props;
  const styles = useStyles(defaults, props.styles);

  // False only if `alignLeftWithoutImg` is set and the address is empty. Otherwise GoodPicture is
  // rendered even without an address, and the room is kept.
  const hasPicture = !(alignLeftWithoutImg && isEmpty(data.image));
  // With neither tags, prices nor coupons, the texts are centred against the picture, which is
  // usually taller. Description and behaviour aren't considered.
  const isShort = isEmpty(data.tags) && isEmpty(data.price) && isEmpty(data.couponTags);
  const right = typeof data.right === 'function' ? data.right() : data.right;
  // Without a handler the card is a plain View, so it takes no press of its own.
  const Card = onPress ? TouchableOpacity : View;

  // Serves both placements. At the bottom `map` supplies the index; at the right it is called with
  // the first button and 0.
  const button = (item: Btn, index: number) => (
    <Button
      key={item.label}
      type="ghost-primary"
      radius="$borderRadius_s"
      style={styles.button}
      onPress={() => props.onPressBtn?.(item, index)}
    >
      {item.label}
    </Button>
  );
  // Built once and placed either among the texts or below the whole row, depending on `tagsBelow`.
  // In the second case the margin of 86 falls back to 16 when no room is kept for a picture, as
  // `leftmost` comes later in the array.
  const tags = !showType.hideTags && (
    <FoldTags
      data={data.tags}
      lineCount={tagsLineCount}
      foldable={foldAble}
      foldDefault={foldTagsDefault}
      style={tagsBelow ? [styles.tagsBelow, !hasPicture && styles.leftmost] : styles.tags}
    />
  );

  return (
    <Card style={[styles.card, props.style]} onPress={onPress}>
      {!isEmpty(data.time) && !showType.hideTime && (
        <View style={styles.top}>
          <Text style={styles.time} numberOfLines={1}>
            {data.time}
          </Text>
          {!isEmpty(data.status?.label) && (
            <Text
              style={[styles.status, data.status?.color && { color: data.status.color }]}
              numberOfLines={1}
              ellipsizeMode="middle"
            >
              {data.status?.label}
            </Text>
          )}
        </View>
      )}
      <View style={styles.content}>
        {hasPicture && (
          <GoodPicture
            uri={data.image}
            displayLoadErrorImage={displayLoadErrorImage}
            style={styles.image as ImageStyle}
          />
        )}
        <View style={[styles.texts, !hasPicture && styles.leftmost, isShort && styles.centred]}>
          <View style={styles.titleRow}>
            <TagText tags={data.mainTag} lineHeight={20} style={styles.title} styles={titleStyles}>
              {data.title}
            </TagText>
            {!tagsBelow && right}
          </View>
          {!isEmpty(data.desc) && <Text style={styles.desc}>{data.desc}</Text>}
          {data.price?.map((line, index) => (
            <GoodPrice
              // biome-ignore lint/suspicious/noArrayIndexKey: a price is its place
              key={index}
              data={line}
              hidePriceTag={showType.hidePriceTag}
              style={styles.price}
              styles={props.priceStyles}
            />
          ))}
          {!tagsBelow && tags}
          <CouponTags data={data.couponTags} style={styles.coupons} />
          <GoodBehavior data={data} style={styles.price} />
        </View>
        {btnPositon === 'right' && btns.length > 0 && <View style={styles.aside}>{button(btns[0], 0)}</View>}
        {tagsBelow && right && <View style={styles.aside}>{right}</View>}
      </View>
      {tagsBelow && tags}
      {btnPositon === 'bottom' && btns.length > 0 && <View style={styles.buttons}>{btns.map(button)}</View>}
    </Card>
  );
}

/** An item that is sold, with its prices and tags; `vertical` draws it as a tile. */
export function Good<Btn extends { label: string }>({
  vertical = false,
  ...props
}: GoodProps<Btn> & { vertical?: boolean }) {
  // The row gets all the other props, including those for buttons, folding and hiding.
  if (!vertical) return <GoodRow {...props} />;
  // A tile gets these four only, so `btns`, `showType`, `priceStyles` and the options for tags
  // have no effect on it.
  const { data, onPress, style, styles } = props;
  return <GoodVertical {...{ data, onPress, style, styles }} />;
}

/**
 * Lets the title's wrapper grow, so that `right` is pushed to the end of the line.
 */
const titleStyles = { wrapperStyle: { flex: 1 } };

/**
 * The left margin of 86 in `tagsBelow` is the sum of the picture's margin of 16, its width of 58
 * and the 12 before the texts; change it along with them. The same holds for -10 in `coupons`,
 * which matches the margin below each ticket in CouponTags.
 */
const defaults = CStyleSheet.create({
  card: { paddingBottom: 16, backgroundColor: '$container_bg_color' },
  top: { flexDirection: 'row', marginTop: 16, marginHorizontal: 16 },
  time: { flex: 1, fontSize: '$font_size_hint', lineHeight: 16, color: '$text_color_sub' },
  status: {
    flexShrink: 1,
    marginLeft: 12,
    fontSize: '$font_size_hint',
    lineHeight: 16,
    color: '$text_color_sub',
  },
  content: { flexDirection: 'row', marginTop: 16 },
  image: { width: 58, height: 58, marginLeft: 16, borderRadius: '$borderRadius_s' },
  texts: { flex: 1, marginLeft: 12, marginRight: 16 },
  leftmost: { marginLeft: 16 },
  centred: { justifyContent: 'center' },
  titleRow: { flexDirection: 'row' },
  title: { fontSize: '$font_size', color: '$text_color' },
  desc: { marginTop: 4, fontSize: '$font_size_hint', lineHeight: 16, color: '$text_color_sub' },
  price: { marginTop: 4 },
  tags: { marginTop: 6 },
  // Under the texts, not under the picture.
  tagsBelow: { marginTop: 6, marginLeft: 86, marginRight: 16 },
  // Takes back the room below the last line of coupons.
  coupons: { marginTop: 8, marginBottom: -10 },
  aside: { marginRight: 16 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
  },
  button: { height: 28, paddingHorizontal: 16 },
});

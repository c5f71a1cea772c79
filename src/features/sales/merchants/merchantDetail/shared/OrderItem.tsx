/*
 * Draws one order of a merchant as a pressable block: date and status on top, the goods with
 * amount and count in the middle, a tag and buttons below. An order with two or more lines shows a
 * row of pictures; with one line, or none, it shows a single card with name and price. It keeps no
 * state: data comes in through `item`, and presses go out through the callbacks.
 */
import {
  ImageBackground,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { imageURL, imgUrl, resizeImageUrl } from '#/platform/images';
import { handleFloat, isYes } from '#/platform/numbers';
import { known } from '#/shell/common/text';
import { CardStrip } from '#/ui/common/CardStrip';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import { SmallTag } from '../../../blocks/SmallTag';
import type { OrderSummary } from './orderRecords';

type Order = NonNullable<OrderSummary['orderDetail']>;
type Lines = NonNullable<Order['order_item']>;

/**
 * Only the first `ssu` entry supplies price and format. `line` is undefined for an order without
 * lines; title and description are then empty texts.
 */
function OneLine({ line, onPress }: { line: Lines[number] | undefined; onPress?: () => void }) {
  const { price, format } = line?.ssu?.[0] ?? {};
  // The description hangs on the price: if that is missing, empty or the number 0, the format is
  // left out too.
  const data = {
    image: resizeImageUrl(imageURL(line?.item_pic), 58, 58),
    title: line?.sku_name ?? '',
    desc: price ? `￥${price}${known`/${format}`}` : '',
  };
  return <Good data={data} style={styles.good} onPress={onPress} />;
}

/**
 * The placeholder is the background and the stored picture lies over it as a child, so a line
 * without `item_pic` shows the placeholder alone. The size of 56 matches `styles.picture`.
 */
const Pictures = ({ lines, onPress }: { lines: Lines; onPress?: () => void }) => (
  <CardStrip style={styles.pictures} onPress={onPress}>
    {lines.map(({ item_pic }, index) => (
      <ImageBackground
        // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
        key={index}
        source={{ uri: imgUrl('icon/icon_store_placeholder') }}
        style={styles.picture}
      >
        {Boolean(item_pic) && <StoredPicture name={item_pic} size={56} resizeMode="cover" />}
      </ImageBackground>
    ))}
  </CardStrip>
);

/**
 * Border and text share one colour. A press here goes to this button and not also to the order
 * around it, as the innermost touchable takes it.
 */
const Outlined = ({ text, color, onPress }: { text: string; color: string; onPress?: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[styles.button, { borderColor: color }]}
    onPress={onPress}
  >
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </TouchableOpacity>
);

interface Props {
  item: OrderSummary;
  /** Offers to send something back. */
  showAfterSale?: boolean;
  /**
   * Reached only through the button that `showAfterSale` lets in.
   */
  onAfterSale?: () => void;
  /**
   * Its button is drawn whatever the order's status.
   */
  onLookDiliver?: () => void;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An order of a merchant, with the ways to what follows it. */
export function OrderItem({ item, showAfterSale = true, onAfterSale, onLookDiliver, onPress, style }: Props) {
  const order = item.orderDetail ?? {};
  const { order_item: lines = [], crm_order_status: status } = order;
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.order, style]} onPress={onPress}>
      <View style={styles.top}>
        <Text style={styles.grey}>{item.order_date}</Text>
        <Text style={[styles.grey, status?.font_color && { color: status.font_color }]}>
          {status?.show_name || order.status}
        </Text>
      </View>
      <View style={styles.goods}>
        {lines.length > 1 ? (
          <Pictures lines={lines} onPress={onPress} />
        ) : (
          <OneLine line={lines[0]} onPress={onPress} />
        )}
        <View style={styles.sum}>
          <Text style={styles.amount}>￥{handleFloat(item.order_amount, 2, true)}</Text>
          <Text style={styles.count}>共{order.order_count ?? 0}件</Text>
        </View>
      </View>
      <View style={styles.bottom}>
        {isYes(order.is_lock_goods) && <SmallTag text="保价购" ground={colors.green} />}
        <View style={styles.buttons}>
          {showAfterSale && <Outlined text="申请售后" color={colors.grey} onPress={onAfterSale} />}
          <Outlined text="查看物流" color={colors.blue} onPress={onLookDiliver} />
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * Width of the column with amount and count. The card's right margin and the strip's right padding
 * use it too, as the column is placed absolutely and takes no room by itself.
 */
const SUM = 90;

/**
 * `marginLeft: 'auto'` in `buttons` keeps them at the right edge whether or not the tag stands
 * before them.
 */
const styles = StyleSheet.create({
  order: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 36 },
  grey: { fontSize: 12, color: colors.grey },
  goods: { minHeight: 56, justifyContent: 'center' },
  good: {
    marginLeft: -16,
    marginRight: SUM,
    marginTop: -16,
    paddingBottom: 0,
    backgroundColor: 'transparent',
  },
  pictures: { gap: 8, paddingRight: SUM },
  picture: { width: 56, height: 56 },
  /** The pictures scroll beneath it. */
  sum: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: SUM,
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  amount: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 10, color: colors.grey },
  bottom: { flexDirection: 'row', alignItems: 'center', height: 60 },
  buttons: { flexDirection: 'row', gap: 8, marginLeft: 'auto' },
  button: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 14,
  },
  buttonText: { fontSize: 12 },
});

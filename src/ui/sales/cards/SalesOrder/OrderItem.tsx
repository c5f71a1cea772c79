import { StyleSheet, Text, View } from 'react-native';
import { same } from '#/platform/functions';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { handleFloat } from '#/platform/numbers';
import { CardStrip } from '#/ui/common/CardStrip';
import { TouchableOpacity } from '#/ui/common/primitives';
import { Button } from '#/ui/sales/Button';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import { colors } from '../../../common/theme/colors';
import { Tag } from '../storeFields/Tag';
import { GoodItems } from './GoodItems';
import type { SaleUnit } from './goodsLine';

/** The colour of an order's state. */
export const ORDER_STATUS: Record<string, string | undefined> = {
  0: colors.lightGrey,
  1: '#FF4E4E',
  2: colors.blue,
  3: colors.blue,
  25: colors.blue,
  30: colors.blue,
  33: colors.ink,
  41: '#FF711D',
  51: colors.ink,
  60: '#FF4E4E',
  70: colors.lightGrey,
  90: '#FF4E4E',
};

interface SalesOrder {
  order_id?: number | string;
  order_date?: string;
  order_status?: number | string;
  order_amount?: number | string;
  orderDetail?: {
    /** In words. */
    status?: string;
    is_lock_goods?: number | string;
    order_item?: readonly { sku_name?: string; item_pic?: string; ssu?: readonly SaleUnit[] }[];
    shortGoodCount?: number;
    order_count?: number;
    aCLassPrice?: number | string;
    bCLassPrice?: number | string;
  };
}

interface OrderItemProps {
  item: SalesOrder;
  /** Told which page the user wants to see of the order. */
  onPress?: (request: { page: 'ViewOrderDetail' | 'ViewOrderPath'; orderId?: number | string }) => void;
}

const PICTURE_SIZE = 54;

interface GoodsProps {
  lines: NonNullable<NonNullable<SalesOrder['orderDetail']>['order_item']>;
  onPress: () => void;
}

function Goods({ lines, onPress }: GoodsProps) {
  if (lines.length > 1)
    return (
      <CardStrip style={styles.pictures} onPress={onPress}>
        {lines.map(({ item_pic }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
          <StoredPicture key={index} name={item_pic} size={PICTURE_SIZE} style={styles.picture} />
        ))}
      </CardStrip>
    );
  const [line] = lines;
  if (!line) return null;
  const { price = '', format = '' } = line.ssu?.[0] ?? {};
  const pic = resizeImageUrl(imageURL(line.item_pic), PICTURE_SIZE, PICTURE_SIZE);
  return <GoodItems item={{ name: line.sku_name, pic, format: `¥${price}/${format}` }} />;
}

const ClassAmount = ({ letter, amount }: { letter: string; amount?: number | string }) => (
  <View style={styles.row}>
    <Text style={styles.letter}>{letter}</Text>
    <Text style={styles.text}>{handleFloat(amount)}</Text>
  </View>
);

/** An order of a merchant in a list of orders. */
export function OrderItem({ item, onPress }: OrderItemProps) {
  const { order_id: orderId, order_status = '', orderDetail = {} } = item;
  const { order_item = [], shortGoodCount } = orderDetail;
  const open = () => onPress?.({ page: 'ViewOrderDetail', orderId });
  return (
    <TouchableOpacity activeOpacity={1} style={styles.card} onPress={open}>
      <View style={styles.sides}>
        <View style={styles.row}>
          <Text style={styles.date}>{item.order_date}</Text>
          {same(orderDetail.is_lock_goods, 1) && <Tag text="保价购" style={styles.lockedPrice} />}
        </View>
        <Text style={[styles.status, { color: ORDER_STATUS[order_status] }]}>{orderDetail.status}</Text>
      </View>
      <Goods lines={order_item} onPress={open} />
      <View style={styles.sides}>
        <Text style={styles.shortage}>{shortGoodCount ? `缺货${shortGoodCount}件商品` : ''}</Text>
        <Text style={styles.text}>
          共{orderDetail.order_count}件商品 实付款
          <Text style={styles.price}>
            {' ¥'}
            <Text style={styles.amount}>{item.order_amount} </Text>
          </Text>
        </Text>
      </View>
      <View style={styles.foot}>
        <View style={[styles.row, { gap: 12 }]}>
          <ClassAmount letter="A" amount={orderDetail.aCLassPrice} />
          <ClassAmount letter="B" amount={orderDetail.bCLassPrice} />
        </View>
        {Number(order_status) >= 3 && (
          <Button
            size="small"
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={() => onPress?.({ page: 'ViewOrderPath', orderId })}
          >
            查看物流
          </Button>
        )}
      </View>
    </TouchableOpacity>
  );
}

const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 12, paddingHorizontal: 16, backgroundColor: colors.white },
  row: { ...row, gap: 4 },
  sides: { ...row, justifyContent: 'space-between' },
  date: { fontSize: 14, color: colors.grey },
  lockedPrice: { backgroundColor: colors.green },
  status: { fontSize: 14 },
  pictures: { gap: 12 },
  picture: { borderRadius: 2, backgroundColor: colors.ground },
  shortage: { fontSize: 12, color: colors.red },
  text: { fontSize: 12, color: colors.darkGrey },
  price: { color: colors.vermilion },
  amount: { fontSize: 16, fontWeight: 'bold' },
  foot: {
    ...row,
    justifyContent: 'space-between',
    minHeight: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#EBEBEB',
  },
  letter: {
    width: 12,
    height: 12,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 12,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.lightGrey,
  },
  button: { paddingHorizontal: 12, borderWidth: 1, borderColor: colors.blue },
  buttonText: { color: colors.blue },
});

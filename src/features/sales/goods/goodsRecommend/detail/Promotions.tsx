import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CouponTicket } from '#/features/sales/blocks/coupons/CouponTicket';
import { CouponStatus } from '#/features/sales/blocks/coupons/records';
import type { UnitOffers } from '#/features/sales/blocks/goods/records';
import { isEmpty } from '#/platform/functions';
import { known } from '#/shell/common/text';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import type { DetailUnit, GoodsDetail } from '../records';
import { Sheet } from './Sheet';

const clicks = salesClickIds.ViewGoodDetail;

/** An activity of this kind shows beside the price only. */
const GIFT = 14;

interface LineProps {
  title?: string;
  children: ReactNode;
}

const Line = ({ title, children }: LineProps) => (
  <View style={styles.line}>
    <Text style={styles.chip}>{title}</Text>
    {children}
  </View>
);

interface Props {
  goods: GoodsDetail;
  unit: DetailUnit;
  offers: UnitOffers;
  report: (click: number) => void;
}

/** What makes a sale unit cheaper; a press tells more. */
export function Promotions({ goods, unit, offers, report }: Props) {
  const [isOpen, setOpen] = useState(false);
  const { coupons = [], activityList = [], couponsFormat = [], baojiagou = {} } = offers;
  if (coupons.length === 0 && activityList.length === 0) return null;
  const price = known`￥${unit.original_price}`;
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.row}
        onPress={() => {
          report(clicks.activity);
          setOpen(true);
        }}
      >
        <View style={styles.lines}>
          {coupons.length > 0 && (
            <Line title="优惠券">
              {coupons.map(({ patters }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two coupons may read alike
                <Text key={index} style={styles.coupon}>
                  {patters?.[0]}
                </Text>
              ))}
            </Line>
          )}
          {activityList.map(({ tag, description }) => (
            <Line key={`${tag} ${description}`} title={tag}>
              <Text numberOfLines={1} style={styles.text}>
                {description}
              </Text>
            </Line>
          ))}
        </View>
        <StaticIcon icon="icon/new/icon_grey_arrow_right" size={14} />
      </TouchableOpacity>
      <Sheet
        title="优惠活动"
        part={0.7}
        isOpen={isOpen}
        onClose={() => {
          report(clicks.closeModal);
          setOpen(false);
        }}
      >
        {!isEmpty(baojiagou.price) && (
          <>
            <Text style={styles.title}>保价购</Text>
            <View style={styles.card}>
              <StoredPicture name={goods.sku_img} size={64} />
              <View style={styles.lines}>
                <Text style={styles.name}>{unit.ssu_name}</Text>
                <Text style={styles.note}>
                  {[unit.ssu_format, price, unit.ssu_unit_name].filter(Boolean).join('/')}
                </Text>
                <Text style={styles.note}>{known`原价 ${price}`}</Text>
                <Text style={styles.sure}>保价 ￥{baojiagou.price}</Text>
                {!isEmpty(baojiagou.breachRate) && (
                  <Text style={styles.note}>降价赔付 {baojiagou.breachRate}%</Text>
                )}
              </View>
            </View>
          </>
        )}
        {activityList.length > 0 && (
          <>
            <Text style={styles.title}>可参与活动</Text>
            {activityList
              .filter(({ promoteType }) => Number(promoteType) !== GIFT)
              .map(({ tag, description }) => (
                <Line key={`${tag} ${description}`} title={tag}>
                  <Text style={styles.text}>{description}</Text>
                </Line>
              ))}
          </>
        )}
        {couponsFormat.length > 0 && (
          <>
            <Text style={styles.title}>可使用优惠券</Text>
            <View style={styles.coupons}>
              {couponsFormat.map((coupon, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two coupons may read alike
                <CouponTicket key={index} coupon={coupon} status={CouponStatus.received} />
              ))}
            </View>
          </>
        )}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 4,
    backgroundColor: '#F8F8F8',
  },
  lines: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 8 },
  chip: {
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: colors.red,
  },
  coupon: {
    paddingHorizontal: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.red,
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 17,
    color: colors.red,
  },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.ink },
  coupons: { gap: 12 },
  title: { marginTop: 16, marginBottom: 12, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  card: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 4, backgroundColor: '#F8F8F8' },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  sure: { fontSize: 14, fontWeight: 'bold', color: colors.red },
});

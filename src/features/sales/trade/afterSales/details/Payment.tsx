import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { CouponTicket } from '#/features/sales/blocks/coupons/CouponTicket';
import { CouponStatus } from '#/features/sales/blocks/coupons/records';
import { isEmpty } from '#/platform/functions';
import { type Figure, money } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import type { GivenCoupons } from './records';

/** How merchants are paid who get coupons. */
export const BY_COUPON = '优惠券';

interface PayAmountProps {
  title: string;
  amount?: Figure;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

export const PayAmount = ({ title, amount = '', children }: PayAmountProps) => (
  <View style={[styles.card, styles.row]}>
    <Text style={styles.title}>
      {`${title}:   `}
      <Text style={styles.sign}>¥</Text>
      <Text style={styles.amount}>{money(amount)}</Text>
    </Text>
    {children}
  </View>
);

interface Props {
  title: string;
  method?: string;
  coupons?: GivenCoupons;
}

/** How a merchant gets his money, or the coupons in its place. */
export function PayType({ title, method, coupons }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.method}>{method}</Text>
      </View>
      {!isEmpty(coupons) && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {coupons?.map(({ coupon_info: coupon = {} }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a merchant may get the same coupon twice
            <View key={index} style={[styles.coupon, { width }]}>
              <CouponTicket
                showDate={false}
                showSendDate={false}
                coupon={coupon}
                status={CouponStatus.received}
              />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 49,
    paddingHorizontal: 16,
  },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  sign: { fontSize: 16, color: colors.vermilion },
  amount: { fontSize: 20, color: colors.vermilion },
  method: { flexShrink: 1, fontSize: 14, color: colors.grey },
  coupon: { paddingTop: 6, paddingBottom: 12, paddingHorizontal: 12 },
});

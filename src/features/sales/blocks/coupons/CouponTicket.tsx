import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { type CouponRecord, CouponStatus } from './records';

interface Props {
  coupon: CouponRecord;
  /** The one that the coupon was asked for by: its record doesn't tell. */
  status?: number | string;
  /** Whether the days show on which it can be used. */
  showDate?: boolean;
  /** Whether there is a row with the day on which it was sent, and whether that unfolds what it is for. */
  showSendDate?: boolean;
  canOpen?: boolean;
}

const usable: unknown[] = [CouponStatus.sent, CouponStatus.received];

/** A coupon as a ticket, which unfolds to tell what it is for. It is grey when it can't be used any more. */
export function CouponTicket(props: Props) {
  const { coupon, status, showDate = true, showSendDate = true, canOpen = true } = props;
  const [isOpen, setOpen] = useState(false);
  const { begin_date, end_date, account_date } = coupon;
  const isGrey = !usable.includes(Number(status));
  const grey = isGrey && styles.grey;
  return (
    <View>
      <View style={styles.card}>
        <View style={styles.row}>
          <View>
            <Text style={[styles.amount, grey]}>
              <Text style={styles.sign}>¥</Text>
              {coupon.sub_value}
            </Text>
            <Text style={styles.note}>不含押金</Text>
          </View>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[styles.name, grey]}>
              {coupon.name}
            </Text>
            <Text numberOfLines={1} style={[styles.text, grey]}>
              {known`满${coupon.full_value}可用`}
            </Text>
            {showDate && (!isEmpty(begin_date) || !isEmpty(end_date)) && (
              <Text style={[styles.period, grey]}>{`${begin_date ?? ''}至${end_date ?? ''}`}</Text>
            )}
          </View>
        </View>
        <DottedLine />
        {showSendDate && (
          <TouchableOpacity
            disabled={!canOpen}
            accessibilityRole={canOpen ? 'button' : undefined}
            aria-expanded={canOpen ? isOpen : undefined}
            style={styles.foot}
            onPress={() => setOpen(!isOpen)}
          >
            <Text style={[styles.note, styles.sent]}>{!isEmpty(account_date) && `${account_date}发放`}</Text>
            <Text style={styles.note}>详细信息</Text>
            <StaticIcon icon="icon/pull_arrow" size={10} style={isOpen && styles.turned} />
          </TouchableOpacity>
        )}
      </View>
      {isOpen && (
        <View style={[styles.card, styles.content]}>
          <Text style={[styles.text, grey]}>优惠券内容：{coupon.desc}</Text>
          {!isEmpty(coupon.description) && <Text style={[styles.text, grey]}>{coupon.description}</Text>}
        </View>
      )}
      {Number(status) === CouponStatus.expired && (
        <StaticIcon icon="icon/over_date" size={48} style={styles.stamp} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 12 },
  amount: { minWidth: 72, fontSize: 28, fontWeight: 'bold', color: colors.red },
  sign: { fontSize: 16 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, lineHeight: 18, color: colors.ink },
  period: { fontSize: 12, color: colors.red },
  note: { fontSize: 12, color: colors.grey },
  grey: { color: colors.grey },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 36, paddingHorizontal: 12 },
  sent: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { gap: 4, padding: 12 },
  stamp: { position: 'absolute', top: 0, right: 0 },
});

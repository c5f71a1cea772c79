import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { AmountDue } from './operations';
import { TotalRow } from './TotalRow';

interface Props {
  due: AmountDue;
  /** The difference is settled in the app. */
  isPaidHere: boolean;
  /** Says what becomes of a difference. */
  isExplained: boolean;
}

/** What the merchant pays or gets back, as the quantity isn't the one that was asked for. */
export function DueRows({ due: { amount, amount_status }, isPaidHere, isExplained }: Props) {
  const isMore = isPaidHere && Number(amount_status) === 1;
  const isLess = Number(amount_status) === -1;
  return (
    <>
      {isMore && <TotalRow title="应收金额：" amount={amount ?? '-'} />}
      {isExplained && (isMore || isLess) && (
        <View style={styles.row}>
          <StaticIcon icon="icon/icon_rank_i_p3" />
          <Text style={styles.text}>
            {isMore ? '换货量大于应换货量，将收取部分差额' : `换货量小于应换货量，差额${amount ?? ''}将退回`}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: colors.grey },
});

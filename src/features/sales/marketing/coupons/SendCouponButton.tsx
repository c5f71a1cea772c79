/*
 * Shows a pressable text while sending is offered. A press asks whether sending is refused, then
 * opens the coupon form and waits; a truthy answer from the form counts as one more coupon sent.
 */
import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import type { CouponSending } from './CouponSending';

interface Props {
  name: string;
  sending: CouponSending;
  onPress?: () => void;
}

/** Leads to the form for a new coupon, for salespeople who may send some to the merchant. */
export const SendCouponButton = observer(({ name, sending, onPress }: Props) => {
  const { askPage } = usePageMoves();
  if (!sending.isOffered) return null;
  const send = async () => {
    // Runs first, so it is called even for a press that is then refused.
    onPress?.();
    if (await sending.isRefused()) return;
    if (await askPage('ViewCouponSend', { companyId: sending.companyId })) sending.count();
  };
  return (
    <Text accessibilityRole="button" style={styles.text} onPress={send}>
      {name}
    </Text>
  );
});

const styles = StyleSheet.create({ text: { paddingVertical: 12, fontSize: 14, color: colors.blue } });

import { StyleSheet, Text } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { colors } from '#/ui/common/theme/colors';
import type { CouponRights } from './records';

interface Props {
  name: string;
  companyId?: number | string;
  /** Nothing until they are known, and for managers. */
  rights?: CouponRights;
  onPress?: () => void;
  /** A coupon has been made, and its form has closed. */
  onSent: () => void;
}

function refusalOf({ is_preferential, company_risk }: CouponRights) {
  if (String(is_preferential) === '0') return '该商户为风险商户，不支持发放优惠券！！！';
  return Number(company_risk) ? '该商户为风控商户，不支持发放优惠券！！！' : undefined;
}

/** Leads to the form for a new coupon, for salespeople who may send some to the merchant. */
export function SendCouponButton({ name, companyId, rights, onPress, onSent }: Props) {
  const { askPage } = usePageMoves();
  if (!rights || !Number(rights.is_coupon_user)) return null;
  const send = async () => {
    onPress?.();
    const refusal = refusalOf(rights);
    if (refusal) nativeBridge.alert({ msg: refusal });
    else if (await askPage('ViewCouponSend', { companyId })) onSent();
  };
  return (
    <Text accessibilityRole="button" style={styles.text} onPress={send}>
      {name}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 12, fontSize: 14, color: colors.blue } });

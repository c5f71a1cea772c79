/*
 * Renders a notice with the status from `info` in red, a fixed sentence about the coupons, and a
 * phone number that a press hands to the host to call. It keeps no state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FittingText } from '#/platform/ui/FittingText';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import type { StoreCheck } from './records';

/** Why a store that isn't certified has no coupons. */
export const StoreRealCheckNotice = ({ info }: { info: StoreCheck }) => (
  <View style={styles.notice}>
    <Text style={styles.text}>
      该门店真实性认证<Text style={styles.status}>{info.status_name}</Text>
    </Text>
    <FittingText style={styles.text}>无法查看此门店的优惠券且门店无法使用优惠券</FittingText>
    <Text style={styles.text}>
      详情请咨询客服
      <Text
        accessibilityRole="button"
        style={styles.phone}
        onPress={() => nativeBridge.callPhone(info.customer_phone)}
      >
        {info.customer_phone}
      </Text>
    </Text>
  </View>
);

/**
 * `status` and `phone` style texts nested in one that has `text`, so they set only what differs
 * and inherit size and line height.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 8, paddingTop: 52 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: colors.ink },
  status: { color: colors.red },
  phone: { textDecorationLine: 'underline', color: colors.blue },
});

import { StyleSheet, Text } from 'react-native';
import type { Figure } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';

/** How many merchants a list has; nothing for none, or while nobody knows. */
export const MerchantCount = ({ total }: { total?: Figure }) =>
  Number(total) ? <Text style={styles.text}>商户数：{total}家</Text> : null;

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
    fontSize: 12,
    lineHeight: 36,
    color: colors.darkGrey,
  },
});

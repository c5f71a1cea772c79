import { StyleSheet, Text, View } from 'react-native';
import { money } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { InvoiceTags } from './InvoiceTags';
import { type IssuedInvoice, isElectronic, kindOf, sourceOf } from './records';

interface Props {
  info: IssuedInvoice;
  /** Opens its picture, or follows the letter with it. */
  onClick: () => void;
}

/** An invoice that was issued. */
export const InvoiceItem = ({ info, onClick }: Props) => (
  <View style={styles.item}>
    <View style={styles.row}>
      <Text style={styles.money}>{`¥${money(info.money_double)}`}</Text>
      <InvoiceTags kind={kindOf(info.invoice_type)} source={sourceOf(Number(info.invoice_source) + 1)} />
      <Text accessibilityRole="button" style={styles.link} onPress={onClick}>
        {`${isElectronic(info) ? '查看电子发票' : '物流信息'} ›`}
      </Text>
    </View>
    <Text style={styles.day}>{`开票日期     ${info.invoice_date_string ?? ''}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  item: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  money: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  link: { marginLeft: 'auto', paddingVertical: 10, fontSize: 14, color: colors.blue },
  day: { fontSize: 12, color: colors.grey },
});

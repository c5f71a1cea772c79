import { StyleSheet, Text, TextInput, View } from 'react-native';
import { withPoint } from '#/platform/numbers';
import { confirmAction } from '#/ui/common/popups/ModalAlertView';
import { colors } from '#/ui/common/theme/colors';
import { KZModal } from '#/ui/sales/KZModal';
import type { ReportClick } from './prices';

/** Asks by how many percent all prices shall rise; nothing when that stays open. */
export async function askPercent(report: ReportClick) {
  let typed = '';
  const pressed = await KZModal.alert(
    '填写整体上调比例',
    <View style={styles.row}>
      <TextInput
        autoFocus
        keyboardType="numeric"
        accessibilityLabel="上调比例"
        style={styles.input}
        onFocus={() => report('typePercent')}
        onChangeText={text => {
          report('typePercent');
          typed = withPoint(text);
        }}
      />
      <Text style={styles.sign}>%</Text>
    </View>,
    [{ text: '取消', style: 'cancel' }, confirmAction],
  );
  const isConfirmed = pressed === confirmAction.text;
  report(isConfirmed ? 'takePercent' : 'refusePercent');
  const percent = Number.parseFloat(typed);
  return isConfirmed && !Number.isNaN(percent) ? percent : undefined;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  input: {
    width: 120,
    height: 40,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGrey,
    borderRadius: 4,
    fontSize: 16,
    textAlign: 'center',
    color: colors.ink,
  },
  sign: { fontSize: 16, color: colors.ink },
});

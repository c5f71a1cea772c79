import { StyleSheet, Text, TextInput, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { KZModal } from '#/ui/sales/KZModal';
import type { ReportClick } from './prices';

/** Asks by how many percent all prices shall rise. */
export function askPercent(report: ReportClick, raise: (percent: number) => void) {
  let typed = '';
  KZModal.alert(
    '填写整体上调比例',
    <View style={styles.row}>
      <TextInput
        autoFocus
        keyboardType="numeric"
        accessibilityLabel="上调比例"
        style={styles.input}
        onFocus={() => report('typePercent')}
        onChangeText={text => {
          typed = text;
        }}
      />
      <Text style={styles.sign}>%</Text>
    </View>,
    [
      { text: '取消', style: 'cancel', onPress: () => report('refusePercent') },
      {
        text: '确定',
        style: { color: '$primary_color' },
        onPress() {
          report('takePercent');
          const percent = Number.parseFloat(typed);
          if (!Number.isNaN(percent)) raise(percent);
        },
      },
    ],
  );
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

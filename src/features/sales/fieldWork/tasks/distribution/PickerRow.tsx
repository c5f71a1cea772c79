import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { popupPicker } from '#/ui/common/pickers/Picker';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { NamedValue } from './records';

interface Props {
  label: string;
  options?: readonly NamedValue[];
  chosen?: NamedValue;
  onChoose: (option: NamedValue) => void;
  /** What to tell when there is nothing to choose from. */
  emptyText?: string;
}

/** A row that opens wheels to choose from. */
export function PickerRow({ label, options = [], chosen, onChoose, emptyText = '暂无可选项' }: Props) {
  const open = async () => {
    if (options.length === 0) {
      nativeBridge.showToast(emptyText);
      return;
    }
    const choice = await popupPicker({
      data: options.map(({ name = '' }, value) => ({ label: name, value })),
      cols: 1,
      okText: '确定',
    });
    if (choice) onChoose(options[choice[0][0] ?? 0]);
  };
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={open}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, !chosen?.name && styles.none]}>{chosen?.name || '请选择'}</Text>
      <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  label: { fontSize: 14, color: colors.ink },
  value: { flex: 1, fontSize: 14, textAlign: 'right', color: colors.ink },
  none: { color: colors.hint },
});

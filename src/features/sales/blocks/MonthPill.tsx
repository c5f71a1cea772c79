import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { PickerForCrmBase } from '#/ui/sales/formRows/PickerForCrmBase';

interface Props {
  /** As they show. */
  months: readonly string[];
  month: string;
  /** Also hears of the month that shows already. */
  onChoose: (month: string) => void;
}

/** The month that a list belongs to; a press offers the others, once they are known. */
export function MonthPill({ months, month, onChoose }: Props) {
  const pill = (
    <View style={styles.pill}>
      <Text numberOfLines={1} style={styles.text}>
        {month}
      </Text>
      <CommonIcon name="ic_spread" size={8} color={colors.ink} />
    </View>
  );
  if (months.length === 0) return pill;
  return (
    <PickerForCrmBase
      title="日期选择"
      data={months.map(label => ({ label, value: label }))}
      cols={1}
      value={month}
      onOk={([chosen = month]) => onChoose(chosen)}
    >
      {pill}
    </PickerForCrmBase>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 80,
    maxWidth: 160,
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.silver,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1, fontSize: 12, color: colors.ink },
});

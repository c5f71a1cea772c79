import { StyleSheet, Text } from 'react-native';
import { chosenAfterPress } from '#/platform/choice';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { Checkbox } from '#/ui/sales/Checkbox';
import type { ChoiceValue } from '#/ui/sales/Checkbox/Item';
import type { CheckboxStyles } from '#/ui/sales/Checkbox/styles';
import { FieldCard } from '../formRows/FieldCard';

export interface ChoiceOption<Value extends ChoiceValue = ChoiceValue> {
  label: string;
  value: Value;
  /** It stands alone: it clears all others, and any of them clears it. */
  radio?: boolean;
}

export interface ChoiceCardProps<Value extends ChoiceValue> {
  heading?: string;
  /** Marks the heading with an asterisk. */
  must?: boolean;
  options: readonly ChoiceOption<Value>[];
  /** Stands under the options. */
  note?: string;
  /** Take the place of the look of an option. */
  optionStyles?: CheckboxStyles;
  /** Several may be chosen, up to `max` if there is one. */
  multiple?: boolean;
  max?: number;
  /** In the order in which they were chosen. */
  chosen: readonly Value[];
  onChange: (chosen: Value[]) => void;
}

/** Options to choose from, three in a row. The owner keeps what is chosen. */
export function ChoiceCard<Value extends ChoiceValue>(props: ChoiceCardProps<Value>) {
  const { heading, must, options, note, optionStyles, multiple = false, max, chosen, onChange } = props;
  const isSingle = (value: Value) => options.some(option => option.radio && option.value === value);

  const press = (value: Value) => {
    const next = chosenAfterPress(chosen, value, { multiple, isSingle, allowDeselected: !isSingle(value) });
    if (!next) return;
    if (max && next.length > max) nativeBridge.showToast(`最多选择${max}个`);
    else onChange(next);
  };
  return (
    <FieldCard title={heading} must={must}>
      <Checkbox multiple value={chosen} onChange={(_, { value }) => press(value)}>
        {options.map(({ label, value }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: values may repeat
          <Checkbox.Item key={index} label={label} value={value} styles={optionStyles} />
        ))}
      </Checkbox>
      {note && <Text style={styles.note}>{note}</Text>}
    </FieldCard>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 12, fontSize: 12, lineHeight: 18, color: colors.grey },
});

import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from '../../base/core/touchables';
import { useStyles } from '../../common/theme/plainStyles';
import { checkable } from './checkable';
import { type CheckboxStyles, createStyles } from './styles';

export type ChoiceValue = string | number | boolean;

/** What a press on a chip asks for. */
export interface Choice<Value = ChoiceValue> {
  label: string;
  value: Value;
  checked: boolean;
}

interface ChipProps {
  label?: string;
  value?: ChoiceValue;
  /** Set by the group, like `onPress`. */
  checked?: boolean;
  onPress?: (choice: Choice) => void;
  disabled?: boolean;
  /** These take the place of the look of box and text. */
  checkedStyle?: StyleProp<TextStyle>;
  disabledStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: CheckboxStyles;
  /** Drawn without a label. */
  children?: ReactNode;
}

function Chip({ label = '', value = '', checked = false, disabled = false, ...props }: ChipProps) {
  const { checkedStyle, disabledStyle } = props;
  const styles = useStyles(createStyles, props.styles);
  return (
    <TouchableWithoutFeedback
      accessibilityRole="checkbox"
      aria-checked={checked}
      disabled={disabled}
      hitSlop={{ top: 5, bottom: 5 }}
      onPress={() => props.onPress?.({ label, value, checked: !checked })}
    >
      <View
        style={[
          styles.item,
          checked && (checkedStyle ?? styles.checked),
          disabled && (disabledStyle ?? styles.disabled),
          props.style,
        ]}
      >
        {label ? (
          <Text
            numberOfLines={2}
            style={[
              styles.itemText,
              checked && (checkedStyle ?? styles.checkedText),
              disabled && (disabledStyle ?? styles.disabledText),
              props.textStyle,
            ]}
          >
            {label}
          </Text>
        ) : (
          props.children
        )}
      </View>
    </TouchableWithoutFeedback>
  );
}

/** One choice of a `Checkbox`. */
export const Item = checkable(Chip);

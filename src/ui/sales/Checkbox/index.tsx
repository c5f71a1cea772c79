import { Children, type ComponentProps, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { chosenAfterPress } from '#/platform/choice';
import { gridRows } from '../../base/core/gridRows';
import { useStyles } from '../../common/theme/plainStyles';
import { type Choice, type ChoiceValue, Item } from './Item';
import { type CheckboxStyles, createStyles } from './styles';

type Chosen<Value> =
  | { multiple: true; value: readonly Value[]; onChange?: (value: Value[], choice: Choice<Value>) => void }
  /** The empty text when nothing is chosen. */
  | { multiple?: false; value?: Value | ''; onChange?: (value: Value | '', choice: Choice<Value>) => void };

type CheckboxProps<Value> = Chosen<Value> & {
  /** Choices in a row. */
  column?: number;
  style?: StyleProp<ViewStyle>;
  styles?: CheckboxStyles;
  /** `Checkbox.Item`s. */
  children?: ReactNode;
};

/** Choices in rows of equal width. The owner keeps what is chosen. */
function Group<Value extends ChoiceValue>({ column = 3, children, ...props }: CheckboxProps<Value>) {
  const styles = useStyles(createStyles, props.styles);
  const chosen = props.multiple ? props.value : props.value === undefined ? [] : [props.value as Value];
  const items = Children.toArray(children).filter(isValidElement<ComponentProps<typeof Item>>);

  const press = (choice: Choice) => {
    const pressed = choice as Choice<Value>;
    const next = chosenAfterPress(chosen, pressed.value, { multiple: props.multiple ?? false }) ?? [];
    if (props.multiple) props.onChange?.(next, pressed);
    else props.onChange?.(next[0] ?? '', pressed);
  };
  const item = (index: number) => {
    if (index >= items.length) return <View style={styles.itemEmpty} />;
    const { value = '' } = items[index].props;
    return cloneElement(items[index], {
      size: 'sm',
      checked: (chosen as readonly ChoiceValue[]).includes(value),
      onPress: press,
    });
  };

  return (
    <View style={[styles.wrapper, props.style]}>
      {gridRows(items.length, column).map((row, place) => (
        <View key={row[0]} style={[styles.row, place > 0 && styles.rowGap]}>
          {row.map(index => (
            <View key={index} style={[styles.itemWrap, index === row[column - 1] && styles.last]}>
              {item(index)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

export const Checkbox = Object.assign(Group, { Item });

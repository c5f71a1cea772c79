import { useState } from 'react';
import { useUpdate } from '../theme/hooks';
import { useCheckboxInject } from './CheckboxGroup';
import { Choice, type ChoiceProps } from './Choice';

interface CheckboxProps extends ChoiceProps {
  /** Stands for the box in the list of its group. */
  name?: unknown;
  /** Whether it is checked. The user's presses count until it changes. */
  value?: boolean;
  onChange?: (checked: boolean) => void;
}

/** Keeps its own state, and follows that of its owner or of the group around it. */
export function Checkbox({ name, value, onChange, ...choice }: CheckboxProps) {
  const { injectChecked, injectIconSize, injectPosition, toggle } = useCheckboxInject(name);
  const [checked, setChecked] = useState(value ?? injectChecked);
  const change = (next: boolean) => {
    onChange?.(next);
    setChecked(next);
  };
  useUpdate(() => change(injectChecked), [injectChecked]);
  useUpdate(() => setChecked(value ?? injectChecked), [value]);
  return (
    <Choice
      {...choice}
      role="checkbox"
      iconType="check_fill"
      iconSize={choice.iconSize ?? injectIconSize}
      position={choice.position ?? injectPosition ?? 'left'}
      active={checked}
      onPress={() => {
        change(!checked);
        toggle();
      }}
    />
  );
}

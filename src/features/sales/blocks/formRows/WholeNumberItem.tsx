import type { ComponentProps } from 'react';
import { wholeNumber } from '#/platform/numbers';
import { useKeptPoint } from '#/platform/ui/useKeptPoint';
import { Item } from '#/ui/sales/formRows/Item';

interface Props extends ComponentProps<typeof Item> {
  /** Gets the digits alone. */
  onChangeText: (digits: string) => void;
}

/** The row of a form for a whole number. */
export function WholeNumberItem({ value, onChangeText, ...row }: Props) {
  const field = useKeptPoint(value, text => onChangeText(wholeNumber(text)));
  return <Item {...row} {...field} editable keyboardType="number-pad" selectTextOnFocus />;
}

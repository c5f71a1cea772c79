import type { ComponentProps } from 'react';
import { wholeNumber } from '#/platform/numbers';
import { useKeptPoint } from '#/platform/ui/useKeptPoint';
import { Item } from '#/ui/sales/formRows/Item';

interface Props extends ComponentProps<typeof Item> {
  /** Gets the digits alone. */
  onChangeText: (digits: string) => void;
}

/** What a field for a whole number needs. Its owner gets the digits alone. */
export const useWholeNumber = (value: string | number | undefined, onChange: (digits: string) => void) => ({
  ...useKeptPoint(value, text => onChange(wholeNumber(text))),
  keyboardType: 'number-pad' as const,
  selectTextOnFocus: true,
});

/** The row of a form for a whole number. */
export function WholeNumberItem({ value, onChangeText, ...row }: Props) {
  return <Item {...row} {...useWholeNumber(value, onChangeText)} editable />;
}

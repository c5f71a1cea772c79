import { type ComponentProps, useState } from 'react';
import { wholeNumber, withPoint } from '#/platform/numbers';
import { Item } from '#/ui/sales/formRows/Item';

interface Props extends ComponentProps<typeof Item> {
  /** Gets the digits alone. */
  onChangeText: (digits: string) => void;
}

/** The row of a form for a whole number. */
export function WholeNumberItem({ value, onChangeText, ...row }: Props) {
  // Stays in the field while it is typed into: without it, the 5 of 12.5 would be added to 12.
  const [hasPoint, setHasPoint] = useState(false);
  return (
    <Item
      {...row}
      editable
      keyboardType="number-pad"
      value={hasPoint ? `${value}.` : value}
      onChangeText={text => {
        setHasPoint(withPoint(text).includes('.'));
        onChangeText(wholeNumber(text));
      }}
      onBlur={() => setHasPoint(false)}
    />
  );
}

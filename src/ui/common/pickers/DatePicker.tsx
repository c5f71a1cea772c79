import type { ComponentProps, ReactNode } from 'react';
import { DatePicker as BaseDatePicker } from '#/ui/base/Picker/DatePicker';
import { PickerOpener } from '#/ui/base/Picker/PickerOpener';
import { withTokens } from '../theme/withTokens';

/** Wheels for a date or a time, in their place. */
export const DatePickerView = withTokens(BaseDatePicker);

interface DatePickerProps extends ComponentProps<typeof DatePickerView> {
  children?: ReactNode;
}

/** The same at the bottom, opened by a press on the children. */
export function DatePicker({ children, ...picker }: DatePickerProps) {
  return (
    <PickerOpener
      renderPicker={closeFirst => (
        <DatePickerView {...picker} onOk={closeFirst(picker.onOk)} onDismiss={closeFirst(picker.onDismiss)} />
      )}
    >
      {children}
    </PickerOpener>
  );
}

import type { ReactNode } from 'react';
import { PickerOpener } from '#/ui/base/Picker/PickerOpener';
import { LevelMenu } from './LevelMenu';
import { type DateMode, type DateStart, PureDatePicker, type PureDatePickerProps } from './PureDatePicker';
import { PurePicker, type PurePickerProps } from './PurePicker';

interface Trigger {
  /** What the page shows; a press on it opens the wheels at the bottom. */
  children?: ReactNode;
}

function PickerPopup({ children, ...picker }: PurePickerProps & Trigger) {
  return (
    <PickerOpener renderPicker={closeFirst => <PurePicker {...picker} setVisible={closeFirst()} />}>
      {children}
    </PickerOpener>
  );
}

function DatePicker<Mode extends DateMode, Start extends DateStart = Date>({
  children,
  ...picker
}: PureDatePickerProps<Mode, Start> & Trigger) {
  return (
    <PickerOpener renderPicker={closeFirst => <PureDatePicker {...picker} setVisible={closeFirst()} />}>
      {children}
    </PickerOpener>
  );
}

export const Picker = Object.assign(PickerPopup, {
  DatePicker,
  Pure: PurePicker,
  PureDatePicker,
  Menu: LevelMenu,
});

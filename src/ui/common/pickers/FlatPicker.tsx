import type { ReactNode } from 'react';
import { PickerOpener } from '#/ui/base/Picker/PickerOpener';
import { getInitializedConfig } from './FlatPickerAdapter';
import { FlatPickerView, type FlatPickerViewProps } from './FlatPickerView';

interface FlatPickerProps extends FlatPickerViewProps {
  children?: ReactNode;
}

/** A choice from a tree at the bottom, opened by a press on the children. */
export function FlatPicker({ children, ...picker }: FlatPickerProps) {
  return (
    <PickerOpener renderPicker={closeFirst => <FlatPickerView {...picker} onOk={closeFirst(picker.onOk)} />}>
      {children}
    </PickerOpener>
  );
}

FlatPicker.getInitializedConfig = getInitializedConfig;

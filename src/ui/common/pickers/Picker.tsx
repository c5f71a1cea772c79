import type { ReactNode } from 'react';
import { Picker as BasePicker, type PickerProps as BaseProps } from '#/ui/base/Picker/Picker';
import { PickerOpener } from '#/ui/base/Picker/PickerOpener';
import { popupSimple } from '../popups/PopupSimpleView';
import { type WithTokens, withTokens } from '../theme/withTokens';

type Themed<Value> = WithTokens<BaseProps<Value>>;
const PickerInPlace = withTokens(BasePicker) as <Value>(props: Themed<Value>) => ReactNode;

export interface PickerProps<Value> extends Themed<Value> {
  /** At the "bottom" the picker opens when the children are pressed; anywhere else it lies in its place. */
  position?: 'bottom' | 'none';
  children?: ReactNode;
}

/** Wheels to choose from. */
export function Picker<Value>({ position = 'bottom', children, ...picker }: PickerProps<Value>) {
  if (position !== 'bottom') return <PickerInPlace {...picker} />;
  return (
    <PickerOpener
      renderPicker={closeFirst => (
        <PickerInPlace {...picker} onOk={closeFirst(picker.onOk)} onDismiss={closeFirst(picker.onDismiss)} />
      )}
    >
      {children}
    </PickerOpener>
  );
}

type Choice<Value> = Parameters<NonNullable<BaseProps<Value>['onOk']>>;

/** Opens the wheels in a sheet from the bottom. Gives the chosen values and their options, if any were confirmed. */
export const popupPicker = <Value,>({ style, ...picker }: Omit<Themed<Value>, 'onOk' | 'onDismiss'>) =>
  popupSimple<Choice<Value>>({
    animationType: 'slide-up',
    style: { backgroundColor: 'transparent' },
    content: close => (
      <PickerInPlace
        {...picker}
        style={[{ borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' }, style]}
        onOk={(...choice) => close(choice)}
        onDismiss={() => close()}
      />
    ),
  });

import { type ComponentProps, useState } from 'react';
import { CStyleSheet } from '#/ui/common/primitives';
import { Stepper } from '#/ui/common/Stepper';
import { mergeStyles } from '#/ui/common/theme/mergeStyles';

export interface StepperRecord {
  title?: string;
  /** Where the stepper starts. */
  number?: number;
  minNum?: number;
  maxNum?: number;
  decimalLength?: number;
}

interface DStepperProps {
  data?: StepperRecord;
  stepperCallBack?: (value: number) => void;
  style?: { steeper?: ComponentProps<typeof Stepper>['styles'] };
}

/** A quantity that the driver sets. The service only says where it starts and how far it goes. */
export function DStepper({ data = {}, stepperCallBack, style }: DStepperProps) {
  const { number, minNum, maxNum, decimalLength } = data;
  const [value, setValue] = useState(number);
  return (
    <Stepper
      value={value}
      min={minNum}
      max={maxNum}
      decimalLength={decimalLength}
      styles={mergeStyles(defaults, style?.steeper)}
      onChange={changed => {
        setValue(changed);
        stepperCallBack?.(changed);
      }}
    />
  );
}

const defaults = CStyleSheet.create({
  wrapper: { margin: 8 },
  minusWrapper: { width: 40, height: 40 },
  plusWrapper: { width: 40, height: 40 },
  inputWrapper: { width: 98, height: 40 },
});

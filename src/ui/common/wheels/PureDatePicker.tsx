import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { dateModes, dateTree, dateValues, numberOptions } from '#/ui/base/core/dateTree';
import type { Value } from './options';
import { PurePicker, type PurePickerProps } from './PurePicker';

export type DateMode = 'month' | 'date' | 'time';
export type DateStart = Date | string | readonly Value[];

type Chosen<Mode, Start> = Start extends readonly unknown[] ? Value[] : Mode extends 'time' ? Dayjs : Date;

export interface PureDatePickerProps<Mode extends DateMode, Start extends DateStart>
  extends Omit<PurePickerProps, 'data' | 'cols' | 'cascade' | 'fieldNames' | 'value' | 'onChange' | 'onOk'> {
  /** Without one nothing is drawn. */
  mode?: Mode;
  /** The date to start from, the current one if missing. Who gives a list of values gets one back. */
  value?: Start;
  /** The earliest and the latest day offered, today where one is missing. Times of day are never restricted. */
  minDate?: Date;
  maxDate?: Date;
  minuteStep?: number;
  /** Hears of a month's first day or of a day, both at midnight, or of a time of the current day. */
  onOk?: (chosen: Chosen<Mode, Start>) => void;
}

function timeColumns(minuteStep: number) {
  const minutes = Array.from({ length: Math.floor(60 / minuteStep) }, (_, index) => {
    const value = Math.floor(index * minuteStep);
    return { value, label: `${value}分` };
  });
  return [numberOptions('hour', 0, 23), minutes];
}

/** Wheels for a month, a day or a time, in their place. */
export function PureDatePicker<Mode extends DateMode, Start extends DateStart = Date>(
  props: PureDatePickerProps<Mode, Start>,
) {
  const { mode, value, minDate = new Date(), maxDate = new Date(), minuteStep = 1, onOk, ...rest } = props;
  const [now] = useState(() => new Date());
  const fields = mode && dateModes[mode];
  if (!fields) return null;
  const isTime = mode === 'time';
  const isList = Array.isArray(value);
  const confirm = (values: Value[]) => {
    const [first, second, day = 1] = values.map(Number);
    const date = isTime ? dayjs().hour(first).minute(second) : new Date(first, second - 1, day);
    onOk?.((isList ? values : date) as Chosen<Mode, Start>);
  };
  return (
    <PurePicker
      {...rest}
      cols={fields.length}
      cascade={!isTime}
      data={isTime ? timeColumns(minuteStep) : [dateTree(fields, minDate, maxDate)]}
      value={isList ? value : dateValues(fields, dayjs((value as Date | string | undefined) ?? now).toDate())}
      onOk={confirm}
    />
  );
}

import { type DateMode, dateModes, dateOf, dateTree, dateValues } from '../core/dateTree';
import { Picker, type PickerProps } from './Picker';

const earliest = new Date(2000, 1, 1);
const latest = new Date(2030, 1, 1, 23, 59, 59);

interface DatePickerProps
  extends Pick<
    PickerProps<number>,
    'title' | 'okText' | 'visibleItemCount' | 'style' | 'styles' | 'onDismiss'
  > {
  mode?: DateMode;
  /** Read only when the picker is first drawn. */
  initialValue: Date;
  /** Bounds of the days offered; times of day are never restricted. */
  minDate?: Date;
  maxDate?: Date;
  /** What the mode leaves open in the reported dates is taken from the current moment. */
  onChange?: (date: Date) => void;
  onOk?: (date: Date) => void;
}

/** Wheels for a date, a time or both. */
export function DatePicker(props: DatePickerProps) {
  const {
    mode = 'date',
    initialValue,
    minDate = earliest,
    maxDate = latest,
    onChange,
    onOk,
    ...rest
  } = props;
  const fields = dateModes[mode];
  if (!fields) return null;
  return (
    <Picker
      key={mode}
      {...rest}
      cols={fields.length}
      data={dateTree(fields, minDate, maxDate)}
      initialValue={dateValues(fields, initialValue)}
      onChange={values => onChange?.(dateOf(fields, values))}
      onOk={values => onOk?.(dateOf(fields, values))}
    />
  );
}

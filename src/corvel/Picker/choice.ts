import { type CascadeOption, walkCascade } from '../core/cascade';

export interface PickerOption<Value> {
  label: string;
  value: Value;
}

/** Either a tree, each column listing what lies below the option chosen before it, or one list for each column. */
export type PickerData<Value> = readonly CascadeOption<Value>[] | readonly (readonly PickerOption<Value>[])[];

/** One entry for each column, empty where nothing is chosen. */
export interface Choice<Value> {
  values: (Value | undefined)[];
  items: (PickerOption<Value> | undefined)[];
}

const isTree = <Value>(data: PickerData<Value>): data is readonly CascadeOption<Value>[] =>
  data.length > 0 && !Array.isArray(data[0]);

const toItem = <Value>({ label, value }: PickerOption<Value>): PickerOption<Value> => ({ label, value });

/** The options of each column and the one that the values choose. A tree falls back to a column's first option. */
export function columnsOf<Value>(data: PickerData<Value>, cols: number, values: Choice<Value>['values']) {
  if (!isTree(data)) {
    return (data as readonly (readonly PickerOption<Value>[])[]).map((options, column) => ({
      options,
      chosen: options.find(option => option.value === values[column]),
    }));
  }
  const padded = Array.from({ length: cols }, (_, column) => values[column]);
  return walkCascade(data, padded).map(({ options, chosen }) => ({
    options: options.map(toItem),
    chosen,
  }));
}

export function choose<Value>(...of: Parameters<typeof columnsOf<Value>>): Choice<Value> {
  const items = columnsOf(...of).map(({ chosen }) => chosen && toItem(chosen));
  return { items, values: items.map(item => item?.value) };
}

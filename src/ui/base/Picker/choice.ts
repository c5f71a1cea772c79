import { type CascadeOption, walkCascade } from '#/platform/cascade';

export interface PickerOption<Value> {
  label: string;
  value: Value;
}

/** Either a tree, each column listing what lies below the option chosen before it, or one list for each column. */
export type PickerData<Value> = readonly CascadeOption<Value>[] | readonly (readonly PickerOption<Value>[])[];

/** One entry for each column, empty where there is nothing to choose from. */
export interface Choice<Value> {
  values: (Value | undefined)[];
  items: (PickerOption<Value> | undefined)[];
}

const isTree = <Value>(data: PickerData<Value>): data is readonly CascadeOption<Value>[] =>
  data.length > 0 && !Array.isArray(data[0]);

const toItem = <Value>({ label, value }: PickerOption<Value>): PickerOption<Value> => ({ label, value });

/** A plain list has one column, whatever is asked for. */
const depthOf = <Value>(tree: readonly CascadeOption<Value>[], cols: number) =>
  tree.some(({ children }) => children?.length) ? cols : 1;

/** The options of each column and the one in its band: the one with the column's value, else the first. */
export function columnsOf<Value>(data: PickerData<Value>, cols: number, values: Choice<Value>['values']) {
  if (!isTree(data)) {
    return (data as readonly (readonly PickerOption<Value>[])[]).map((options, column) => ({
      options,
      chosen: options.find(option => option.value === values[column]) ?? options[0],
    }));
  }
  const padded = Array.from({ length: depthOf(data, cols) }, (_, column) => values[column]);
  return walkCascade(data, padded).map(({ options, chosen }) => ({
    options: options.map(toItem),
    chosen,
  }));
}

/** What stands in the bands. Without any options the values stay as they were given. */
export function choose<Value>(...[data, cols, values]: Parameters<typeof columnsOf<Value>>): Choice<Value> {
  const items = columnsOf(data, cols, values).map(({ chosen }) => chosen && toItem(chosen));
  return { items, values: data.length > 0 ? items.map(item => item?.value) : values };
}

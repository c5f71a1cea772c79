import { type CascadeOption, walkCascade } from '#/platform/cascade';
import { isEmpty, same } from '#/platform/functions';
import { Picker, type PickerProps } from '../../common/pickers/Picker';

type Code = string | number | null | undefined;

export interface PickerForCrmBaseProps<Value> extends Omit<PickerProps<Value>, 'data' | 'initialValue'> {
  data: readonly CascadeOption<Value>[];
  /** The current choice, as a list or alone. Without one the picker starts on the first options. */
  value?: Code | readonly Code[];
}

const loosely = {
  hasValue: (option: CascadeOption, value: unknown) => same(option.value, value),
  childrenOf: (option: CascadeOption) => option.children,
};

/** Opens wheels on the current choice, whether its codes come as numbers or as texts. */
export function PickerForCrmBase<Value>({ data, value, ...picker }: PickerForCrmBaseProps<Value>) {
  const given = isEmpty(value) ? [] : [value].flat();
  const chosen = walkCascade(data, given, loosely).map(level => level.chosen?.value as Value);
  return <Picker {...picker} data={data} initialValue={chosen} />;
}

import { compareStructural } from 'mobx';

/** What the user has changed of a form: of each field, how it began and how it is now. */
export type Changes<Input> = { [Field in keyof Input]?: { from?: Input[Field]; to?: Input[Field] } };

const entries = <Input extends object>(input: Input) =>
  Object.entries(input) as [keyof Input, Input[keyof Input]][];

/** Nothing when all is as it began. */
export function changesBetween<Input extends object>(begun: Input, now: Input): Changes<Input> | undefined {
  const changed = entries({ ...begun, ...now }).filter(
    ([field]) => !compareStructural(now[field], begun[field]),
  );
  if (changed.length === 0) return undefined;
  return Object.fromEntries(
    changed.map(([field]) => [field, { from: begun[field], to: now[field] }]),
  ) as Changes<Input>;
}

/** As it is after a time on the phone. */
export const asStored = (value: unknown) =>
  value === undefined ? undefined : JSON.parse(JSON.stringify(value));

/** The changed fields of a form that still begin as they did; nothing without any. */
export function unchanged<Input extends object>(
  changes: Changes<Input> | undefined,
  begun: Input,
): Partial<Input> | undefined {
  const fields = entries(changes ?? {}) as [keyof Input, Changes<Input>[keyof Input]][];
  const typed = fields.filter(([field, change]) => compareStructural(asStored(begun[field]), change?.from));
  return typed.length > 0
    ? (Object.fromEntries(typed.map(([field, change]) => [field, change?.to])) as Partial<Input>)
    : undefined;
}

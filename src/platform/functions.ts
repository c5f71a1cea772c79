/** Nothing worth showing or sending: absent, false, NaN, a blank text or an empty list. 0 and every record count. */
export function isEmpty(value: unknown): value is null | undefined | false | '' {
  if (typeof value === 'number') return Number.isNaN(value);
  if (typeof value === 'string') return value.trim() === '';
  if (Array.isArray(value)) return value.length === 0;
  return !value;
}

const isNumeric = (code: unknown) =>
  typeof code === 'number' || (typeof code === 'string' && code.trim() !== '');

/** Whether two codes are the same. Services send one code now as a number, now as a text. */
export const same = (a: unknown, b: unknown) =>
  a === b || (typeof a !== typeof b && isNumeric(a) && isNumeric(b) && Number(a) === Number(b));

/** A mobile number without its middle. */
export function hidePhoneNum(value: unknown) {
  return value ? String(value).replace(/^(1[3-9]\d)\d{4}(\d{4})$/, '$1****$2') : '';
}

/** A text of more than `longest` characters ends after the first `kept` ones, with three dots. */
export const shortened = (text: string | undefined, longest: number, kept = longest) =>
  text && text.length > longest ? `${text.slice(0, kept)}...` : (text ?? '');

/**
 * Services send null for what they lack. With undefined in its place, the defaults of whoever reads it apply. A list of
 * records goes without the lacking ones; among plain values each keeps its place.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (value === null) return undefined as Value;
  if (typeof value !== 'object') return value;
  for (const key in value) value[key] = withoutNulls(value[key]);
  // With nothing but lacking entries, it can't be told from a list of records, which is more common.
  const isRecords =
    Array.isArray(value) && value.every(entry => entry === undefined || typeof entry === 'object');
  return isRecords ? (value.filter(entry => entry !== undefined) as Value) : value;
}

/** What a service answers as a list: without entries, it may send an empty record or text instead. */
export const listOf = <Item>(answer: readonly Item[] | object | string | undefined): Item[] =>
  Array.isArray(answer) ? answer : [];

/** The record with the fields of another one, but for those that the other one leaves undefined. */
export function laidOver(record: object, over: object) {
  const lacking = (name: string, value: unknown) => value === undefined && name in record;
  return { ...record, ...Object.fromEntries(Object.entries(over).filter(entry => !lacking(...entry))) };
}

/** The list with another item in one place. */
export const replaceAt = <Item>(list: readonly Item[], index: number, item: Item) =>
  list.map((held, place) => (place === index ? item : held));

/** Lets the first call through and drops all others for the given time. */
export function throttle<Args extends unknown[]>(call: (...args: Args) => void, milliseconds: number) {
  let open = true;
  return (...args: Args) => {
    if (!open) return;
    open = false;
    setTimeout(() => {
      open = true;
    }, milliseconds);
    call(...args);
  };
}

/** What the promise gives, or undefined when it takes longer than that. */
export async function within<Value>(milliseconds: number, promise: Value | Promise<Value>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  try {
    return await Promise.race([promise, late]);
  } finally {
    clearTimeout(timer);
  }
}

/** For what services send as it is or as its JSON text; nothing for a text that is broken. */
export function fromJson<Value extends object>(value: string | Value | null | undefined): Value | undefined {
  if (typeof value !== 'string') return value ?? undefined;
  try {
    return JSON.parse(value) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Nothing worth showing or sending: absent, false, NaN, a blank text or an empty list. 0 and every record count. */
export function isEmpty(value: unknown): value is null | undefined | false | '' {
  if (typeof value === 'number') return Number.isNaN(value);
  if (typeof value === 'string') return value.trim() === '';
  if (Array.isArray(value)) return value.length === 0;
  return !value;
}

/** A record that a page was opened with: Android's hosts hand it over as JSON text. */
export function readRecord<Value extends object>(given: Value | string | undefined): Partial<Value> {
  if (typeof given !== 'string') return given ?? {};
  try {
    const read: unknown = JSON.parse(given);
    return typeof read === 'object' && read !== null ? (read as Value) : {};
  } catch {
    return {};
  }
}

// biome-ignore lint/suspicious/noExplicitAny: each app says what its calls take and give
type ApiCall = (...args: any[]) => Promise<any>;

/**
 * An app's service operations by their names. Their table is read when the first of them is called, since a phone that shows
 * one app never needs that of the other.
 */
export function createApiClient<Call extends ApiCall, Declared>(
  callTo: (name: string, operation: Declared) => Call,
) {
  let table: () => Record<string, Declared | undefined> = () => ({});
  const calls: Record<string, Call | undefined> = {};

  function find(_: unknown, name: string) {
    const operation = table()[name];
    calls[name] ??= operation && callTo(name, operation);
    return calls[name];
  }
  return {
    apiClient: new Proxy<Record<string, Call>>({}, { get: find }),
    /** Called once at start, with the operations of all features. */
    installOperations(operations: typeof table) {
      table = operations;
    },
  };
}

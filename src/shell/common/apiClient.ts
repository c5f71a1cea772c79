import { altering, answerCame } from '#/platform/presses';
import type { Operation } from './operation';

// biome-ignore lint/suspicious/noExplicitAny: each app says what its calls take and give
type ApiCall = (...args: any[]) => Promise<any>;

/** What is drawn of an answer must have stood there before it takes a press. */
function watched<Call extends ApiCall>(call: Call, { once }: Pick<Operation, 'once'>) {
  const ask: ApiCall = (...args) => call(...args).finally(answerCame);
  return (once ? (...args) => altering(() => ask(...args)) : ask) as Call;
}

/**
 * An app's service operations by their names. Their table is read when the first of them is called, since a phone that shows
 * one app never needs that of the other.
 */
export function createApiClient<Call extends ApiCall, Declared extends Pick<Operation, 'once'>>(
  callTo: (name: string, operation: Declared) => Call,
) {
  let table: () => Record<string, Declared | undefined> = () => ({});
  const calls: Record<string, Call | undefined> = {};

  function find(_: unknown, name: string) {
    const operation = table()[name];
    calls[name] ??= operation && watched(callTo(name, operation), operation);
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

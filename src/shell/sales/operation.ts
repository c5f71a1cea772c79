import { operation as declare, type Operation, type OperationSettings } from '#/shell/common/operation';

interface Settings<Answer, Request> extends OperationSettings<Answer, Request> {
  /** Only where the gateway serves it under another path than its name. */
  path?: string;
  /** Whether a manager who looks at a salesperson's data asks in his name. */
  asSalesperson?: boolean;
}

export interface SalesOperation<Answer = unknown, Request = unknown> extends Operation<Answer, Request> {
  asSalesperson: boolean;
}

/** A service operation; `Answer` is what its `data` holds, `Request` what it is asked with: `void` for nothing. */
export const operation = <Answer, Request>({
  path = '',
  asSalesperson = false,
  ...settings
}: Settings<Answer, Request> = {}): SalesOperation<Answer, Request> => ({
  ...declare<Answer, Request>(path, settings),
  asSalesperson,
});

/** All operations by their names. Of two that share a name, the later one holds, and the console tells. */
export function operationTable(groups: readonly Record<string, SalesOperation>[]) {
  const table: Record<string, SalesOperation> = {};
  for (const [name, declared] of groups.flatMap(Object.entries<SalesOperation>)) {
    if ((table[name] ?? declared) !== declared) {
      console.error('有重复API:', name, ',这将会导致某些API会被覆盖');
    }
    table[name] = declared;
  }
  return table;
}

/** Where the gateway serves the named operation. */
export const pathOf = (name: string, { path }: Operation) => path || `/app/${name}`;

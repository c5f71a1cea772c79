import type { Operation } from '#/shell/common/operation';

interface Settings {
  /** False keeps the loading indicator away while it runs. */
  loading?: boolean;
  /** Only where the gateway serves it under another path than its name. */
  path?: string;
}

/** A service operation; `Answer` is what its `data` holds. */
export const operation = <Answer = unknown>({
  loading = true,
  path = '',
}: Settings = {}): Operation<Answer> => ({
  path,
  loading,
});

/** Where the gateway serves the named operation. */
export const pathOf = (name: string, { path }: Operation) => path || `/app/${name}`;

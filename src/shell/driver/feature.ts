import type { ComponentType } from 'react';
import type { PageProps } from '#/platform/navigation';
import { apiClient, errorCatcher } from './request/apiClient';

export interface Operation {
  /** Where the gateway serves it, with the prefix of its family. */
  path: string;
  /** False keeps the loading indicator away while it runs. */
  loading?: boolean;
}

/** All that one driver feature adds to the app. */
export interface DriverFeature {
  routes: Record<string, ComponentType<PageProps>>;
  stores: Record<string, object>;
  actions: Record<string, object>;
  operations: Record<string, Operation>;
}

// biome-ignore lint/suspicious/noExplicitAny: a caller names the answer's type where it matters
type Call = <Answer = any>(params?: object) => Promise<Answer>;

/** An action object whose methods hand their record to the operations; some features name them with a suffix. */
export function callsOf<Name extends string, Suffix extends string = ''>(
  operations: Record<Name, Operation>,
  suffix = '' as Suffix,
): Record<`${Name}${Suffix}`, Call> {
  const calls = Object.entries<Operation>(operations).map(([name, { loading = true }]) => {
    const call = async (params?: object) => {
      try {
        return await apiClient[name](params, { showLoading: loading });
      } catch (failure) {
        errorCatcher(failure);
        throw failure;
      }
    };
    return [name + suffix, call];
  });
  return Object.fromEntries(calls) as Record<`${Name}${Suffix}`, Call>;
}

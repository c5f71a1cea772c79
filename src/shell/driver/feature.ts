import type { ComponentType } from 'react';
import type { PageProps } from '#/platform/navigation';
import type { AnswerOf, ArgumentsOf, Operation } from '#/shell/common/operation';
import { errorCatcher } from '#/shell/common/requestReports';
import { apiClient, type RequestOptions } from './request/apiClient';

/** All that one driver feature adds to the app. */
export interface DriverFeature {
  routes: Record<string, ComponentType<PageProps>>;
  stores: Record<string, object>;
  actions: Record<string, object>;
  operations: Record<string, Operation>;
}

/** A service may answer without data, however an operation is declared. */
type Call<Declared> = (
  ...request: ArgumentsOf<Declared, RequestOptions<AnswerOf<Declared>>>
) => Promise<AnswerOf<Declared> | undefined>;

export type CallsOf<Operations, Suffix extends string = ''> = {
  [Name in keyof Operations & string as `${Name}${Suffix}`]: Call<Operations[Name]>;
};

/** An action object whose methods hand their record to the operations; some features name them with a suffix. */
export function callsOf<Operations extends Record<string, Operation>, Suffix extends string = ''>(
  operations: Operations,
  suffix = '' as Suffix,
) {
  const calls = Object.keys(operations).map(name => [
    name + suffix,
    async (params?: object, options?: RequestOptions) => {
      try {
        return await apiClient[name](params, options);
      } catch (failure) {
        errorCatcher(failure);
        throw failure;
      }
    },
  ]);
  return Object.fromEntries(calls) as CallsOf<Operations, Suffix>;
}

import type { ComponentType } from 'react';
import type { PageProps } from '#/platform/navigation';
import type { AnswerOf, Operation } from '#/shell/common/operation';
import { errorCatcher } from '#/shell/common/requestReports';
import { apiClient } from './request/apiClient';

/** All that one driver feature adds to the app. */
export interface DriverFeature {
  routes: Record<string, ComponentType<PageProps>>;
  stores: Record<string, object>;
  actions: Record<string, object>;
  operations: Record<string, Operation>;
}

/** A service may answer without data, however an operation is declared. */
type Call<Answer> = (params?: object) => Promise<Answer | undefined>;

export type CallsOf<Operations, Suffix extends string = ''> = {
  [Name in keyof Operations & string as `${Name}${Suffix}`]: Call<AnswerOf<Operations[Name]>>;
};

/** An action object whose methods hand their record to the operations; some features name them with a suffix. */
export function callsOf<Operations extends Record<string, Operation>, Suffix extends string = ''>(
  operations: Operations,
  suffix = '' as Suffix,
) {
  const calls = Object.entries(operations).map(([name, { loading }]) => {
    const call: Call<unknown> = async params => {
      try {
        return await apiClient[name](params, { showLoading: loading });
      } catch (failure) {
        errorCatcher(failure);
        throw failure;
      }
    };
    return [name + suffix, call];
  });
  return Object.fromEntries(calls) as CallsOf<Operations, Suffix>;
}

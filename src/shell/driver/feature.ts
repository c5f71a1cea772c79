import type { ComponentType } from 'react';
import type { PageProps } from '#/platform/navigation';
import type { AnswerOf, ArgumentsOf, Operation } from '#/shell/common/operation';
import { errorCatcher } from '#/shell/common/requestReports';
import { apiClient, type RequestOptions } from './request/apiClient';

/** All that one driver feature adds to the app. */
export interface DriverFeature {
  routes: Record<string, ComponentType<PageProps>>;
  operations: Record<string, Operation>;
}

/** A service may answer without data, however an operation is declared. */
type Call<Declared> = (
  ...request: ArgumentsOf<Declared, RequestOptions<AnswerOf<Declared>>>
) => Promise<AnswerOf<Declared> | undefined>;

type CallsOf<Operations> = { [Name in keyof Operations]: Call<Operations[Name]> };

/** An object whose methods hand their record to the operations. What one rejects with has been shown and reported. */
export function callsOf<Operations extends Record<string, Operation>>(operations: Operations) {
  const calls = Object.keys(operations).map(name => [
    name,
    async (params?: object, options?: RequestOptions) => {
      try {
        return await apiClient[name](params, options);
      } catch (failure) {
        errorCatcher(failure);
        throw failure;
      }
    },
  ]);
  return Object.fromEntries(calls) as CallsOf<Operations>;
}

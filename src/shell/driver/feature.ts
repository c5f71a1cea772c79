import type { AxiosRequestConfig } from 'axios';
import type { ComponentType } from 'react';
import type { PageProps } from '#/platform/navigation';
import type { AnswerOf, ArgumentsOf, Operation } from '#/shell/common/operation';
import { reportedCalls } from '#/shell/common/requestReports';
import { apiClient } from './request/apiClient';

/** All that one driver feature adds to the app. */
export interface DriverFeature {
  routes: Record<string, ComponentType<PageProps>>;
  operations: Record<string, Operation>;
}

/** A service may answer without data, however an operation is declared. */
type Call<Declared> = (
  ...request: ArgumentsOf<Declared, AxiosRequestConfig>
) => Promise<AnswerOf<Declared> | undefined>;

type CallsOf<Operations> = { [Name in keyof Operations]: Call<Operations[Name]> };

/** An object whose methods hand their record to the operations. What one rejects with has been shown and reported. */
export const callsOf = <Operations extends object>(operations: Operations): CallsOf<Operations> =>
  reportedCalls(Object.keys(operations), apiClient);

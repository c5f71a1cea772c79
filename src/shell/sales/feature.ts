import type { AnswerOf, ArgumentsOf } from '#/shell/common/operation';
import { reportedCalls } from '#/shell/common/requestReports';
import type { SalesOperation } from './operation';
import type { RequestOptions } from './request/answers';
import { apiClient } from './request/apiClient';
import type { SalesRoute } from './salesRoute';

/** All that one feature adds to the sales apps. */
export interface SalesFeature {
  routes: Record<string, SalesRoute>;
  /** Ids of pages that are no routes, but that views and clicks are reported for. */
  otherPages?: Record<string, number>;
  operations: Record<string, SalesOperation>;
}

type CallsOf<Operations> = {
  [Name in keyof Operations]: (
    ...request: ArgumentsOf<Operations[Name], RequestOptions>
  ) => Promise<AnswerOf<Operations[Name]>>;
};

/** An object whose methods hand their record to the operations. What one rejects with has been shown and reported. */
export const callsOf = <Operations extends object>(operations: Operations): CallsOf<Operations> =>
  reportedCalls(Object.keys(operations), apiClient);

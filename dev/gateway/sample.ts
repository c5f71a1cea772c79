import type { SampleDriver } from '#dev/samples/people';

/** An answer with `ret` 0: the message for the user, and what else it carries. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly details: { errorCode?: number; data?: unknown } = {},
  ) {
    super(message);
  }
}

/** Returned by one of several features that share a path when the request is for another of them. */
export const notMine = Symbol('not mine');

// biome-ignore lint/suspicious/noExplicitAny: each handler knows the fields of its own requests
export type RequestBody = Record<string, any>;

/** Answers one operation with its `data`, or throws a `Refusal`. */
export type Handler = (body: RequestBody, person: SampleDriver) => unknown;

/** The handlers of a feature, by service path without the prefix of its family. */
export type Handlers = Record<string, Handler>;

/** The page of a list that a request asks for. */
export const pageOf = <Item>(items: Item[], { pageNum = 1, pageSize = 10 }: RequestBody) =>
  items.slice((pageNum - 1) * pageSize, pageNum * pageSize);

import { captureException } from './reports';
import { routeState } from './routeState';
import { Unanswered } from './sendOnce';

interface Context {
  level?: string;
  type?: string;
  url?: string;
  extra?: unknown;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function reportOnce(failure: unknown) {
  if (!failure || (isRecord(failure) && failure.logged)) return;
  captureException(failure, { level: 'error', tags: { ...routeState.routeInfo } });
}

/** Ends a chain of calls: the request layer has shown the message already. Given a function, runs it after. */
export function errorCatcher<Failure>(handler: (failure: Failure) => void): (failure: Failure) => void;
export function errorCatcher(failure: unknown): void;
export function errorCatcher(subject: unknown) {
  if (typeof subject !== 'function') return reportOnce(subject);
  return (failure: unknown) => {
    reportOnce(failure);
    subject(failure);
  };
}

/** For the request layers: reports the failure, marks it as reported and rejects with it. */
export function rejectReported(
  failure: unknown,
  { level = 'warning', type = 'response', url = '', extra = '' }: Context = {},
) {
  const cause = failure instanceof Unanswered ? failure.cause : failure;
  if (!isRecord(cause) || !('msg' in cause)) {
    captureException(cause, { level, tags: { type, url }, extra });
  }
  if (isRecord(cause)) cause.logged = true;
  return Promise.reject(failure);
}

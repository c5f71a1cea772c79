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

/** For whoever gets a failure: reports it, unless the request layer has done so. */
export function errorCatcher(failure: unknown) {
  if (!failure || (isRecord(failure) && failure.logged)) return;
  captureException(failure, { level: 'error', tags: { ...routeState.routeInfo } });
}

type Call = (...request: never[]) => Promise<unknown>;

/** The named calls. What one rejects with has been reported. */
export function reportedCalls(names: string[], client: Record<string, Call>) {
  const calls = names.map(name => [
    name,
    async (...request: never[]) => {
      try {
        return await client[name](...request);
      } catch (failure) {
        errorCatcher(failure);
        throw failure;
      }
    },
  ]);
  return Object.fromEntries(calls);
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

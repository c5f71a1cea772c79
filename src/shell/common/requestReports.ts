import { routeState } from './routeState';

interface Context {
  level?: string;
  type?: string;
  url?: string;
  extra?: unknown;
}

type Report = (subject: unknown, extra: object) => void;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Reports each failure once, whoever hears of it. */
export function createRequestReports(captureMessage: Report, captureException: Report) {
  function reportOnce(failure: unknown) {
    if (!failure || (isRecord(failure) && failure.logged)) return;
    captureException(failure, { level: 'error', tags: { ...routeState.routeInfo } });
  }

  function errorCatcher<Failure>(handler: (failure: Failure) => void): (failure: Failure) => void;
  function errorCatcher(failure: unknown): void;
  function errorCatcher(subject: unknown) {
    if (typeof subject !== 'function') return reportOnce(subject);
    return (failure: unknown) => {
      reportOnce(failure);
      subject(failure);
    };
  }

  return {
    /** For the request layer: reports the failure, marks it as reported and rejects with it. */
    reject(failure: unknown, { level = 'warning', type = 'response', url = '', extra = '' }: Context = {}) {
      if (!isRecord(failure) || !('msg' in failure)) {
        const message = typeof failure === 'string' ? failure : '服务出错';
        captureMessage(message, { level, tags: { type, url }, extra });
      }
      if (isRecord(failure)) failure.logged = true;
      return Promise.reject(failure);
    },
    /** Ends a chain of calls: the request layer has shown the message already. Given a function, runs it after. */
    errorCatcher,
  };
}

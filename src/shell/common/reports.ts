import { host } from '#/platform/host';
import { loggable } from '#/platform/redact';

function write(report: object) {
  try {
    host.log(loggable(report));
  } catch {
    // A host without a log has nowhere to tell of it.
  }
}

/** Failures and crashes leave their trace in the host's log, without credentials; no report leaves the phone. */
export function captureException(failure: unknown, context: object = {}) {
  if (!(failure instanceof Error)) return write({ failure, ...context });
  const { name, message, stack } = failure;
  write({ name, message, stack, ...context });
}

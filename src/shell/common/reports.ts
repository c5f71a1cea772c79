import { loggable } from '#/platform/redact';

/** Failures and crashes are written to the console; no report leaves the device. */
const write = (extra: object) => console.log(JSON.parse(loggable(extra)));

export function captureMessage(_message: unknown, extra: object = {}) {
  write(extra);
}

export function captureException(_error: unknown, extra: object = {}) {
  write(extra);
}

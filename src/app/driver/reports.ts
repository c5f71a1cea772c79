/** Failures and crashes of the driver app are written to the console; no report leaves the device. */

export function captureMessage(_message: unknown, extra: object = {}) {
  console.log(extra);
}

export function captureException(_error: unknown, extra: object = {}) {
  console.log(extra);
}

import { captureException } from './reports';

/** For the end of a chain: the request layer has shown and reported its failures, so any other is a fault in the code. */
export function reportFault(failure: unknown) {
  if (!(failure instanceof Error) || 'logged' in failure) return;
  console.error(failure);
  captureException(failure);
}

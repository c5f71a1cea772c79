/** Milliseconds by which the services' clock is ahead of the phone's, which its owner may have set. */
let ahead = 0;

/** The services' time, in milliseconds since 1970. */
export const serviceTime = () => Date.now() + ahead;

/** Sets the clock by the header `Date` of an answer. */
export function setServiceClock(date: unknown) {
  const time = Date.parse(String(date));
  if (time) ahead = time - Date.now();
}

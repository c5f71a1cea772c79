/** First and last code of each run of refusals that ask for the user's face. */
const faceCodes = [
  [1001, 1016],
  [1025, 1026],
  [222201, 222209],
  [222300, 222303],
  [223100, 223106],
  [223110, 223127],
];

export const ACCOUNT_BLOCKED = 1009;
export const NO_FACE_YET = 1025;
export const SHOW_FACE = 1026;

export const isFaceCode = (code: unknown) =>
  faceCodes.some(([first, last]) => Number(code) >= first && Number(code) <= last);

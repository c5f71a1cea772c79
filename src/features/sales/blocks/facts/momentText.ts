import dayjs from 'dayjs';

/** A moment in unix seconds. Services say 0 where there is none. */
export const momentText = (seconds: unknown) =>
  Number(seconds) ? dayjs.unix(Number(seconds)).format('YYYY-MM-DD HH:mm:ss') : '';

import type { Id } from '#/platform/navigation';
import { getRecord, setRecord } from '#/platform/storage';

/** The tasks from whose pages coupons were sent, as this phone remembers them, the oldest first. */
const KEY = 'COUPON_MAPS_KEY';
const LIMIT = 100;

const read = async () => (await getRecord<string[]>(KEY)) ?? [];
const entryOf = (companyId: Id, taskId: Id) => `taskId:${taskId}-companyId:${companyId}`;

export const wereCouponsSent = async (companyId: Id, taskId: Id) =>
  (await read()).includes(entryOf(companyId, taskId));

export const rememberSentCoupons = async (companyId: Id, taskId: Id) =>
  setRecord(KEY, [...(await read()), entryOf(companyId, taskId)].slice(-LIMIT));

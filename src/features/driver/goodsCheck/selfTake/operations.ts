import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { SelfTakeAnswer } from './records';

const CONFIRM = `${apiConstant.V2_API}/verifyConfirmService/verifyConfirmService`;
const quiet = { loading: false };

export const selfTakeOperations = {
  queryDirectTakeSelf: operation<SelfTakeAnswer>(`${CONFIRM}/getSelfTakeGoodsList`, quiet),
  /** Whether the channel is bound now; some services answer with a record of it. */
  bindChannelBySelf: operation<unknown>(`${CONFIRM}/receiveChannelCode`, quiet),
  receiveGoodsBySelf: operation<void>(`${CONFIRM}/selfTakeConfirm`, { ...quiet, once: true }),
};

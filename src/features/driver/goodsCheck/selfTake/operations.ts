import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { GoodsPageRequest } from '../warehouse/goodsRequest';
import type { SelfTakeAnswer } from './records';

const CONFIRM = `${apiConstant.V2_API}/verifyConfirmService/verifyConfirmService`;
const quiet = { loading: false };

export const selfTakeOperations = {
  queryDirectTakeSelf: operation<SelfTakeAnswer, GoodsPageRequest>(`${CONFIRM}/getSelfTakeGoodsList`, quiet),
  /** Whether the channel is bound now; some services answer with a record of it. */
  bindChannelBySelf: operation<unknown, PageParams & { channelCode: string }>(
    `${CONFIRM}/receiveChannelCode`,
    quiet,
  ),
  receiveGoodsBySelf: operation<void, PageParams & { takeNum: number }>(`${CONFIRM}/selfTakeConfirm`, {
    ...quiet,
    once: cardIds,
  }),
};

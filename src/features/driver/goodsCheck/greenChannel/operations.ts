/*
 * Declares the service calls of the green channel, each with the type of its answer and of its
 * request, its path and, for calls that change something, options for sending. The pages turn the
 * record into functions with `callsOf`, so a key here is the name that a page calls.
 */
import type { Id, PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { hasFurtherTasks, type TaskAnswer, type TaskRequest } from '#/shell/driver/additionalTask/records';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { GoodsPageRequest } from '../warehouse/goodsRequest';
import type { DifferenceListAnswer, DifferenceReport, HandOverListAnswer, ServiceReason } from './records';

const { V2_API } = apiConstant;
const DIFFERENCES = `${V2_API}/directDiffService/directDiffService`;
const VERIFY = `${V2_API}/verifyCheckService/verifyCheckService`;

/**
 * The four calls that change something carry `once`, and the four queries don't. Handing over
 * names `taskDetailId` there instead of `cardIds`, because one request covers several goods. For
 * the additional task `accepts` turns down an answer that still has further tasks.
 */
export const greenChannelOperations = {
  mainCheckGreenChannelList: operation<DifferenceListAnswer, GoodsPageRequest>(
    `${DIFFERENCES}/getRnDiffList`,
  ),
  mainCheckGreenChannelWaitSendGoodsList: operation<HandOverListAnswer, GoodsPageRequest>(
    `${DIFFERENCES}/getRnDiffDeliveryList`,
  ),
  mainCheckGreenChannelCancelLackReasonList: operation<
    ServiceReason[],
    PageParams & { reasonSource: string }
  >(`${V2_API}/reasonService/reasonService/getReasonList`),
  mainCheckGreenChannelCancelLack: operation<void, PageParams & { driverCancelReason?: string }>(
    `${VERIFY}/diffCancel`,
    { once: cardIds },
  ),
  mainCheckGreenChannelConfirmReceipt: operation<void, PageParams>(`${VERIFY}/confirmReceipt`, {
    once: cardIds,
  }),
  mainCheckGreenChannelConfirmSendGoods: operation<void, PageParams & { taskDetailId: Id[] }>(
    `${VERIFY}/verifyInoutLocationCode`,
    { once: ['taskDetailId'] },
  ),
  mainCheckGreenChannelGetRnDiffDetail: operation<DifferenceReport, PageParams>(
    `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  mainCheckGreenChannelAdditionTaskSubmit: operation<TaskAnswer, TaskRequest>(
    `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { once: cardIds, accepts: answer => !hasFurtherTasks(answer) },
  ),
};

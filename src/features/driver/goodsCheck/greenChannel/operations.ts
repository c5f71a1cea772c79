import type { Id, PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import type { TaskAnswer, TaskRequest } from '#/shell/driver/additionalTask/records';
import { apiConstant } from '#/shell/driver/environment';
import type { GoodsPageRequest } from '../warehouse/goodsRequest';
import type { DifferenceListAnswer, DifferenceReport, HandOverListAnswer, ServiceReason } from './records';

const { V2_API } = apiConstant;
const DIFFERENCES = `${V2_API}/directDiffService/directDiffService`;
const VERIFY = `${V2_API}/verifyCheckService/verifyCheckService`;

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
    { once: true },
  ),
  mainCheckGreenChannelConfirmReceipt: operation<void, PageParams>(`${VERIFY}/confirmReceipt`, {
    once: true,
  }),
  mainCheckGreenChannelConfirmSendGoods: operation<void, PageParams & { taskDetailId: Id[] }>(
    `${VERIFY}/verifyInoutLocationCode`,
    { once: true },
  ),
  mainCheckGreenChannelGetRnDiffDetail: operation<DifferenceReport, PageParams>(
    `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  mainCheckGreenChannelAdditionTaskSubmit: operation<TaskAnswer, TaskRequest>(
    `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { once: true },
  ),
};

import { operation } from '#/shell/common/operation';
import type { TaskAnswer } from '#/shell/driver/additionalTask/records';
import { apiConstant } from '#/shell/driver/environment';
import type { DifferenceListAnswer, DifferenceReport, HandOverListAnswer, ServiceReason } from './records';

const { V2_API } = apiConstant;
const DIFFERENCES = `${V2_API}/directDiffService/directDiffService`;
const VERIFY = `${V2_API}/verifyCheckService/verifyCheckService`;

export const greenChannelOperations = {
  mainCheckGreenChannelList: operation<DifferenceListAnswer>(`${DIFFERENCES}/getRnDiffList`),
  mainCheckGreenChannelWaitSendGoodsList: operation<HandOverListAnswer>(
    `${DIFFERENCES}/getRnDiffDeliveryList`,
  ),
  mainCheckGreenChannelCancelLackReasonList: operation<ServiceReason[]>(
    `${V2_API}/reasonService/reasonService/getReasonList`,
  ),
  mainCheckGreenChannelCancelLack: operation<void>(`${VERIFY}/diffCancel`, { once: true }),
  mainCheckGreenChannelConfirmReceipt: operation<void>(`${VERIFY}/confirmReceipt`, { once: true }),
  mainCheckGreenChannelConfirmSendGoods: operation<void>(`${VERIFY}/verifyInoutLocationCode`, { once: true }),
  mainCheckGreenChannelGetRnDiffDetail: operation<DifferenceReport>(
    `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  mainCheckGreenChannelAdditionTaskSubmit: operation<TaskAnswer>(
    `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { once: true },
  ),
};

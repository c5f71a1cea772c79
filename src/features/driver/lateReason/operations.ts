import { operation } from '#/shell/common/operation';
import type { TaskAnswer } from '#/shell/driver/additionalTask/records';
import { apiConstant } from '#/shell/driver/environment';
import type { ReasonForm } from './questions';

const { V4_API } = apiConstant;

export const operations = {
  getLateReasonList: operation<ReasonForm>(
    `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  submitLateReason: operation<TaskAnswer>(
    `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { once: true },
  ),
};

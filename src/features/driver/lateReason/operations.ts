import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import type { TaskAnswer, TaskRequest } from '#/shell/driver/additionalTask/records';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { ReasonForm } from './questions';

const { V4_API } = apiConstant;

export const operations = {
  getLateReasonList: operation<ReasonForm, PageParams>(
    `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  submitLateReason: operation<TaskAnswer, TaskRequest>(
    `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { once: cardIds },
  ),
};

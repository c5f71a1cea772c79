import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import type { TaskAnswer, TaskRequest } from '#/shell/driver/additionalTask/records';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { PhotoTasks } from '#/shell/driver/photos/PhotoTaskPage';

const { V4_API } = apiConstant;

export const operations = {
  getPhotographList: operation<PhotoTasks, PageParams>(
    `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  submitPhotographList: operation<TaskAnswer, TaskRequest>(
    `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { once: cardIds },
  ),
};

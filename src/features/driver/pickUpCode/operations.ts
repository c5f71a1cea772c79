import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import type { TaskAnswer, TaskRequest } from '#/shell/driver/additionalTask/records';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';

const { V4_API } = apiConstant;

/** The merchant who hands his code to the driver. */
export interface CodeHolder {
  customerName?: string;
  customerPhone?: string;
  helpUrl?: string;
  business?: object;
}

export const operations = {
  submitPickUpNo: operation<TaskAnswer, TaskRequest>(
    `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { once: cardIds },
  ),
  getPickUpNoMessage: operation<CodeHolder, PageParams>(
    `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
    // The driver can type the code meanwhile.
    { loading: false },
  ),
};

import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V4_API } = apiConstant;

export const operations = {
  getPhotographList: operation(
    `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  submitPhotographList: operation(
    `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    { loading: false },
  ),
};

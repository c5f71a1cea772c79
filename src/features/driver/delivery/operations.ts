import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V4_API } = apiConstant;

export const operations = {
  getDriverTaskbillList: operation(`${V4_API}/taskbillRnService/taskbillRnService/getDriverTaskbillList`),
  startDeliver: operation(`${V4_API}/taskbillService/appTaskbillService/startDistribute`),
  getMerchantList: operation(`${V4_API}/customerListService/customerListService/getCustomerListForNew`),
};

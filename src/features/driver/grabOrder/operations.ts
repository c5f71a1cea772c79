import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  getOrderTaskList: operation(
    `${V2_API}/scrambleOrderService/scrambleOrderService/queryWaitScrambleOrderList`,
  ),
  grabOrder: operation(`${V2_API}/scrambleOrderService/scrambleOrderService/scrambleOrder`),
  getOrderDetail: operation(`${V2_API}/scrambleOrderService/scrambleOrderService/queryScrambleOrderDetail`),
};

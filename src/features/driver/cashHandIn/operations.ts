import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  getDriverReceiveList: operation(
    `${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/getDriverReceiveList`,
  ),
  getDriverReceiveDetail: operation(
    `${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/getDriverReceiveDetail`,
  ),
  checkApply: operation(`${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/checkApply`),
  payMoney: operation(`${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/payMoney`),
};

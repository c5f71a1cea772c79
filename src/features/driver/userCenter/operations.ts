import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  getModuleListNewRap: operation(`${V2_API}/appModuleService/appModuleService/getModuleListNewRap`),
  getInfoOfDriver: operation(`${V2_API}/driverInfoService/driverInfoService/getInfoOfDriver`),
  getComplainListCount: operation(`${V2_API}/complainService/complainService/getComplainListCount`),
  getDriverStarInfo: operation(`${V2_API}/driverStarService/driverStarService/getDriverStarInfo`),
  getDriverPointInfo: operation(
    `${V2_API}/driverCreditPointService/driverCreditPointService/getDriverCreditAccountByNumberForAppV2`,
  ),
  getQrcode: operation(`${V2_API}/rookieInviter/getQrcode`),
  getChildrenModuleByUserCenter: operation(`${V2_API}/appCore/appAuthService/getChildrenModule`, {
    loading: false,
  }),
};

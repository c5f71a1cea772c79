import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { ModuleGroup } from '#/shell/driver/widgets/ModuleGrid';

const { V2_API } = apiConstant;

export interface DriverInfo {
  /** Joined by ",". */
  roleNames?: string;
  /** Whether the driver may see his income. */
  incomeShow?: boolean;
  income?: Figure;
  balance?: Figure;
}

export interface DriverStar {
  driverStar?: number;
  rightsNum?: number;
}

export const operations = {
  getModuleListNewRap: operation<unknown, void>(
    `${V2_API}/appModuleService/appModuleService/getModuleListNewRap`,
  ),
  getInfoOfDriver: operation<DriverInfo, void>(
    `${V2_API}/driverInfoService/driverInfoService/getInfoOfDriver`,
  ),
  getComplainListCount: operation<number, void>(
    `${V2_API}/complainService/complainService/getComplainListCount`,
  ),
  getDriverStarInfo: operation<DriverStar, void>(
    `${V2_API}/driverStarService/driverStarService/getDriverStarInfo`,
  ),
  getDriverPointInfo: operation<{ monthPoint?: Figure }, void>(
    `${V2_API}/driverCreditPointService/driverCreditPointService/getDriverCreditAccountByNumberForAppV2`,
  ),
  getQrcode: operation<unknown, void>(`${V2_API}/rookieInviter/getQrcode`),
  getChildrenModuleByUserCenter: operation<ModuleGroup[], { mainModuleCode: string }>(
    `${V2_API}/appCore/appAuthService/getChildrenModule`,
    { loading: false },
  ),
};

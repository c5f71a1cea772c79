import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';

const { V2_API } = apiConstant;

const operations = {
  getModuleListNewRap: { path: `${V2_API}/appModuleService/appModuleService/getModuleListNewRap` },
  getInfoOfDriver: { path: `${V2_API}/driverInfoService/driverInfoService/getInfoOfDriver` },
  getComplainListCount: { path: `${V2_API}/complainService/complainService/getComplainListCount` },
  getDriverStarInfo: { path: `${V2_API}/driverStarService/driverStarService/getDriverStarInfo` },
  getDriverPointInfo: {
    path: `${V2_API}/driverCreditPointService/driverCreditPointService/getDriverCreditAccountByNumberForAppV2`,
  },
  getQrcode: { path: `${V2_API}/rookieInviter/getQrcode` },
  getChildrenModuleByUserCenter: {
    path: `${V2_API}/appCore/appAuthService/getChildrenModule`,
    loading: false,
  },
};

export const userCenterStores = { mineStore: {} };

export const userCenterActions = {
  mineAction: callsOf(operations),
};

export const userCenterFeature: DriverFeature = {
  routes: {},
  stores: userCenterStores,
  actions: userCenterActions,
  operations,
};

import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const operations = {
  getDriverCityInfo: { path: `${V2_API}/changeCityService/changeCityService/getCurrentCity` },
  getCityData: { path: `${V2_API}/appCore/appAuthService/getCommonOrgAndChildren` },
  submitChangeCity: { path: `${V2_API}/changeCityService/changeCityService/submit` },
  cancellation: { path: `${V2_API}/driverInfoService/driverInfoService/cancellation` },
};

export const SettingRoute = {
  ViewChangeCityPage: UnbuiltPage,
  ChooseCityPage: UnbuiltPage,
  TestIndexBarPage: UnbuiltPage,
  DeleteAccountPage: UnbuiltPage,
};

export const settingStores = { settingStore: {} };

export const settingActions = {
  settingAction: callsOf(operations),
};

export const settingsFeature: DriverFeature = {
  routes: SettingRoute,
  stores: settingStores,
  actions: settingActions,
  operations,
};

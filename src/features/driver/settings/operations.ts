import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  getDriverCityInfo: operation(`${V2_API}/changeCityService/changeCityService/getCurrentCity`),
  getCityData: operation(`${V2_API}/appCore/appAuthService/getCommonOrgAndChildren`),
  submitChangeCity: operation(`${V2_API}/changeCityService/changeCityService/submit`),
  cancellation: operation(`${V2_API}/driverInfoService/driverInfoService/cancellation`),
};

import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export interface City {
  label: string;
  value: number | string;
}

export interface Region {
  children?: City[];
}

export const operations = {
  getDriverCityInfo: operation<{ cityId: number | string; cityName: string }>(
    `${V2_API}/changeCityService/changeCityService/getCurrentCity`,
  ),
  getCityData: operation<Region[]>(`${V2_API}/appCore/appAuthService/getCommonOrgAndChildren`),
  submitChangeCity: operation<void>(`${V2_API}/changeCityService/changeCityService/submit`),
  cancellation: operation<void>(`${V2_API}/driverInfoService/driverInfoService/cancellation`),
};

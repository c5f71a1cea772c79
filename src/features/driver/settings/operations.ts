import type { Id } from '#/platform/navigation';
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

interface CityChange {
  originCityId: City['value'];
  originCityName: string;
  destCityId: City['value'];
  destCityName: string;
  changeCityReason: string;
}

export const operations = {
  getDriverCityInfo: operation<{ cityId: Id; cityName: string }, void>(
    `${V2_API}/changeCityService/changeCityService/getCurrentCity`,
  ),
  getCityData: operation<Region[], { categoryCode: string }>(
    `${V2_API}/appCore/appAuthService/getCommonOrgAndChildren`,
  ),
  submitChangeCity: operation<void, CityChange>(`${V2_API}/changeCityService/changeCityService/submit`, {
    once: ['destCityId'],
  }),
  cancellation: operation<void, { test: string }>(
    `${V2_API}/driverInfoService/driverInfoService/cancellation`,
    { once: [] },
  ),
};

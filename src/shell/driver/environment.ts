import config from '#config';
import { version } from '../../../package.json';

export const NODE_ENV: string = 'production';
export const APP_VERSION = version;
export const { ENV_NAME, BASE_URL, PASSPORT_URL, PASSPORT_APP_KEY } = config;

/** Prefixes of the gateway's service families, and the addresses of the driver's web pages. */
export const apiConstant = {
  V2_API: config.V2_API,
  V4_API: config.V4_API,
  API: config.API,
  EXTERNAL: config.EXTERNAL,
  H5_URL: config.H5_URL,
  DRIVER_H5: config.DRIVER_H5,
};

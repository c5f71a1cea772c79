import config from '#config';

export const { ENV_NAME, CRM_MOBILE, CORP_URL, PASSPORT_URL, SSO_URL, SHOP, OSS, STORE_OSS } = config;
export const BASE_URL = config.SALES_URL;

/** Every module that the host can open of the sales apps. */
export const ENTRY_MODULES = ['V-IRE', 'C-CRM-SALER', 'C-CRM-MANAGER', 'DISTRICT'] as const;
export type EntryModule = (typeof ENTRY_MODULES)[number];

/** Services write the names in either case, and an older one for the first. */
export const entryModule = (name = ''): EntryModule | undefined =>
  name === 'KZDetail' ? 'V-IRE' : ENTRY_MODULES.find(module => module === name.toUpperCase());

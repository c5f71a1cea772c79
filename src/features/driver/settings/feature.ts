import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const SettingRoute = {
  ViewChangeCityPage: lazyPage(() => import('./ChangeCityPage')),
  ChooseCityPage: lazyPage(() => import('./ChooseCityPage')),
  TestIndexBarPage: lazyPage(() => import('./TestIndexBarPage')),
  DeleteAccountPage: lazyPage(() => import('./DeleteAccountPage')),
};

export const settingStores = { settingStore: {} };

const { submitChangeCity, ...others } = operations;

export const settingActions = {
  settingAction: {
    ...callsOf(others, 'Promise'),
    submitCityChangePromise: callsOf({ submitChangeCity }).submitChangeCity,
  },
};

export type SettingActions = typeof settingActions;

export const settingsFeature = {
  routes: SettingRoute,
  stores: settingStores,
  actions: settingActions,
  operations,
} satisfies DriverFeature;

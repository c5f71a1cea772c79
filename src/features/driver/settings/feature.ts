import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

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

export const settingsFeature = {
  routes: SettingRoute,
  stores: settingStores,
  actions: settingActions,
  operations,
} satisfies DriverFeature;

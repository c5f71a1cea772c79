import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const userCenterStores = { mineStore: {} };

export const userCenterActions = {
  mineAction: callsOf(operations),
};

export const userCenterFeature = {
  routes: {},
  stores: userCenterStores,
  actions: userCenterActions,
  operations,
} satisfies DriverFeature;

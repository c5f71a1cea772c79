import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const UserCenterRoute = {
  ViewMainMine: lazyPage(() => import('./MinePage')),
  ViewSpeak: lazyPage(() => import('./SpeakPage')),
};

export const userCenterStores = { mineStore: {} };

export const userCenterActions = {
  mineAction: callsOf(operations),
};

export type UserCenterActions = typeof userCenterActions;

export const userCenterFeature = {
  routes: UserCenterRoute,
  stores: userCenterStores,
  actions: userCenterActions,
  operations,
} satisfies DriverFeature;

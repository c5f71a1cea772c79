import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const PunishmentRoute = {
  ViewPunishment: lazyPage(() => import('./PunishmentPage')),
  ViewEditComplaint: lazyPage(() => import('./AppealPage')),
  ViewPunishmentDetails: lazyPage(() => import('./PunishmentDetailsPage')),
  ViewPunishmentRewards: lazyPage(() => import('./RewardsPage')),
};

export const punishmentStores = { punishmentStore: {} };

export const punishmentActions = {
  punishmentAction: callsOf(operations),
};

export type PunishmentActions = typeof punishmentActions;

export const punishmentFeature = {
  routes: PunishmentRoute,
  stores: punishmentStores,
  actions: punishmentActions,
  operations,
} satisfies DriverFeature;

import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const PunishmentRoute = {
  ViewPunishment: UnbuiltPage,
  ViewEditComplaint: UnbuiltPage,
  ViewPunishmentDetails: UnbuiltPage,
  ViewPunishmentRewards: UnbuiltPage,
};

export const punishmentStores = { punishmentStore: {} };

export const punishmentActions = {
  punishmentAction: callsOf(operations),
};

export const punishmentFeature = {
  routes: PunishmentRoute,
  stores: punishmentStores,
  actions: punishmentActions,
  operations,
} satisfies DriverFeature;

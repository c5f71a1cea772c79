/*
 * Names the routes of the penalty pages and the operations they call. Each page sits behind its
 * own import, so its code loads apart from this table.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const punishmentFeature = {
  routes: {
    ViewPunishment: lazyPage(() => import('./PunishmentPage')),
    ViewEditComplaint: lazyPage(() => import('./AppealPage')),
    ViewPunishmentDetails: lazyPage(() => import('./PunishmentDetailsPage')),
    ViewPunishmentRewards: lazyPage(() => import('./RewardsPage')),
  },
  operations,
} satisfies DriverFeature;

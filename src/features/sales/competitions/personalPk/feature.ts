import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { personalPkOperations } from './operations';

export const personalPkFeature = {
  routes: {
    ViewPersonalPk: salesRoute(24302, () => import('./RunningPksPage')),
    ViewPkHistoryCombatGains: salesRoute(24303, () => import('./SettledPksPage')),
    ViewPkResult: salesRoute(24304, () => import('./PkResultPage')),
    ViewPkGrowthCenter: salesRoute(24305, () => import('./ExperienceOverviewPage')),
    ViewPkExperienceDetail: salesRoute(24306, () => import('./ExperiencePage')),
  },
  operations: personalPkOperations,
} satisfies SalesFeature;

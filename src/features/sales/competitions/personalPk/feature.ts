import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { personalPkOperations } from './operations';

export const personalPkFeature = {
  routes: {
    ViewPersonalPk: salesPage(24302, () => import('./RunningPksPage')),
    ViewPkHistoryCombatGains: salesPage(24303, () => import('./SettledPksPage')),
    ViewPkResult: salesPage(24304, () => import('./PkResultPage')),
    ViewPkGrowthCenter: salesPage(24305, () => import('./ExperienceOverviewPage')),
    ViewPkExperienceDetail: salesPage(24306, () => import('./ExperiencePage')),
    ViewMatchCenter: salesPage(24307, () => import('./LeaguesPage')),
  },
  operations: personalPkOperations,
} satisfies SalesFeature;

import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { personalPkOperations } from './operations';

export const personalPkFeature = {
  routes: {
    ViewPersonalPk: lazyPage(() => import('./RunningPksPage')),
    ViewPkHistoryCombatGains: lazyPage(() => import('./SettledPksPage')),
    ViewPkResult: lazyPage(() => import('./PkResultPage')),
    ViewPkGrowthCenter: lazyPage(() => import('./GrowthPage')),
    ViewPkExperienceDetail: lazyPage(() => import('./ExperiencePage')),
    ViewMatchCenter: lazyPage(() => import('./LeaguesPage')),
  },
  operations: personalPkOperations,
} satisfies SalesFeature;

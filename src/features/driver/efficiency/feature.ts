import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const efficiencyFeature = {
  routes: {
    ViewWorkEfficiency: lazyPage(() => import('./WorkEfficiencyPage')),
    ViewWorkContent: lazyPage(() => import('./WorkContentPage')),
  },
  operations,
} satisfies DriverFeature;

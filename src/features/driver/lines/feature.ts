import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const linesFeature = {
  routes: {
    ViewOperateSiteData: lazyPage(() => import('./SiteDataPage')),
  },
  operations,
} satisfies DriverFeature;

import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const materialsFeature = {
  routes: {
    ViewMaterialManager: lazyPage(() => import('./MaterialsPage')),
    ViewShouldReturnDetail: lazyPage(() => import('./DueMaterialsPage')),
    ViewMaterialUseDetail: lazyPage(() => import('./UseRecordsPage')),
    ViewMaterialTakeSearch: lazyPage(() => import('./TakeMaterialsPage')),
  },
  operations,
} satisfies DriverFeature;

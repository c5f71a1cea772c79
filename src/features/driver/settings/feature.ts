import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const settingsFeature = {
  routes: {
    ViewChangeCityPage: lazyPage(() => import('./ChangeCityPage')),
    ChooseCityPage: lazyPage(() => import('./ChooseCityPage')),
    TestIndexBarPage: lazyPage(() => import('./TestIndexBarPage')),
    DeleteAccountPage: lazyPage(() => import('./DeleteAccountPage')),
  },
  operations,
} satisfies DriverFeature;

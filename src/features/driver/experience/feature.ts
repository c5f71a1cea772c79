import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const experienceFeature = {
  routes: {
    ViewDriverExperience: lazyPage(() => import('./PortraitPage')),
    ViewDriverExperienceHistory: lazyPage(() => import('./PortraitHistoryPage')),
    ViewDriverExperienceModify: lazyPage(() => import('./ModifyPortraitPage')),
  },
  operations,
} satisfies DriverFeature;

import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const ExperienceRoute = {
  ViewDriverExperience: lazyPage(() => import('./PortraitPage')),
  ViewDriverExperienceHistory: lazyPage(() => import('./PortraitHistoryPage')),
  ViewDriverExperienceModify: lazyPage(() => import('./ModifyPortraitPage')),
};

export const experienceStores = { experienceStore: {} };

export const experienceActions = {
  experienceAction: callsOf(operations),
};

export type ExperienceActions = typeof experienceActions;

export const experienceFeature = {
  routes: ExperienceRoute,
  stores: experienceStores,
  actions: experienceActions,
  operations,
} satisfies DriverFeature;

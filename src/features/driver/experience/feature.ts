import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const ExperienceRoute = {
  ViewDriverExperience: UnbuiltPage,
  ViewDriverExperienceHistory: UnbuiltPage,
  ViewDriverExperienceModify: UnbuiltPage,
};

export const experienceStores = { experienceStore: {} };

export const experienceActions = {
  experienceAction: callsOf(operations),
};

export const experienceFeature = {
  routes: ExperienceRoute,
  stores: experienceStores,
  actions: experienceActions,
  operations,
} satisfies DriverFeature;

import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import config from '#config';
import { uploadOperations } from '../sharedOperations';

const { V2_API } = apiConstant;

const operations = {
  getExperienceList: {
    path: `${V2_API}/driverExperienceService/driverExperienceService/getCompanyPortraitPage`,
  },
  getExperienceHistory: { path: `${V2_API}${config.EXPERIENCE_HISTORY_PATH}` },
  ...uploadOperations,
  getExperienceModify: { path: `${V2_API}/driverExperienceService/driverExperienceService/getFiledValue` },
  getFiledValue: { path: `${V2_API}/driverExperienceService/driverExperienceService/submitCompanyPortrait` },
};

export const ExperienceRoute = {
  ViewDriverExperience: UnbuiltPage,
  ViewDriverExperienceHistory: UnbuiltPage,
  ViewDriverExperienceModify: UnbuiltPage,
};

export const experienceStores = { experienceStore: {} };

export const experienceActions = {
  experienceAction: callsOf(operations),
};

export const experienceFeature: DriverFeature = {
  routes: ExperienceRoute,
  stores: experienceStores,
  actions: experienceActions,
  operations,
};

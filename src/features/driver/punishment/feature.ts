import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { uploadOperations } from '../sharedOperations';

const { V2_API } = apiConstant;

const operations = {
  getPunishmentList: { path: `${V2_API}/appealService/appealService/getListByDriver` },
  getPunishmentQuotas: { path: `${V2_API}/rewardsPunishService/rewardsPunishService/getData` },
  getPunishmentRewardsList: { path: `${V2_API}/rewardsPunishService/rewardsPunishService/getDetailByType` },
  ...uploadOperations,
  getPunishmentType: { path: `${V2_API}/rewardsPunishService/getDetailByType` },
  getAppealDetail: { path: `${V2_API}/appealService/appealService/appealDetail` },
  getAppeal: { path: `${V2_API}/appealService/appealService/appeal` },
  getAppealNodeDetail: { path: `${V2_API}/appealService/appealService/appealNodeDetail` },
};

export const PunishmentRoute = {
  ViewPunishment: UnbuiltPage,
  ViewEditComplaint: UnbuiltPage,
  ViewPunishmentDetails: UnbuiltPage,
  ViewPunishmentRewards: UnbuiltPage,
};

export const punishmentStores = { punishmentStore: {} };

export const punishmentActions = {
  punishmentAction: callsOf(operations),
};

export const punishmentFeature: DriverFeature = {
  routes: PunishmentRoute,
  stores: punishmentStores,
  actions: punishmentActions,
  operations,
};

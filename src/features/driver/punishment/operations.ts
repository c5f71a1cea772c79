import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { uploadOperations } from '#/shell/driver/operations';

const { V2_API } = apiConstant;

export const operations = {
  getPunishmentList: operation(`${V2_API}/appealService/appealService/getListByDriver`),
  getPunishmentQuotas: operation(`${V2_API}/rewardsPunishService/rewardsPunishService/getData`),
  getPunishmentRewardsList: operation(`${V2_API}/rewardsPunishService/rewardsPunishService/getDetailByType`),
  ...uploadOperations,
  getPunishmentType: operation(`${V2_API}/rewardsPunishService/getDetailByType`),
  getAppealDetail: operation(`${V2_API}/appealService/appealService/appealDetail`),
  getAppeal: operation(`${V2_API}/appealService/appealService/appeal`),
  getAppealNodeDetail: operation(`${V2_API}/appealService/appealService/appealNodeDetail`),
};

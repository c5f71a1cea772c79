import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { uploadOperations } from '#/shell/driver/operations';
import type { AppealDetail, AppealNode, FiguresAnswer, PunishmentListAnswer, RewardsAnswer } from './records';

const { V2_API } = apiConstant;

export const operations = {
  getPunishmentList: operation<PunishmentListAnswer>(`${V2_API}/appealService/appealService/getListByDriver`),
  getPunishmentQuotas: operation<FiguresAnswer>(
    `${V2_API}/rewardsPunishService/rewardsPunishService/getData`,
  ),
  getPunishmentRewardsList: operation<RewardsAnswer>(
    `${V2_API}/rewardsPunishService/rewardsPunishService/getDetailByType`,
  ),
  ...uploadOperations,
  getPunishmentType: operation(`${V2_API}/rewardsPunishService/getDetailByType`),
  getAppealDetail: operation<AppealDetail>(`${V2_API}/appealService/appealService/appealDetail`),
  getAppeal: operation<void>(`${V2_API}/appealService/appealService/appeal`, { once: true }),
  getAppealNodeDetail: operation<AppealNode>(`${V2_API}/appealService/appealService/appealNodeDetail`),
};

/*
 * Describes the service calls of the penalty pages: the path of each, with the types of its answer
 * and its request. Pages don't use the entries directly but turn them into functions with callsOf.
 */
import type { Id, PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { uploadOperations } from '#/shell/driver/operations';
import type {
  Appeal,
  AppealDetail,
  AppealNode,
  FiguresAnswer,
  PunishmentListAnswer,
  RewardsAnswer,
  RewardsRequest,
} from './records';

const { V2_API } = apiConstant;

/**
 * An appeal is told apart under once by its number and its two node ids; text and photos aren't
 * among them. The upload operations are spread in the middle, so an entry of the same name further
 * down would replace theirs.
 */
export const operations = {
  getPunishmentList: operation<
    PunishmentListAnswer,
    { queryType?: Id; queryTime: number; pageNum: number; pageSize: number }
  >(`${V2_API}/appealService/appealService/getListByDriver`),
  getPunishmentQuotas: operation<FiguresAnswer, { queryTime: number }>(
    `${V2_API}/rewardsPunishService/rewardsPunishService/getData`,
  ),
  getPunishmentRewardsList: operation<RewardsAnswer, RewardsRequest>(
    `${V2_API}/rewardsPunishService/rewardsPunishService/getDetailByType`,
  ),
  ...uploadOperations,
  getPunishmentType: operation<unknown, RewardsRequest>(`${V2_API}/rewardsPunishService/getDetailByType`),
  getAppealDetail: operation<AppealDetail, PageParams>(`${V2_API}/appealService/appealService/appealDetail`),
  getAppeal: operation<void, Appeal>(`${V2_API}/appealService/appealService/appeal`, {
    once: ['appealNumber', 'nodeId', 'childrenNodeId'],
  }),
  getAppealNodeDetail: operation<AppealNode, PageParams>(
    `${V2_API}/appealService/appealService/appealNodeDetail`,
  ),
};

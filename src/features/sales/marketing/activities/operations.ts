/*
 * Declares the activity requests purely by the types of their answers and questions; the pages get
 * callable functions from them through callsOf.
 */
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { ActivityGoods, Recharge, RedPackets } from './records';

interface Asked {
  companyId: Id;
  activityId?: Id;
  activity_type?: Id;
}

export const activityOperations = {
  getActivitySaleGoods: operation<ActivityGoods, Asked>(),
  getChargeActDetail: operation<Recharge, Asked>(),
  getBonusAct: operation<RedPackets, { companyId: Id }>(),
};

import { operation } from '#/shell/sales/operation';
import type { BonusCalendar, BonusLine, GrabActivity, GrabShare, TakenTarget } from './records';

/** Campaigns among salespeople: a target for the day, and bonuses for what merchants order. */
export const activityOperations = {
  grabTakeList: operation<GrabActivity>(),
  /** What others have just won. */
  grabMsgList: operation<string[]>({ loading: false }),
  /** Both answer what to tell the salesperson. */
  grabTake: operation<string>(),
  grabReceive: operation<string>(),
  grabTakeHistory: operation<{ list?: TakenTarget[] }>({ loading: false }),
  grabShare: operation<GrabShare>(),

  actCompanyCalendar: operation<BonusCalendar>(),
  activityRuleInfo: operation<{ rule_desc?: string }>(),
  companyRewardItems: operation<{ list?: BonusLine[] }>({ loading: false }),
};

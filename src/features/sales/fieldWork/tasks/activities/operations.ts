import { operation } from '#/shell/sales/operation';
import type {
  BonusCalendar,
  BonusLine,
  BonusMerchant,
  BonusSteps,
  GrabActivity,
  GrabShare,
  TakenTarget,
} from './records';

/** Campaigns among salespeople: a target for the day, and bonuses for what merchants order. */
export const activityOperations = {
  grabTakeList: operation<GrabActivity>(),
  /** What others have just won. */
  grabMsgList: operation<string[]>({ loading: false }),
  /** Both answer what to tell the salesperson. */
  grabTake: operation<string, { target_ident?: number | string }>({ once: true }),
  grabReceive: operation<string, { target_id?: number | string }>({ once: true }),
  grabTakeHistory: operation<{ list?: TakenTarget[] }>({ loading: false }),
  grabShare: operation<GrabShare>(),

  actCompanyCalendar: operation<BonusCalendar>(),
  activityRuleInfo: operation<{ rule_desc?: string }>(),
  companyRewardItems: operation<{ list?: BonusLine[] }>({ loading: false }),

  // The merchants of a bonus campaign, in its first and its second edition
  actCompanyList: operation<{
    companies?: BonusMerchant[];
    total?: number;
    privateSeaNum?: number;
    aggregations?: unknown[];
  }>({ loading: false }),
  getBdSalaryList: operation<{ list?: BonusLine[] }>({ loading: false }),
  getBdSalaryListV2: operation<{ list?: BonusLine[] }>({ loading: false }),
  getCompanyOpenDetail: operation<BonusSteps>(),
  getCompanyOpenDetailV2: operation<BonusSteps>(),
  getPopData: operation<Record<string, unknown>>(),
  getPopDataV2: operation<Record<string, unknown>>(),
  ruleList: operation<{ list?: unknown[] }>({ loading: false }),
};

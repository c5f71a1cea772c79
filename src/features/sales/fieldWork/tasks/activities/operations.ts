import type { Id } from '#/platform/navigation';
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

interface OfTarget {
  target_id?: Id;
}

/** Whose bonuses are meant, of which campaign. */
export interface OfCampaign {
  activity_rule_id?: Id;
  /** The salesperson whom a manager looks at. */
  mock_position_id?: Id;
}

/** One merchant of a campaign. */
export interface OfBonus extends OfCampaign {
  activity_object_item_id?: Id;
}

/** Campaigns among salespeople: a target for the day, and bonuses for what merchants order. */
export const activityOperations = {
  grabTakeList: operation<GrabActivity, void>(),
  /** What others have just won. */
  grabMsgList: operation<string[], void>({ loading: false }),
  /** Both answer what to tell the salesperson. */
  grabTake: operation<string, { target_ident?: Id }>({ once: ['target_ident'] }),
  grabReceive: operation<string, OfTarget>({ once: ['target_id'] }),
  grabTakeHistory: operation<{ list?: TakenTarget[] }, void>({ loading: false }),
  grabShare: operation<GrabShare, OfTarget>(),

  actCompanyCalendar: operation<BonusCalendar, OfBonus>(),
  activityRuleInfo: operation<{ rule_desc?: string }, OfCampaign>(),
  companyRewardItems: operation<{ list?: BonusLine[] }, OfCampaign & { page_size: number }>({
    loading: false,
  }),

  // The merchants of a bonus campaign, in its first and its second edition
  actCompanyList: operation<
    {
      companies?: BonusMerchant[];
      total?: number;
      privateSeaNum?: number;
      aggregations?: unknown[];
    },
    OfCampaign & { limit: number; offset: number }
  >({ loading: false }),
  getBdSalaryList: operation<{ list?: BonusLine[] }, OfCampaign & { page_num: number }>({ loading: false }),
  getBdSalaryListV2: operation<{ list?: BonusLine[] }, OfCampaign & { page_num: number }>({ loading: false }),
  getCompanyOpenDetail: operation<BonusSteps, OfBonus>(),
  getCompanyOpenDetailV2: operation<BonusSteps, OfBonus>(),
  getPopData: operation<Record<string, unknown>, OfCampaign>(),
  getPopDataV2: operation<Record<string, unknown>, OfCampaign>(),
  ruleList: operation<{ list?: unknown[] }, OfCampaign>({ loading: false }),
};

import type { StyleProp } from 'react-native';
import type { QuotaData } from '#/ui/common/quotas/QuotaTile';
import type { TagRecord } from '#/ui/common/tags/Tag';
import type { TextStyle } from '#/ui/common/theme/resolve';
import type { JumpFields } from '#/ui/sales/services';

type Code = number | string;

/** A merchant as services describe him to lists. Whatever is missing isn't drawn. */
export interface StoreCardData {
  /** One letter: whose name the card shows, and whether also address and distance. */
  tpl_type?: string;
  base_info?: StoreBaseInfo;
  alert_info?: readonly StoreAlert[];
  data_info?: readonly QuotaData[];
  business_info?: StoreCategories;
  goods_info?: readonly StoreGoodData[];
  op_info?: readonly StoreButton[];
  company_position_maintain_info?: StoreMaintenance;
  /** What a press on the figures does when the figure itself leads nowhere. */
  data_jump?: JumpFields;
}

export interface StoreBaseInfo {
  /** The title of a merchant without a company's name. */
  name?: string;
  company_info?: StoreCompanyInfo;
  assist_info?: StoreAssistInfo;
  main_tag?: readonly TagRecord[];
  assist_tag?: readonly TagRecord[];
  assist_info_list?: readonly string[];
}

export interface StoreCompanyInfo {
  company_name?: string;
  position_id?: Code;
}

export interface StoreAssistInfo {
  company_id?: Code;
  /** Of a place that is no merchant yet. */
  poi_id?: Code;
  address?: string;
  distance?: string;
  person_name?: string;
  driver_name?: string;
  bd_id?: Code;
  bd_name?: string;
  /** Whose merchant it is. */
  claim_op_bd_name?: string;
  owner?: { owner_type?: Code; label?: string };
}

export interface StoreAlert {
  name: string;
  /** In seconds. */
  end_time?: Code;
}

export interface StoreButton extends JumpFields {
  name: string;
  textStyle?: StyleProp<TextStyle>;
}

/** How the merchant's categories of goods do against their targets. */
export interface StoreCategories {
  list?: readonly StoreCategory[];
  data_type?: string;
  reward_desc?: string;
  /** 1 when there is a reward. */
  has_reward?: Code;
}

export interface StoreCategory extends JumpFields {
  quota_name?: string;
  /** Stands before both figures. */
  quota_unit?: string;
  assess_target?: Code;
  assess_actual?: Code;
  /** 40 timed out, 50 cancelled. */
  assess_status?: Code;
}

export interface StoreGoodData {
  name?: string;
  desc?: string;
  sku_pic?: string;
}

/** What the signed-in salesperson has to do with the merchant. A control shows when its key is there. */
export interface StoreMaintenance {
  /** 1 when the next plan holds the merchant. Only a number shows the button. */
  is_add_next_plan?: unknown;
  is_attention?: Code | null;
  remark?: string | null;
  visit_plan_info?: StoreVisitPlan;
}

export interface StoreVisitPlan {
  plan_target?: readonly { tag?: string; target?: string }[];
  complete_actions?: readonly {
    action_desc?: string;
    /** 3 when achieved. */
    action_status?: Code;
    action_status_name?: string;
  }[];
  editable?: boolean;
}

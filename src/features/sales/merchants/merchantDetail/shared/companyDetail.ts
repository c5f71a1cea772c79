import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import type { TagRecord } from '#/ui/common/tags/Tag';
import type { ManageTag, VisitSettings } from './records';

/** Names by their codes. */
export type NameMap = Record<string, string>;

/** A merchant as the old page and the pages that edit him know him. The service may send more. */
export interface CompanyDetailRecord {
  comp_id?: Id;
  comp_name?: string;
  /** 1 one of the salesperson's own, 3 nobody's. */
  comp_type?: number;
  comp_status?: Flag;
  comp_class_name?: string;
  certify_status?: Flag;
  address?: string;
  lat?: Id;
  lng?: Id;
  distance?: Id;
  phone?: string;
  /** The merchant's chat. */
  groupId?: string;
  person_name?: string;
  display_im?: Flag;
  kp_id?: Id;
  grade_id?: Flag;
  /** In words; added by the app. */
  gradeName?: string;
  company_stage_name?: string;
  potential_level_name?: string;
  tag_bar?: { list?: (TagRecord & { name_en?: string; desc?: string })[] };
  quota_bar?: { list?: { key?: string; name?: string; value?: Id; ratio?: Flag; desc?: string }[] };
  risk_desc?: string[];
  task_config?: { is_show_new_task?: Flag; is_show_old_task?: Flag };
  tool_org_configs?: VisitSettings;
  visit_status?: Flag;
  /** 1 planned to be visited, 2 not. */
  is_visit_plan?: Flag;
  new_page_use_percent?: string;
  will_drop_date?: string;
  driver_info?: { company_driver_is_show?: Flag; bind_driver_num?: string[] };
  drop_protect?: { is_show_tag?: Flag | boolean; is_show_exploration?: Flag | boolean };
  /** 1: he may still be associated with the community business. */
  is_show_hl?: Flag | boolean;
  company_mainType?: { code?: Id; name?: string }[];
  manage_place?: { manage_place_name?: string; manage_place_code?: Id; is_choose?: Flag }[];
  manage_tag?: { is_open?: Flag; tags?: ManageTag[] };
  is_new_submit?: Flag;
  is_show_adjust?: Flag;
  white_bar_status?: Flag;
  tag_code?: Id;
  is_fast_quaylo?: Flag;
  is_fast_quaylo_confirm?: Flag;
  can_submit_quaylo?: Flag;
  nes_des?: string;
  is_erp?: Flag;
  allow_assign?: Flag;
  is_shop_vip?: string;
  is_new_register?: string;
  restaurant_tag?: string;
  restaurant_refuse_reason?: string;
  /** All days and periods to choose from, and those chosen ("_db"). */
  business_day?: {
    weekday?: NameMap;
    weekdayStatus?: NameMap;
    weekday_db?: NameMap;
    weekdayStatus_db?: NameMap;
  };
  /** How large his business is, by code. */
  store_scale?: { scale_db?: NameMap };
  per_consume_amount?: Id;
  daily_sales_amount?: Id;
  daily_purchase_amount?: Id;
  purchase?: { purchase_source?: NameMap; purchase_source_db?: NameMap };
}

const GRADES = ['青铜', '青铜', '白银', '黄金', '铂金', '钻石'];

/** The record with its grade in words. */
export const withGradeName = (record: CompanyDetailRecord): CompanyDetailRecord => ({
  ...record,
  gradeName: isEmpty(record.grade_id) ? undefined : GRADES[Number(record.grade_id)],
});

import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import type { Contact } from '#/shell/sales/contactPopup';
import type { JumpAction } from '#/shell/sales/jumpTo';

/** An entry of the menu or of the bottom bar. */
export interface NavEntry extends JumpAction {
  name?: string;
  /** Names an action of the page; "im_message" opens the merchant's chat. */
  name_en?: string;
  icon?: string;
  /** A short text at its corner. */
  corner_marker?: string;
  /** The chat of the merchant. */
  group_id?: string;
}

/** What the new merchant page consists of for one merchant. */
export interface StoreConfig {
  top_nav_bar?: NavEntry[];
  bottom_nav_bar?: NavEntry[];
  module_conf?: ModuleTab[];
  /** The merchant is about to leave the private pool. */
  brannock_drop_alert?: { title?: string; content?: string };
  class_new_open?: { is_show?: Flag; title?: string };
  income_tab_config?: { is_tab_show?: Flag };
  activity_menu?: { activity_name?: string; activity_type?: Id }[];
  banner_list?: { imgUrl?: string; clickUrl?: string; title?: string }[];
  is_new_info_submit?: Flag;
  display_core_frequency?: Flag;
  /** 0 there is nothing to appeal against, 1 an appeal can be made, 2 one is under way. */
  is_complaint?: Flag;
  visit_tool_org_configs?: VisitSettings;
}

/** A section of the new merchant page. */
interface ModuleTab {
  name?: string;
  /** "demand", "activity", "order" or "service". */
  name_en?: string;
  corner_marker?: string;
}

export interface VisitSettings {
  /** 1: a visit begins with a photo and is ended by itself; else it is one form. */
  visit_new_type?: Flag;
  /** Today's visit: 2 begun, 3 ended. */
  visit_status?: Flag;
  /** 1: photos of the visit are compared with the certified one of the door. */
  compare_visitpic_with_facadepic?: Flag;
  /** 1: a phone call counts as a visit. */
  telephone_visit_is_on?: Flag;
}

/** A merchant as the new page shows him. */
export interface StoreInfoRecord {
  base_info?: {
    company_id?: Id;
    company_name?: string;
    /** Of the salesperson's own merchants. While it is missing nobody can visit. */
    is_private_sea?: Flag | boolean;
    address?: string;
    location?: { lat?: Id; lng?: Id };
    /** The service stewards. */
    driver_infos?: { driverNo?: string; driverName?: string }[];
    drop_protect?: { is_show_tag?: Flag | boolean };
  };
  company_profile?: CompanyProfile;
  merge_contact_list?: Contact[];
  labels?: { name?: string }[];
  risk_desc?: string[];
  member_info?: MemberInfo;
  company_data?: { data?: HeaderFigure[] };
  task_info?: { count?: number };
  /** What is promised after a sale. */
  manage_tag?: ManageTag[];
}

export interface CompanyProfile {
  company_main_type?: { code?: Id; name?: string }[];
  manage_place?: { name?: string; is_choose?: Flag; manage_place_code?: Id }[];
  last_order_time?: string;
  last_login_time?: string;
  /** Through the Spring Festival: 0 not said, 1 open. */
  festival_info?: Flag;
  core_frequency_target?: Id;
  core_frequency_complete?: Id;
}

export interface MemberInfo {
  grade_name?: string;
  growth_value?: Id;
  maximum?: Id;
  bg_image?: string;
  badge_url?: string;
  color?: string;
  question_mark_color?: string;
  /** How the merchant grows. */
  desc?: string;
}

export interface HeaderFigure extends JumpAction {
  /** What it tells, and the figure itself. */
  name?: string;
  format?: string;
  /** 1 rising, 0 or nothing without a comparison, anything else falling. */
  trend?: Flag;
}

export interface ManageTag {
  code?: Id;
  name?: string;
  is_choose?: Flag;
}

/** A category that the merchant may begin to buy. */
export interface NewOpenCategory {
  /** 1 to be opened, 2 being opened, 3 to be kept, 4 can't be opened. */
  status?: Flag;
  class_name?: string;
  class_type?: Id;
  /** Such as "下单 3/10天". */
  open_desc?: string;
}

/** What the merchant needs of one category, and who looks after it. */
export interface CategoryNeedBlock {
  id?: Id;
  name?: string;
  today_order_amount?: string;
  is_owner?: Flag;
  owner_info?: { bd_name?: string };
  /** 1: it is about to fall away from him. */
  is_soon_fall?: Flag;
}

export interface CategorySpreadRecord {
  is_show?: Flag;
  need_data_block_list?: CategoryNeedBlock[];
}

/** Points that the merchant's tasks give today. */
export interface ProfitPoint {
  total_score?: number;
  cur_score?: number;
}

export interface ActivityNum {
  all_running_count?: number;
  assess_count?: number;
}

/** A line of the store dynamics or of the service evaluation, as a piece of HTML. */
export interface DescribedRow {
  field_key?: string;
  field_desc?: string;
}

export interface PeriodFigures {
  desc?: string;
  content?: { field_name?: string; value?: Id }[];
}

/** How well a band of goods was served. */
export interface ServiceBand {
  band_name?: string;
  seven_day?: PeriodFigures;
  thirty_day?: PeriodFigures;
}

interface LabelGroupInfo {
  label_group_code?: Id;
  label_group_name?: string;
  label_group_desc?: string;
  /** 1: several labels can be chosen. */
  is_multi_select?: Flag;
}

export interface LabelGroup {
  label_group_info?: LabelGroupInfo;
  /** The chosen labels in words. */
  mark_label_string?: string;
}

export interface LabelGroupDetail {
  label_group_info?: LabelGroupInfo;
  label_list?: { label_code?: Id; label_name?: string; is_selected?: Flag }[];
}

import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import type { SalesQuestion } from '#/ui/sales/popUpAnswerSheet';
import type { StoreListRecord } from './shared/merchantCard/records';
import type { Menu, PhoneVisitRecord, Place, VisitRecord } from './shared/records';

/** The questionnaire that follows a visit; without questions there is none. */
export interface VisitQuestions {
  questionList?: SalesQuestion[];
  questionTips?: string;
  /** 1: it can be closed without answers. */
  isShowCloseBt?: Flag;
}

/** The photo of a visit beside the certified one of the merchant's door, by their ids. */
export interface DoorPhotos {
  visit_pic?: string;
  facade_pic?: string;
}

/** Today's plan, with what of it has been visited. */
export interface TodayPlan {
  company_list?: StoreListRecord[];
  /** In the order of the visits. */
  visited_company_list?: { company_gis_location?: Place }[];
  today_plan_visit_total?: number;
  tomorrow_plan_visit_total?: number;
}

/** A part of the map, by its corners. */
export interface PlanArea {
  /** How close. */
  level: number;
  show_public: 0 | 1;
  left_top_point: string;
  right_buttom_point: string;
  /** What is chosen in the menus above the map. */
  block_ids: { block_ids?: Record<string, unknown[]>; filter?: object };
}

/** What lies in a part of the map: merchants, or how many there are at each place. */
export interface PlanMap {
  company_list?: StoreListRecord[];
  aggregation_list?: { num?: number; point_lat?: Id; point_long?: Id }[];
  privateSeaNum?: number;
  total?: number;
}

/** The visits of one salesperson in a period. */
export interface SalespersonVisits {
  bd_id?: Id;
  bd_name?: string;
  position_id?: Id;
  role_code?: Id;
  role_name?: string;
  /** Visits on site, and calls. */
  count?: Id;
  call_num?: Id;
  avg_visit_time?: Id;
  unvisit_op_num?: Id;
  unusual_num?: Id;
  today_visit_plan_count?: Id;
  visited_in_plan?: Id;
  tomorrow_visit_plan_count?: Id;
}

/** The visits of all salespeople whom a manager leads. */
export interface TeamVisits {
  saleVisitInfos?: SalespersonVisits[];
  visit_count?: {
    sum_visit_num_rate?: Id;
    sum_avg_visit_time?: Id;
    sum_unvisit_op_num?: Id;
    unvisit_op_num_rate?: Id;
    today_visit_plan_count?: Id;
    visited_in_plan?: Id;
    tomorrow_visit_plan_count?: Id;
  };
  all_num?: Id;
  sale_num?: Id;
  circle?: { name?: string; num?: Id }[];
}

/** A row of the visit overview; on its tabs about key persons, "company" is such a person. */
export interface VisitOverviewRow {
  id?: Id;
  company_id?: Id;
  company_name?: string;
  /** When, in words. */
  c_t?: string;
  visit_reason?: string;
  comment?: string;
  company_images?: string[];
  bd_name?: string;
  /** 0: the call didn't get through. */
  status?: Flag;
}

/** A visit or a call to the person behind a place that is no merchant yet. */
export interface KeyPersonVisit {
  /** When, in words. */
  c_t?: string;
  visit_reason?: string;
  visit_content?: string;
  /** Who was met. */
  contact_name?: string;
  /** Who was called, and 1 when that got through. */
  visit_person_name?: string;
  status?: Flag;
  visit_images?: string[];
}

export interface NamedFigure {
  quota_item_name?: string;
  quota_item_value?: Id;
}

/** How often managers came along to visits. */
export interface AccompanyFigures {
  /** Of the whole organisation. */
  base_data?: NamedFigure[];
  accompany_visit_list?: {
    manager_bd_name?: string;
    role_name?: string;
    manager_position_id?: Id;
    accompany_visit_quota_data?: NamedFigure[];
  }[];
}

/** The choices of a manager who records that he came along. */
export interface AccompanyMenus {
  accompReasonMenu?: Menu;
  proposalMenu?: Menu;
  companyProblemMenu?: Menu;
}

/** What a manager records of a visit that he came along to. */
export interface AccompanyForm {
  /** The keys of what was chosen. */
  reason: string[];
  proposal: string[];
  problem: string[];
  content: string;
  /** Ids of stored photos. */
  imgs: string[];
}

/** The answer to such a record whose position has to be taken again. */
export const WRONG_POSITION = 9001;

export interface SentAccompany extends AccompanyForm {
  visit_id: Id;
  company_id: Id;
  images: string[];
  /** "1": the phone knows where he is. */
  gis_status: string;
  gis: Place;
  gis_address: string;
}

/** A call to a merchant. */
export interface SentPhoneVisit {
  comp_id: Id;
  comp_name: string;
  /** 1: it got through. */
  status: 0 | 1;
  visit_person_name?: string;
  visit_person_phone?: string;
  /** In seconds. */
  duration: number;
  /** Of a call that got through. */
  visit_reason?: string[];
  comment?: string;
}

export interface VisitPage {
  list?: VisitRecord[];
  /** `dates` is the number of visits. */
  count?: { dates?: Id };
}

export interface CallPage {
  list?: PhoneVisitRecord[];
}

/** A day's visits on the map, in their order. */
export interface VisitPosition {
  visit_id?: Id;
  visit_gis_location?: Place;
  company_gis_location?: Place;
}

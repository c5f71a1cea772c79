import type { Id } from '#/platform/navigation';

export interface NamedOption {
  id: Id;
  name: string;
}

export const optionsOf = (list: readonly NamedOption[] = []) =>
  list.map(({ id, name }) => ({ label: name, value: id }));

/** The kind of place that has to be put into words. */
export const OTHER_PLACE = 2;

/** States of a store that say more than their name. */
export enum StoreStatus {
  /** Another merchant is the same store. */
  double = 5,
  /** Put into words. */
  other = 8,
}

export interface MainType {
  code: Id;
  name: string;
  /** 0: the salesperson can't take it away from the merchant. */
  op_del?: Id;
}

export interface Bounds {
  min: Id;
  max: Id;
}

/** Ranges of time that can be chosen. */
export interface TimeRule {
  /** Such as "06:00". */
  begin: string;
  end: string;
  /** The shortest range, in minutes. */
  step: number;
}

/** Figures of a store that are typed, with their names. */
export const numberFields = {
  seat_num: '容客量',
  unit_area: '店铺面积',
  per_trans: '客单价',
  day_turnover: '日均营业额',
  m_veg_amount: '月均购买蔬菜费用',
  m_c_meat_amount: '月均购买冻肉费用',
  m_f_meat_amount: '月均购买鲜肉费用',
} as const;
export type NumberField = keyof typeof numberFields;

/** What the form offers, and within which bounds. */
export interface FormConfig extends Partial<Record<`${NumberField}_rule`, Bounds>> {
  unit_status_options?: NamedOption[];
  take_out_rate_options?: NamedOption[];
  is_chain_options?: NamedOption[];
  cooperation_purpose_options?: NamedOption[];
  place_options?: NamedOption[];
  floor_rule?: Bounds;
  expect_receive_time_rule?: TimeRule;
  night_delivery_time_rule?: TimeRule;
}

/** What this collection of store information asks for; 1 is yes. */
export interface CollectionSettings {
  display_return_time?: Id;
  must_has_company_pic?: Id;
  must_detail_address?: Id;
  must_menu_pic?: Id;
  /** How many photos a menu may have. */
  pic_count?: number;
  /** Whether they may come from the phone's album. */
  allow_album?: boolean;
}

/** A store's information as it was submitted last, and as it is edited. -1 stands for a question without an answer. */
export interface EditedStore extends Partial<Record<NumberField, Id>> {
  submit_id?: Id;
  comp_status?: Id;
  comp_status_remark?: string;
  /** The merchant that this one doubles. */
  repeat_unit_ids?: Id[];
  comp_name?: string;
  company_mainType?: MainType[];
  main_dish?: string;
  place?: Id;
  place_remark?: string;
  facade_pic?: string;
  facade_shot_lng?: Id;
  facade_shot_lat?: Id;
  menu_pics?: string[];
  /** Where it is on the map. */
  poi_address?: string;
  lat?: Id;
  lng?: Id;
  /** Floor and door. */
  address?: string;
  is_chain?: Id;
  take_out_rate?: Id;
  /** Such as "06:00-08:00". */
  expect_period?: string;
  floor?: Id;
  has_lift?: Id;
  agree_doorway?: Id;
  night_delivery?: Id;
  night_delivery_time?: string;
  purchase_channel?: string[];
  purchase_channel_remark?: string;
  cooperation_purpose?: Id;
  /** 0: there are no goods that the merchant refuses. */
  has_unaccept_category?: Id;
  unaccept_category?: Id[];
  /** When the merchant is back: an answer in words, or a day. */
  back_time?: string;
}

/** The same as it is read. */
export interface SubmittedStore {
  comp_name?: string;
  facade_pic?: string;
  has_order?: Id;
  company_mainType?: { name: string }[];
  main_dish?: string;
  poi_address?: string;
  /** Floor and door. */
  address?: string;
  receiver_list?: { name: string }[];
  unaccept_category?: { name: string }[];
  purchase_channel?: string[];
}

/** A kind of business, with the narrower ones that it covers. */
export interface TypeNode {
  code: Id;
  name: string;
  items?: TypeNode[];
}

/** A merchant's request to be certified. */
export interface Certification {
  id?: Id;
  comp_name?: string;
  verify_status?: Id;
}

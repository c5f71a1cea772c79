import type { StoreFigures } from '../storeQuotas/StoreQuotaRow';

type Code = number | string;

interface DeliveryMark {
  text: string;
  color?: string;
}

/** A merchant as the older lists get him: a flat record, of which each service sends a part. */
export interface MerchantListInfo extends StoreFigures {
  comp_id?: Code;
  comp_name?: string;
  /** A key of STORE_STATUS. */
  comp_status?: Code;

  /** When the salesperson loses the merchant, and short words why. */
  will_drop_date?: string;
  drop_with_order?: string;
  drop_with_visit?: string;
  drop_with_brannock?: string;
  /** 1 not done, 2 done. */
  task_status?: Code;

  certify_status?: Code;
  /** 1 for a suspected competitor, and for a dangerous one. */
  is_fast_quaylo?: Code;
  is_fast_quaylo_confirm?: Code;
  /** How regularly the merchant orders: a word, and a key of NES. */
  nes_des?: string;
  nes_status?: Code;
  is_erp?: Code;
  restaurant_tag?: string;
  /** 0 registered by himself, 2 not to be assigned. */
  allow_assign?: Code;
  is_shop_vip?: string;
  is_drop_protect?: Code;
  is_bind_sale_code?: Code;
  grade_id?: Code;
  company_stage_name?: string;
  potential_level_name?: string;
  pay_way_name?: string;
  late_type?: DeliveryMark;
  short_type?: DeliveryMark;
  new_type?: DeliveryMark;
  reborn_type?: DeliveryMark;

  person_name?: string;
  phone?: Code;
  driver_name?: string;
  driver_phone?: Code;
  address?: string;
  location?: Omit<StoreLocation, 'distance'>;
  distance?: Code;
  /** What a search has found, its matches in "<span>". */
  highlight_person_name?: string;
  highlight_address?: string;
  claim_op_bd_name?: string;
}

export interface StoreLocation {
  lat?: Code;
  lon?: Code;
  distance?: Code;
}

export const STORE_STATUS: Record<string, string | undefined> = {
  1: '有效',
  0: '待处理',
  '-1': '无效',
  '-2': '已删除',
  '-3': '停业',
};

/** The icon that shows how regularly a merchant orders; the lowest levels have none. */
export const NES: Record<string, string | undefined> = {
  '-2': '',
  '-1': '',
  0: 'icon/icon_nes-n',
  1: 'icon/icon_nes-e0',
  2: 'icon/icon_nes-s1',
  3: 'icon/icon_nes-s2',
  4: 'icon/icon_nes-s3',
  5: 'icon/icon_nes-s3',
  6: 'icon/icon_nes-s3',
};

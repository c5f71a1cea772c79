import { operation } from '#/shell/sales/operation';
import type { TemplateCard } from '../blocks/home/TemplateCards';

export interface UserLevel {
  level_name?: string;
  /** Until a proposed change is in force. */
  draft_level_name?: string;
}

export interface DistrictUser {
  user_info?: { sales_name?: string; head_img?: string };
  level_info?: UserLevel;
  /** 1 when the user may look at how he can grow. */
  level_open?: number | string;
}

interface Cards {
  card_list?: TemplateCard[];
}

export const districtHomeOperations = {
  getDashboard: operation<Cards>({ path: '/saleManager/Dashboard/index' }),
  /** The figures of a day. */
  getCoreData: operation<Cards>({ path: '/saleManager/Dashboard/indexCoreData' }),
  getUserInfo: operation<DistrictUser>(),
};

import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Point } from '#/shell/sales/position';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import type { MerchantListInfo } from '#/ui/sales/cards/StoreListCard/records';
import type { TaskRow } from '#/ui/sales/filterMenus/TaskTypePicker';
import type { cardTemplate } from './cardTemplate';
import type { EnterpriseRecord } from './EnterpriseRow';
import type { GoodsCategory } from './goods/records';
import type { HomeHeader } from './home/Greeting';
import type { MerchantFilter } from './merchantFilter/MerchantFilter';
import type { FilterMenuRecord } from './merchantFilter/menus';
import type { UserInfo } from './userLevel';

interface MerchantPage {
  companies?: StoreCardData[];
  total?: number;
  /** How many merchants are the salesperson's own. */
  privateSeaNum?: number;
}

/** A merchant, or a place that is none yet, on a map. */
export interface MapCompany extends MerchantListInfo {
  company_id?: number;
  poi_id?: number;
  comp_type?: number;
  company_main_type?: { code?: number | string }[];
}

/** A merchant in a list, as `StoreListCard` shows him. */
export interface MerchantRecord extends MerchantListInfo {
  id?: number;
  position_id?: number;
}

/** What figures can be narrowed down to. */
export interface MenuEntry {
  name: string;
  value: number;
  is_default?: number;
}

export interface DateType {
  date_type_id?: Id;
  date_type_name?: string;
  title?: string;
}

interface Page {
  offset: number;
  limit: number;
}

/** Chosen filters and order, as `MerchantFilter` has them. Tasks only narrow down a salesperson's own merchants. */
interface MerchantQuery extends Partial<MerchantFilter['params']>, Page {
  comp_type: number;
  point: Point;
  sales_id?: Id;
  tpl_type: ReturnType<typeof cardTemplate>;
  task_priority_visit?: never[];
  task_status?: never[];
  task_object_id?: Record<string, never>;
}

interface OldMerchantQuery extends Page {
  comp_type: number;
  /** Chosen options by their groups are among them, too. */
  filter: { corp_id?: Id; certify_status?: number[]; [condition: string]: unknown };
  sort_name?: Id;
  sort_type?: number;
}

interface MapPoint {
  lat?: number;
  lon?: number;
}

/** The part of a map that shows. */
interface MapQuery extends Page {
  comp_type?: string;
  area_id: '';
  sort_name: string;
  sort_type: string;
  /** Where the salesperson is. */
  point: MapPoint;
  center_point: MapPoint;
  mode: string;
  radius: { from: string; to: string };
  box_point: Record<'top_left' | 'top_right' | 'bottom_left' | 'bottom_right', MapPoint>;
}

export const blockOperations = {
  getFilterListNew: operation<FilterMenuRecord, { comp_type: number }>({
    loading: false,
    asSalesperson: true,
  }),
  getCompanyListNew: operation<MerchantPage, MerchantQuery>({ loading: false, asSalesperson: true }),
  /** As older lists show them. */
  getCompanyList: operation<{ companies?: MerchantRecord[]; total?: number }, OldMerchantQuery>({
    loading: false,
    asSalesperson: true,
  }),
  getCorpList: operation<{ list?: EnterpriseRecord[] }, Page & { sales_id?: Id }>({
    loading: false,
    asSalesperson: true,
  }),
  /** The named tasks of a type, to filter merchants by. */
  getTaksMenu: operation<{ rows?: TaskRow[] }, { object_type: Id }>({ asSalesperson: true }),
  getMapCompanyList: operation<{ companies?: MapCompany[] }, MapQuery>({ loading: false }),
  /** What stands above the cards of a home page. */
  getHomePageHeader: operation<HomeHeader, void>({ loading: false }),
  /** The kinds of merchants that figures and histories can be asked for. */
  getCityDate: operation<MenuEntry[], void>(),
  getVipMenun: operation<MenuEntry[], void>({ asSalesperson: true }),
  /** The periods that figures can be asked for. */
  getDateTypeList: operation<DateType[], void>(),
  getUserInfo: operation<UserInfo, void>(),
  /** What goods are recommended by. */
  getRecommondTopMenu: operation<GoodsCategory[], void>({ loading: false }),
  /** Places that are no merchants yet. */
  getPoiList: operation<{ companies?: MapCompany[] }, MapQuery>({ loading: false }),
};

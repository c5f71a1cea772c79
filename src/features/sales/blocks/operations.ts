import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import type { MerchantListInfo } from '#/ui/sales/cards/StoreListCard/records';
import type { TaskRow } from '#/ui/sales/filterMenus/TaskTypePicker';
import type { EnterpriseRecord } from './EnterpriseRow';
import type { GoodsCategory } from './goods/records';
import type { HomeHeader } from './home/Greeting';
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

export const blockOperations = {
  getFilterListNew: operation<FilterMenuRecord>({ loading: false, asSalesperson: true }),
  getCompanyListNew: operation<MerchantPage>({ loading: false, asSalesperson: true }),
  /** As older lists show them. */
  getCompanyList: operation<{ companies?: MerchantRecord[]; total?: number }>({
    loading: false,
    asSalesperson: true,
  }),
  getCorpList: operation<{ list?: EnterpriseRecord[] }>({ loading: false, asSalesperson: true }),
  /** The named tasks of a type, to filter merchants by. */
  getTaksMenu: operation<{ rows?: TaskRow[] }>({ asSalesperson: true }),
  getMapCompanyList: operation<{ companies?: MapCompany[] }>({ loading: false }),
  /** What stands above the cards of a home page. */
  getHomePageHeader: operation<HomeHeader>({ loading: false }),
  /** The kinds of merchants that figures and histories can be asked for. */
  getCityDate: operation<MenuEntry[]>(),
  getVipMenun: operation<MenuEntry[]>({ asSalesperson: true }),
  /** The periods that figures can be asked for. */
  getDateTypeList: operation<DateType[]>(),
  getUserInfo: operation<UserInfo>(),
  /** What goods are recommended by. */
  getRecommondTopMenu: operation<GoodsCategory[]>({ loading: false }),
  /** Places that are no merchants yet. */
  getPoiList: operation<{ companies?: MapCompany[] }>({ loading: false }),
};

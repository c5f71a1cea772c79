import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { PhoneVisitRecord, VisitRecord } from '../../fieldWork/visits/shared/records';
import type { CompanyDetailRecord } from './shared/companyDetail';
import type { CategoryAmount, OrderSummary } from './shared/orderRecords';
import type {
  ActivityNum,
  CategorySpreadRecord,
  DescribedRow,
  LabelGroup,
  LabelGroupDetail,
  NewOpenCategory,
  ProfitPoint,
  ServiceBand,
  StoreConfig,
  StoreInfoRecord,
} from './shared/records';

/** Of what fills a section of a page by and by. */
const section = { loading: false };

/** `op_type` 1 sets the tag, 2 takes it away. */
interface TagChange {
  company_id: Id;
  op_type: number;
}

/** What the merchant pages show and do. */
export const merchantDetailOperations = {
  storeConfig: operation<StoreConfig>({ ...section, asSalesperson: true }),
  storeInfo: operation<StoreInfoRecord>({ asSalesperson: true }),
  getCompanyDetailNew: operation<CompanyDetailRecord>({ asSalesperson: true }),
  getCategorySpread: operation<CategorySpreadRecord>(section),
  getCategoryOpen: operation<NewOpenCategory[]>(section),
  getProfitPoint: operation<ProfitPoint>(section),
  getActivityNum: operation<ActivityNum>(section),
  getCustomerQuotaById: operation<{
    server_list?: DescribedRow[];
    after_sale?: ServiceBand[];
    performance?: ServiceBand[];
  }>({ ...section, asSalesperson: true }),
  getCompanyDynamic: operation<DescribedRow[]>(section),

  getHistoryOrderList: operation<OrderSummary[]>({ ...section, asSalesperson: true }),
  getOrderCategory: operation<CategoryAmount[]>(section),
  /** Whether something can be sent back of an order. */
  afsCheck: operation<boolean>(),

  getRecordList: operation<{ record_list?: VisitRecord[] }>({ ...section, asSalesperson: true }),
  /** His visits by phone. */
  getListByCompanyId: operation<{ record_list?: PhoneVisitRecord[] }>({ ...section, asSalesperson: true }),
  GetVisitToDoorConfig: operation<{
    tool_gray_control?: { is_on?: number | string };
    /** The JSON text of a list of apps that fake positions. */
    tool_org_configs?: { virtual_position_software?: string };
  }>(),

  claimCategory: operation<unknown, { company_id: Id; need_id?: Id }>({ once: true }),
  /** Adds the merchant to the salesperson's own ones, or takes him out of them. */
  addMyStore: operation<unknown, { company_id: Id }>({ once: true }),
  removeMyStore: operation<unknown, { company_id: Id }>({ once: true }),
  /** The merchant's mall, and what to say before it opens. */
  getBdOrder: operation<{ tip?: string; url?: string; crm_mall_order?: number | string }>(),
  editCompany: operation(),
  /** These answer how it went, in words. */
  saveCompanyTag: operation<string, TagChange & { tag_code: Id }>(),
  saveCompanyManagePlace: operation<string, TagChange & { manage_place_code: Id }>(),

  getLabelGroupList: operation<LabelGroup[]>(),
  getLabelGroupByCode: operation<LabelGroupDetail>(),
  bindLabel: operation(),
};

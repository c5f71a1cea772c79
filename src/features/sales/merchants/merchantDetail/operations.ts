import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { PhoneVisitRecord, VisitRecord } from '../../fieldWork/visits/shared/records';
import type { AnalysisPeriod } from './orderAnalysis/records';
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

interface OfMerchant {
  company_id: Id;
}

/** Some operations have another name for the same. */
interface OfComp {
  comp_id: Id;
}

interface RecordQuery extends OfComp {
  offset: number;
  limit: number;
}

/** `op_type` 1 sets the tag, 2 takes it away. */
interface TagChange extends OfMerchant {
  op_type: number;
}

interface OfLabels extends OfMerchant {
  label_group_code: Id;
}

/** What can be changed of a merchant; lists are codes with commas between them. */
export interface CompanyFields {
  business_day?: string;
  business_period?: string;
  /** 0 for none. */
  store_scale?: string | 0;
  per_consume_amount?: Id;
  daily_sales_amount?: Id;
  daily_purchase_amount?: Id;
  purchase_source?: string;
}

/** What the merchant pages show and do. */
export const merchantDetailOperations = {
  storeConfig: operation<StoreConfig, OfMerchant>({ ...section, asSalesperson: true }),
  storeInfo: operation<StoreInfoRecord, OfMerchant>({ asSalesperson: true }),
  getCompanyDetailNew: operation<CompanyDetailRecord, OfComp & { lat?: Id; lon?: Id }>({
    asSalesperson: true,
  }),
  getCategorySpread: operation<CategorySpreadRecord, OfMerchant>(section),
  getCategoryOpen: operation<NewOpenCategory[], OfMerchant>(section),
  getProfitPoint: operation<ProfitPoint, OfMerchant>(section),
  getActivityNum: operation<ActivityNum, OfMerchant>(section),
  getCustomerQuotaById: operation<
    { server_list?: DescribedRow[]; after_sale?: ServiceBand[]; performance?: ServiceBand[] },
    OfMerchant
  >({ ...section, asSalesperson: true }),
  getCompanyDynamic: operation<DescribedRow[], OfMerchant>(section),

  getHistoryOrderList: operation<OrderSummary[], OfMerchant & { offset: number; limit: number }>({
    ...section,
    asSalesperson: true,
  }),
  getOrderCategory: operation<CategoryAmount[], OfMerchant & AnalysisPeriod>(section),
  /** Whether something can be sent back of an order. */
  afsCheck: operation<boolean, { company_id?: Id; order_id?: Id }>(),

  getRecordList: operation<{ record_list?: VisitRecord[] }, RecordQuery>({ ...section, asSalesperson: true }),
  /** His visits by phone. */
  getListByCompanyId: operation<{ record_list?: PhoneVisitRecord[] }, RecordQuery & { is_poi: 0 | 1 }>({
    ...section,
    asSalesperson: true,
  }),
  GetVisitToDoorConfig: operation<
    {
      tool_gray_control?: { is_on?: number | string };
      /** The JSON text of a list of apps that fake positions. */
      tool_org_configs?: { virtual_position_software?: string };
    },
    void
  >(),

  claimCategory: operation<unknown, OfMerchant & { need_id?: Id }>({ once: ['company_id', 'need_id'] }),
  /** Adds the merchant to the salesperson's own ones, or takes him out of them. */
  addMyStore: operation<unknown, OfMerchant>({ once: ['company_id'], undoes: 'removeMyStore' }),
  removeMyStore: operation<unknown, OfMerchant>({ once: ['company_id'], undoes: 'addMyStore' }),
  /** The merchant's mall, and what to say before it opens. */
  getBdOrder: operation<{ tip?: string; url?: string; crm_mall_order?: number | string }, OfMerchant>(),
  editCompany: operation<unknown, OfComp & { operator_id?: Id; operator_name?: string } & CompanyFields>(),
  /** These answer how it went, in words. */
  saveCompanyTag: operation<string, TagChange & { tag_code: Id; tag_key?: string }>(),
  saveCompanyManagePlace: operation<string, TagChange & { manage_place_code: Id }>(),

  getLabelGroupList: operation<LabelGroup[], OfMerchant>(),
  getLabelGroupByCode: operation<LabelGroupDetail, OfLabels>(),
  bindLabel: operation<unknown, OfLabels & { label_codes: Id[] }>(),
};

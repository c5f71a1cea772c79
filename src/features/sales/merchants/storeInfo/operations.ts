import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type {
  Certification,
  CollectionSettings,
  EditedStore,
  FormConfig,
  MainType,
  NamedOption,
  SubmittedStore,
  TypeNode,
} from './records';

interface OfMerchant {
  company_id: Id;
}

/** Some operations have another name for the same. */
interface OfComp {
  comp_id: Id;
}

interface Keyword {
  keyword: string;
}

/** The kinds of business that a merchant can have. */
const typeOperations = {
  getCompanyMainTypeV2: operation<TypeNode[], void>(),
  searchCompanyMainTypeV2: operation<MainType[], Keyword>(),
  getCompanyMallTypes: operation<TypeNode[], OfMerchant>(),
  searchCompanyMallTypes: operation<MainType[], OfMerchant & Keyword>(),
  /** All of them as a tree, or those with a keyword as a list. */
  getKpClueMainTypes: operation<TypeNode[], OfMerchant & Partial<Keyword>>(),
  /** Those that go with a store's name. */
  getRecommendMainType: operation<MainType[], { comp_name: string }>({ loading: false }),
  reportCompanyMainType: operation<
    unknown,
    { company_id: Id; main_types: { category_code: Id; category_name: string; status: number }[] }
  >({ once: ['company_id'] }),
};

/** How merchants prove what they are. */
const certificationOperations = {
  getCertifyHistory: operation<
    { rows?: Certification[]; total_page?: number },
    { verify_status?: Id; page_size: number; current_page: number }
  >({ asSalesperson: true }),
  getCertifyDetail: operation<Certification, OfComp>(),
};

export const storeInfoOperations = {
  getCompanyInfo: operation<SubmittedStore, OfComp>(),
  getSubmitInfo: operation<EditedStore, OfComp>(),
  submitCompanyInfo: operation<
    unknown,
    OfComp &
      Omit<EditedStore, 'company_mainType'> & {
        company_mainType: Id[];
        /** The place of the answer to when the merchant is back. */
        back_time_select: number;
        /** Where the salesperson is. */
        location_lat: Id;
        location_lng: Id;
      }
  >({ once: ['comp_id'] }),
  getFormConfig: operation<FormConfig, void>(),
  getBrannockConfig: operation<CollectionSettings, void>(),
  /** Which fields have to be filled in, by their names. */
  getMustList: operation<Record<string, unknown>, OfComp>(),
  getPurchaseOptionsByCityId: operation<string[], OfComp>(),
  getUnacceptCategory: operation<NamedOption[], OfComp>(),
  getBrannockMenuPicsByCompanyId: operation<string[], OfComp>(),
  ...typeOperations,
  ...certificationOperations,
};

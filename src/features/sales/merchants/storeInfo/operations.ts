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

/** The kinds of business that a merchant can have. */
const typeOperations = {
  getCompanyMainTypeV2: operation<TypeNode[]>(),
  searchCompanyMainTypeV2: operation<MainType[]>(),
  getCompanyMallTypes: operation<TypeNode[]>(),
  searchCompanyMallTypes: operation<MainType[]>(),
  /** All of them as a tree, or those with a keyword as a list. */
  getKpClueMainTypes: operation<TypeNode[]>(),
  /** Those that go with a store's name. */
  getRecommendMainType: operation<MainType[]>({ loading: false }),
  reportCompanyMainType: operation<
    unknown,
    { company_id: Id; main_types: { category_code: Id; category_name: string; status: number }[] }
  >({ once: true }),
};

/** How merchants prove what they are. */
const certificationOperations = {
  getCertifyHistory: operation<{ rows?: Certification[]; total_page?: number }>({ asSalesperson: true }),
  getCertifyDetail: operation<Certification>(),
};

export const storeInfoOperations = {
  getCompanyInfo: operation<SubmittedStore>(),
  getSubmitInfo: operation<EditedStore>(),
  submitCompanyInfo: operation({ once: true }),
  getFormConfig: operation<FormConfig>(),
  getBrannockConfig: operation<CollectionSettings>(),
  /** Which fields have to be filled in, by their names. */
  getMustList: operation<Record<string, unknown>>(),
  getPurchaseOptionsByCityId: operation<string[]>(),
  getUnacceptCategory: operation<NamedOption[]>(),
  getBrannockMenuPicsByCompanyId: operation<string[]>(),
  ...typeOperations,
  ...certificationOperations,
};

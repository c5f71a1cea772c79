import { makeAutoObservable } from 'mobx';
import type { PhoneVisitRecord, VisitRecord } from '#/features/sales/fieldWork/visits/shared/records';
import { imageURL } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { type Flag, isYes } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { currentPosition, roughPosition } from '#/shell/sales/position';
import { sessionInfo } from '#/shell/sales/session';
import { type CompanyFields, merchantDetailOperations } from '../operations';
import type { AnalysisPeriod } from '../orderAnalysis/records';
import { type CompanyDetailRecord, withGradeName } from './companyDetail';
import { categoryShare, type OrderSummary } from './orderRecords';
import type { StoreConfig, StoreInfoRecord } from './records';

const calls = callsOf(merchantDetailOperations);

async function loaded<Value>(answer: Answer<Value>) {
  await answer.reload();
  return answer.hasFailed ? undefined : answer.value;
}

/** Whether a page has asked for it. */
const isInUse = ({
  isKnown,
  isLoading,
  hasFailed,
}: Pick<Answer<unknown>, 'isKnown' | 'isLoading' | 'hasFailed'>) => isKnown || isLoading || hasFailed;

/**
 * What the app knows of one merchant, in answers that whoever shows them asks for. The methods that load them never
 * reject: after a refusal, which the salesperson has seen, they give nothing. Only what changes something at the service
 * rejects.
 */
export class MerchantStore {
  /** The merchant as the old page knows him. */
  readonly detail = new Answer(async () => {
    const { lat, lon } = await roughPosition();
    return withGradeName(await calls.getCompanyDetailNew({ ...this.compId, lat, lon }));
  });
  /** The merchant as the new page knows him, and what that page consists of. */
  readonly record = new Answer(() => calls.storeInfo(this.id));
  readonly sections = new Answer(() => calls.storeConfig(this.id));
  /** Where the salesperson is. */
  readonly userLocation = new Answer(() => currentPosition());
  readonly categorySpread = new Answer(() => calls.getCategorySpread(this.id));
  readonly categoryNewOpen = new Answer(() => calls.getCategoryOpen(this.id));
  readonly profitPoint = new Answer(() => calls.getProfitPoint(this.id));
  readonly activityNum = new Answer(() => calls.getActivityNum(this.id));
  readonly dynamic = new Answer(() => calls.getCompanyDynamic(this.id));
  /** How well he is served. */
  readonly quota = new Answer(() => calls.getCustomerQuotaById(this.id));
  /** The record behind the pages about tags, which works without a position. */
  readonly tags = new Answer(async () => withGradeName(await calls.getCompanyDetailNew(this.compId)));
  readonly labels = new Answer(() => calls.getLabelGroupList(this.id));
  /** What he bought by category. */
  readonly orderCategory = new Answer(async (period: AnalysisPeriod) =>
    (await calls.getOrderCategory({ ...this.id, ...period })).map(categoryShare),
  );
  readonly orderList = new PagedList<OrderSummary>({
    idOf: ({ order_id }) => order_id,
    load: ({ offset, pageSize }) => calls.getHistoryOrderList({ ...this.id, offset, limit: pageSize }),
  });
  readonly visitList = new PagedList<VisitRecord>({
    load: async ({ offset, pageSize }) => {
      const { record_list = [] } = await calls.getRecordList({ ...this.compId, offset, limit: pageSize });
      return record_list.map(record => ({
        ...record,
        comp_images: record.comp_images?.slice(0, 1).map(image => imageURL(image)),
      }));
    },
  });
  /** Visits by phone. */
  readonly telVisitList = new PagedList<PhoneVisitRecord>({
    load: async ({ offset, pageSize }) => {
      const query = { ...this.compId, offset, limit: pageSize };
      return (await calls.getListByCompanyId({ ...query, is_poi: 0 })).record_list;
    },
  });

  constructor(readonly companyId: string) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  private get id() {
    return { company_id: this.companyId };
  }
  private get compId() {
    return { comp_id: this.companyId };
  }
  get config(): StoreConfig {
    return this.sections.value ?? {};
  }
  get storeInfo(): StoreInfoRecord {
    return this.record.value ?? {};
  }
  /** Whichever page has loaded him: at least his id, name and type. */
  get info(): CompanyDetailRecord {
    const { company_name, is_private_sea } = this.storeInfo.base_info ?? {};
    return {
      ...this.detail.value,
      ...(company_name !== undefined && { comp_name: company_name }),
      ...(is_private_sea !== undefined && { comp_type: Number(is_private_sea) ? 1 : 3 }),
      comp_id: this.companyId,
    };
  }
  get distanceInfo(): { lat?: Id; lon?: Id; address?: string; distance?: Id } {
    if (this.detail.value) {
      const { lat, lng: lon, distance, address } = this.detail.value;
      return { lat, lon, distance, address };
    }
    const { location, address } = this.storeInfo.base_info ?? {};
    return { lat: location?.lat, lon: location?.lng, address };
  }
  /** What tells his name and whose he is. */
  get about() {
    return isInUse(this.record) ? this.record : this.detail;
  }
  get name() {
    return this.info.comp_name ?? '';
  }
  /** Whether he is one of the salesperson's own merchants. */
  get isPrivate() {
    return Number(this.info.comp_type) === 1;
  }
  /** Whether he is nobody's. Neither is known before he is loaded. */
  get isPublic() {
    return Number(this.info.comp_type) === 3;
  }
  /** The numbers of his service stewards. */
  get stewards() {
    const { driver_infos } = this.storeInfo.base_info ?? {};
    return driver_infos?.map(({ driverNo }) => driverNo) ?? this.info.driver_info?.bind_driver_num ?? [];
  }
  /** His chat. */
  get groupId() {
    const entry = this.config.bottom_nav_bar?.find(({ name_en }) => name_en === 'im_message');
    return entry?.group_id ?? this.info.groupId;
  }
  /** Through the Spring Festival. */
  get isOpenAtFestival() {
    const { company_profile } = this.storeInfo;
    return company_profile
      ? Number(company_profile.festival_info) === 1
      : Boolean(this.info.tag_bar?.list?.some(({ name_en }) => name_en === 'service_features'));
  }
  /** How he is visited. */
  get visitSettings() {
    const { tool_org_configs, visit_status } = this.info;
    return { ...tool_org_configs, visit_status, ...this.config.visit_tool_org_configs };
  }
  /** A visit begins with a photo and is ended by itself; else it is one form. */
  get isVisitedInSteps() {
    return isYes(this.visitSettings.visit_new_type);
  }
  get activityTabs() {
    const { activity_menu = [] } = this.config;
    return activity_menu.map(({ activity_name = '', activity_type }) => ({
      label: activity_name,
      value: activity_type,
    }));
  }

  /** Loads anew what the open pages know of the merchant, and what else is needed of him. */
  async fetchInfo(needed?: MerchantStore['detail']) {
    if (isInUse(this.sections)) this.fetchSections();
    const records = [this.detail, this.record].filter(answer => answer === needed || isInUse(answer));
    await Promise.all(records.map(answer => answer.reload()));
  }

  /** Loads what the new page consists of, then anew what its header shows already. The rest is asked for as it shows. */
  async fetchSections() {
    if (!(await this.fetchConfig())) return;
    const { categorySpread, categoryNewOpen, profitPoint, activityNum } = this;
    for (const part of [categorySpread, categoryNewOpen, profitPoint, activityNum])
      if (isInUse(part)) part.refresh();
  }

  /** For pages that only need to know whom they are about. */
  async fetchInfoOnce() {
    if (!this.name) await this.fetchInfo(this.detail);
  }

  fetchConfig() {
    return loaded(this.sections);
  }

  /** Today's visit: 2 begun, 3 ended. */
  setVisitStatus(visit_status: Flag) {
    const { detail, sections, config } = this;
    if (detail.value) detail.replace({ ...detail.value, visit_status });
    if (sections.isKnown) {
      const visit_tool_org_configs = { ...config.visit_tool_org_configs, visit_status };
      sections.replace({ ...config, visit_tool_org_configs });
    }
  }

  /** He was proposed as a community: the form for that isn't offered again. */
  endAssociation() {
    const { detail } = this;
    if (detail.value) detail.replace({ ...detail.value, is_show_hl: 0 });
  }

  /** Whether something of an order can be sent back. */
  afsCheck({ order_id, company_id }: OrderSummary) {
    return calls.afsCheck({ order_id, company_id });
  }

  async addMyStore() {
    await calls.addMyStore(this.id);
    await this.fetchInfo();
  }

  async removeMyStore() {
    await calls.removeMyStore(this.id);
    await this.fetchInfo();
  }

  /** The codes of how large his business is: one, or none. */
  get storeScale() {
    return Object.keys(this.info.store_scale?.scale_db ?? {});
  }

  async submitStoreScale(codes: readonly string[] = []) {
    await this.editCompany({ store_scale: codes.join(',') || 0 });
    await this.fetchInfo();
  }

  /** Saves fields of the merchant, such as his opening days. */
  editCompany(fields: CompanyFields) {
    const { sales_id: operator_id, sales_name: operator_name } = sessionInfo.app;
    return calls.editCompany({ ...this.compId, operator_id, operator_name, ...fields });
  }
}

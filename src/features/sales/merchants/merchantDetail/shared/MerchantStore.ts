import { makeAutoObservable } from 'mobx';
import type { PhoneVisitRecord, VisitRecord } from '#/features/sales/fieldWork/visits/shared/records';
import { imageURL } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { currentPosition, roughPosition } from '#/shell/sales/position';
import { sessionInfo } from '#/shell/sales/session';
import { merchantDetailOperations } from '../operations';
import { type CompanyDetailRecord, withGradeName } from './companyDetail';
import { categoryShare, type OrderSummary } from './orderRecords';
import type { Flag, StoreConfig, StoreInfoRecord } from './records';

const calls = callsOf(merchantDetailOperations);

async function loaded<Value>(answer: Answer<Value>) {
  await answer.reload();
  return answer.hasFailed ? undefined : answer.value;
}

/**
 * What the app knows of one merchant, in answers that whoever shows them asks for. The methods that load them never
 * reject: after a refusal, which the salesperson has seen, they give nothing. Only what changes something at the service
 * rejects.
 */
export class MerchantStore {
  /** Which of the two merchant pages was opened last; `fetchInfo` loads what that one shows. */
  detailVersion: '' | 'old' | 'new' = '';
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
  /** What he bought by category: `date_key` is the last day as "YYYYMMDD", `date_type` 1 a day, 2 a week, 3 a month. */
  readonly orderCategory = new Answer(async (period: { date_key: string; date_type: number }) =>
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
      const query = { ...this.compId, offset, limit: pageSize, is_poi: 0 };
      return (await calls.getListByCompanyId(query)).record_list;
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
  /** With the new page it holds at least his id, name and type. */
  get info(): CompanyDetailRecord {
    const { base_info } = this.storeInfo;
    const isNew = this.detailVersion === 'new' && base_info;
    return {
      ...this.detail.value,
      ...(isNew && {
        comp_name: base_info.company_name,
        comp_type: Number(base_info.is_private_sea) ? 1 : 3,
      }),
      comp_id: this.companyId,
    };
  }
  get distanceInfo(): { lat?: Id; lon?: Id; address?: string; distance?: Id } {
    if (this.detailVersion !== 'new') {
      const { lat, lng: lon, distance, address } = this.info;
      return { lat, lon, distance, address };
    }
    const { location, address } = this.storeInfo.base_info ?? {};
    return { lat: location?.lat, lon: location?.lng, address };
  }
  /** What tells his name and whose he is. */
  get about() {
    return this.detailVersion === 'new' ? this.record : this.detail;
  }
  get name() {
    return this.info.comp_name ?? '';
  }
  /** Whether he is one of the salesperson's own merchants. */
  get isPrivate() {
    return this.info.comp_type === 1;
  }
  /** Whether he is nobody's. Neither is known before he is loaded. */
  get isPublic() {
    return Number(this.info.comp_type) === 3;
  }
  /** Whether it is known whose he is: else nobody can visit him. */
  get isVisitable() {
    if (this.detailVersion === 'new') return this.storeInfo.base_info?.is_private_sea !== undefined;
    return this.isPrivate || this.isPublic;
  }
  /** The numbers of his service stewards. */
  get stewards() {
    const { info, storeInfo } = this;
    return this.detailVersion === 'new'
      ? (storeInfo.base_info?.driver_infos ?? []).map(({ driverNo }) => driverNo)
      : (info.driver_info?.bind_driver_num ?? []);
  }
  /** His chat. */
  get groupId() {
    const entry = this.config.bottom_nav_bar?.find(({ name_en }) => name_en === 'im_message');
    return this.detailVersion === 'new' ? entry?.group_id : this.info.groupId;
  }
  /** Through the Spring Festival. */
  get isOpenAtFestival() {
    const { info, storeInfo } = this;
    return this.detailVersion === 'new'
      ? Number(storeInfo.company_profile?.festival_info) === 1
      : Boolean(info.tag_bar?.list?.some(({ name_en }) => name_en === 'service_features'));
  }
  /** How he is visited. */
  get visitSettings() {
    const { config, info } = this;
    const { visit_status } = info;
    return this.detailVersion === 'new'
      ? (config.visit_tool_org_configs ?? {})
      : { ...info.tool_org_configs, visit_status };
  }
  get activityTabs() {
    const { activity_menu = [] } = this.config;
    return activity_menu.map(({ activity_name = '', activity_type }) => ({
      label: activity_name,
      value: activity_type,
    }));
  }

  setDetailVersion(version: 'old' | 'new') {
    this.detailVersion = version;
  }

  /** Loads the merchant anew, as the page that shows him needs it. */
  async fetchInfo(): Promise<CompanyDetailRecord | StoreInfoRecord | undefined> {
    if (this.detailVersion !== 'new') return loaded(this.detail);
    this.fetchSections();
    return loaded(this.record);
  }

  /** Loads what the new page consists of, then what its header shows. */
  async fetchSections() {
    const config = await this.fetchConfig();
    if (!config) return undefined;
    this.categorySpread.reload();
    if (Number(config.class_new_open?.is_show) === 1) this.categoryNewOpen.reload();
    if (Number(config.income_tab_config?.is_tab_show) === 1) {
      this.profitPoint.reload();
      this.activityNum.reload();
    }
    return config;
  }

  /** For pages that only need to know whom they are about. */
  async fetchInfoOnce() {
    if (!this.name) await this.fetchInfo();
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

  /** Saves fields of the merchant, such as his opening days. */
  editCompany(fields: object) {
    const { sales_id: operator_id, sales_name: operator_name } = sessionInfo.app;
    return calls.editCompany({ ...this.compId, operator_id, operator_name, ...fields });
  }
}

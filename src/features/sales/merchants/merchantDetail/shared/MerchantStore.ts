import { makeAutoObservable, runInAction } from 'mobx';
import type { PhoneVisitRecord, VisitRecord } from '#/features/sales/fieldWork/visits/shared/records';
import { imageURL } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { currentPosition, roughPosition } from '#/shell/sales/position';
import { sessionInfo } from '#/shell/sales/session';
import { merchantDetailOperations } from '../operations';
import { type CompanyDetailRecord, withGradeName } from './companyDetail';
import { categoryShare, type OrderSummary } from './orderRecords';
import type { Flag, StoreConfig, StoreInfoRecord } from './records';

const calls = callsOf(merchantDetailOperations);

/**
 * What the app knows of one merchant. Parts that stand for themselves are answers, which whoever shows them asks for. The
 * others are loaded by methods that never reject: after a refusal, which the salesperson has seen, the part stays as it was
 * and the promise settles without a value. Only what changes something at the service rejects.
 */
export class MerchantStore {
  /** Which of the two merchant pages was opened last; `fetchInfo` loads what that one shows. */
  detailVersion: '' | 'old' | 'new' = '';
  /** The merchant as the old page knows him. With the new page it holds at least his id, name and type. */
  info: CompanyDetailRecord;
  config: StoreConfig = {};
  storeInfo: StoreInfoRecord = {};
  distanceInfo: { lat?: Id; lon?: Id; address?: string; distance?: Id } = {};
  /** Where the salesperson is. */
  userLocation: { latitude?: Id; longitude?: Id } = {};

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

  /** The newest question for each part: what an older one answers is out of date. */
  private readonly asked = new Map<string, unknown>();

  constructor(readonly companyId: string) {
    this.info = { comp_id: companyId };
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  private get id() {
    return { company_id: this.companyId };
  }
  private get compId() {
    return { comp_id: this.companyId };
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

  private async load<Answer>(part: string, answer: Promise<Answer>, take: (answer: Answer) => void) {
    this.asked.set(part, answer);
    try {
      const given = await answer;
      if (this.asked.get(part) === answer) runInAction(() => take(given));
      return given;
    } catch (failure) {
      reportFault(failure);
      return undefined;
    }
  }

  setDetailVersion(version: 'old' | 'new') {
    this.detailVersion = version;
  }

  /** Loads the merchant anew, as the page that shows him needs it. */
  async fetchInfo(): Promise<CompanyDetailRecord | StoreInfoRecord | undefined> {
    if (this.detailVersion !== 'new') return this.fetchCompanyDetail();
    this.fetchSections();
    return this.fetchStoreInfo();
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
    return this.load('config', calls.storeConfig(this.id), config => {
      this.config = config;
    });
  }

  fetchStoreInfo() {
    return this.load('storeInfo', calls.storeInfo(this.id), storeInfo => {
      const { company_name, is_private_sea, location, address } = storeInfo.base_info ?? {};
      const isPrivate = Boolean(Number(is_private_sea));
      this.storeInfo = storeInfo;
      this.distanceInfo = { lat: location?.lat, lon: location?.lng, address };
      this.info = { ...this.info, comp_name: company_name, comp_type: isPrivate ? 1 : 3 };
    });
  }

  private fetchCompanyDetail() {
    const ask = async () => {
      const { lat, lon } = await roughPosition();
      return withGradeName(await calls.getCompanyDetailNew({ ...this.compId, lat, lon }));
    };
    return this.load('info', ask(), info => {
      const { lat, lng: lon, distance, address } = info;
      this.info = { ...info, comp_id: this.companyId };
      this.distanceInfo = { lat, lon, distance, address };
    });
  }

  getLocation() {
    return this.load('userLocation', currentPosition(), ({ lat, lon }) => {
      this.userLocation = { latitude: lat, longitude: lon };
    });
  }

  /** Changes a field of the record at once, before the service tells it again. */
  onPurchaseChange<Key extends keyof CompanyDetailRecord>(key: Key, value: CompanyDetailRecord[Key]) {
    this.info = { ...this.info, [key]: value };
  }

  /** Today's visit: 2 begun, 3 ended. */
  setVisitStatus(visit_status: Flag) {
    this.onPurchaseChange('visit_status', visit_status);
    this.config = {
      ...this.config,
      visit_tool_org_configs: { ...this.config.visit_tool_org_configs, visit_status },
    };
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

  /** Saves fields of the merchant, such as his opening days, and has him loaded anew. */
  async editCompany(fields: object) {
    const { sales_id: operator_id, sales_name: operator_name } = sessionInfo.app;
    await calls.editCompany({ ...this.compId, operator_id, operator_name, ...fields });
    this.fetchInfo();
  }
}

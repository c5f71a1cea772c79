import { makeAutoObservable, runInAction } from 'mobx';
import { isEmpty, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { storeInfoOperations } from '../operations';
import {
  type CollectionSettings,
  type EditedStore,
  type FormConfig,
  type NamedOption,
  type NumberField,
  numberFields,
} from '../records';
import { figureFault, loadFormRules } from '../shared/formRules';

const calls = callsOf(storeInfoOperations);

type Field = keyof EditedStore;

const always: Field[] = [
  'comp_status',
  'comp_name',
  'company_mainType',
  'seat_num',
  'unit_area',
  'per_trans',
  'day_turnover',
  'is_chain',
  'main_dish',
  'place',
];
/** Of merchants who have ordered. */
const withOrders: Field[] = [
  'expect_period',
  'floor',
  'take_out_rate',
  'has_lift',
  'agree_doorway',
  'night_delivery',
  'purchase_channel',
  'cooperation_purpose',
  'unaccept_category',
];
const bySetting: Partial<Record<Field, keyof CollectionSettings>> = {
  facade_pic: 'must_has_company_pic',
  poi_address: 'must_detail_address',
  address: 'must_detail_address',
  menu_pics: 'must_menu_pic',
  back_time: 'display_return_time',
};
const asked = [...always, ...withOrders, ...Object.keys(bySetting), 'night_delivery_time'];

/** Only of stores in such a state their information is wanted. */
const statesOfInterest = [1, 2, 8];

/** They hold -1 until they are answered. */
const yesNo: Field[] = ['is_chain', 'has_lift', 'agree_doorway', 'night_delivery'];

/** The answers to when a merchant is back. Anything else that is stored is the day itself. */
export const RETURN_KNOWN = '已确定';
export const returnAnswers = ['未离开', RETURN_KNOWN, '未确定'];

/** A store's information while a salesperson corrects it. */
export class StoreInfoForm {
  record: EditedStore = {};
  /** The fields that he has changed here. */
  changed: ReadonlySet<string> = new Set();
  /** He has said that the day of return is known, but not yet which. */
  isReturnDayMissing = false;
  config: FormConfig = {};
  settings: CollectionSettings = {};
  purchaseChannels: string[] = [];
  categories: NamedOption[] = [];
  /** The service's word on what is required counts before the app's own rules. */
  private must: Record<string, unknown> = {};

  constructor(
    readonly companyId: Id,
    private readonly hasOrder: boolean,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  /** Nothing can be edited before all of it is here: what is missing would be submitted as empty. */
  async load() {
    const company = { comp_id: this.companyId };
    const [record, menu_pics, rules, must, purchaseChannels, categories] = await Promise.all([
      calls.getSubmitInfo(company),
      calls.getBrannockMenuPicsByCompanyId(company),
      loadFormRules(),
      calls.getMustList(company),
      calls.getPurchaseOptionsByCityId(company),
      calls.getUnacceptCategory(company),
    ]);
    runInAction(() => {
      this.record = { night_delivery: -1, agree_doorway: -1, has_lift: -1, ...record, menu_pics };
      Object.assign(this, { ...rules, must, purchaseChannels, categories });
    });
  }

  change(fields: Partial<EditedStore>) {
    this.record = { ...this.record, ...fields };
    this.changed = new Set([...this.changed, ...Object.keys(fields)]);
  }

  /** Takes over one of the answers, or the day of return. */
  changeReturn(back_time: string) {
    this.isReturnDayMissing = back_time === RETURN_KNOWN;
    this.change({ back_time: this.isReturnDayMissing ? '' : back_time });
  }

  get returnAnswer() {
    const { back_time } = this.record;
    if (isEmpty(back_time)) return this.isReturnDayMissing ? RETURN_KNOWN : undefined;
    return returnAnswers.find(answer => answer === back_time) ?? RETURN_KNOWN;
  }

  /** Some questions follow from another answer or from the settings. */
  isAsked(field: Field) {
    if (field === 'night_delivery_time') return isYes(this.record.night_delivery);
    return field !== 'back_time' || isYes(this.settings.display_return_time) || this.isRequired(field);
  }

  isRequired(field: Field): boolean {
    if (field in this.must) return this.must[field] === true;
    if (field === 'night_delivery_time') return this.isAsked(field) && this.isRequired('night_delivery');
    const setting = bySetting[field];
    if (setting) return isYes(this.settings[setting]);
    return always.includes(field) || (this.hasOrder && withOrders.includes(field));
  }

  private isFilled(field: Field) {
    const { [field]: value, has_unaccept_category, unaccept_category = [] } = this.record;
    if (yesNo.includes(field) && Number(value) === -1) return false;
    // The merchant refuses no goods.
    if (field === 'unaccept_category' && same(has_unaccept_category, 0))
      return unaccept_category.every(category => !Number(category));
    return !isEmpty(value);
  }

  /** Whether the store is in a state in which all of this is wanted. */
  private get isOfInterest() {
    const { comp_status } = this.record;
    return isEmpty(comp_status) || statesOfInterest.includes(Number(comp_status));
  }

  get isComplete() {
    if (!this.isOfInterest) return true;
    const fields = [...new Set([...asked, ...Object.keys(this.must)])] as Field[];
    return fields.every(field => !this.isRequired(field) || this.isFilled(field));
  }

  /** What is wrong with the first figure that can't be right, in words. */
  get fault() {
    const { record, config } = this;
    if (!this.isOfInterest || isEmpty(record.seat_num) || !this.isRequired('seat_num')) return undefined;
    for (const [field, name] of Object.entries(numberFields) as [NumberField, string][]) {
      const value = record[field];
      if (isEmpty(value)) continue;
      const fault = figureFault(name, value, config[`${field}_rule`]);
      if (fault) return fault;
    }
    return undefined;
  }

  /** Sends everything, with where the salesperson is. */
  submit(place: { lat: Id; lon: Id }) {
    const { company_mainType = [], menu_pics = [] } = this.record;
    return calls.submitCompanyInfo({
      comp_id: this.companyId,
      ...this.record,
      company_mainType: [...new Set(company_mainType.map(({ code }) => code))],
      menu_pics,
      back_time_select: returnAnswers.indexOf(this.returnAnswer ?? ''),
      location_lat: place.lat,
      location_lng: place.lon,
    });
  }
}

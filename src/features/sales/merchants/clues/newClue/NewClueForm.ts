import { makeAutoObservable, runInAction } from 'mobx';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { type FormRules, figureFault, loadFormRules } from '../../storeInfo/shared/formRules';
import { clueOperations } from '../operations';
import type { NewClue } from '../shared/records';

const { checkPoiSim, addPoi } = callsOf(clueOperations);

const required = ['name', 'company_mainType', 'main_dish', 'place', 'address', 'address_detail'] as const;

/** A place that may become a merchant, while a salesperson puts down what he knows of it. */
export class NewClueForm {
  record: NewClue = {};
  private rules: FormRules = { config: {}, settings: {} };

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  async load() {
    const rules = await loadFormRules();
    runInAction(() => {
      this.rules = rules;
    });
  }

  change(fields: NewClue) {
    this.record = { ...this.record, ...fields };
  }

  get places() {
    return (this.rules.config.place_options ?? []).map(({ id, name }) => ({ label: name, value: id }));
  }

  get placeName() {
    const { place, place_remark } = this.record;
    return place_remark || this.places.find(({ value }) => value === place)?.label;
  }

  get needsPhoto() {
    return isYes(this.rules.settings.must_has_company_pic);
  }

  get isComplete() {
    const { record } = this;
    if (this.needsPhoto && isEmpty(record.facade_pic)) return false;
    return Number(record.seat_num) > 0 && required.every(field => !isEmpty(record[field]));
  }

  /** What can't be right, in words. */
  get fault() {
    const { seat_num, phone = '' } = this.record;
    const isPhone = phone === '' || /^\d{11}$/.test(phone);
    return (
      figureFault('容客量', seat_num, this.rules.config.seat_num_rule) ??
      (isPhone ? undefined : '手机号格式不正确')
    );
  }

  /** Tells that a place like this one is known already, in the service's words. */
  async findDouble() {
    const { name, address, poi_latitude: latitude, poi_longitude: longitude } = this.record;
    const place = { name, latitude, longitude, address };
    if (Object.values(place).some(isEmpty)) return undefined;
    const { tips, list = [] } = await checkPoiSim({ list: [place] });
    return isYes(list[0]?.repeat) ? tips : undefined;
  }

  /** Sends everything, with where the salesperson is. */
  submit({ lat, lon }: { lat: Id; lon: Id }) {
    const { company_mainType = [], ...record } = this.record;
    return addPoi({
      ...record,
      latitude: record.poi_latitude,
      longitude: record.poi_longitude,
      company_mainType: company_mainType.map(({ value }) => value),
      location_latitude: lat,
      location_longitude: lon,
    });
  }
}

import type { ChoiceOption } from '#/features/sales/blocks/choice/ChoiceCard';
import type { Position } from '#/shell/sales/position';
import type { RouteName } from '#/shell/sales/routeNames';
import type { ChosenMerchant } from '../../merchantSearch/shared/chooseMerchant';
import {
  type EditedStore,
  type Id,
  type NamedOption,
  numberFields,
  OTHER_PLACE,
  StoreStatus,
  type TimeRule,
} from '../records';
import type { StoreInfoForm } from './StoreInfoForm';
import { timeRanges } from './timeRanges';

interface PickerOption {
  label: string;
  value: Id;
  children?: PickerOption[];
}

/** How a field is filled in. */
type Control =
  | { kind: 'typed'; isNumber?: boolean }
  | { kind: 'yesNo' | 'return' }
  | { kind: 'picked'; options: (form: StoreInfoForm) => PickerOption[] }
  /** On a page of its own, which hands over what was chosen. */
  | {
      kind: 'page';
      route: RouteName;
      text: (record: EditedStore, form: StoreInfoForm) => string | undefined;
      params: (form: StoreInfoForm) => object;
    };

export type Row = Control & { field: keyof EditedStore; title: string };

export const optionsOf = (list: readonly NamedOption[] = []) =>
  list.map(({ id, name }) => ({ label: name, value: id }));

const nameOf = (list: readonly NamedOption[] | undefined, chosen: unknown) =>
  list?.find(({ id }) => String(id) === String(chosen))?.name;

const picked = (list: 'is_chain_options' | 'take_out_rate_options' | 'cooperation_purpose_options') =>
  ({ kind: 'picked', options: ({ config }) => optionsOf(config[list]) }) satisfies Control;

const timesOf = (rule: TimeRule | undefined) => (rule ? timeRanges(rule) : []);

function floors({ config: { floor_rule } }: StoreInfoForm) {
  if (!floor_rule) return [];
  const lowest = Number(floor_rule.min);
  const levels = Array.from({ length: Number(floor_rule.max) - lowest + 1 }, (_, index) => lowest + index);
  // The one above the cellar is the first.
  return levels.filter(level => level !== 0).map(value => ({ label: `${value}层`, value }));
}

const typedNumber = (field: keyof typeof numberFields): Row => ({
  kind: 'typed',
  isNumber: true,
  field,
  title: numberFields[field],
});

/** Goods that the merchant refuses: none. */
const NO_GOODS = '-1';

const store: Row[] = [
  {
    field: 'comp_status',
    title: '营业状态',
    kind: 'page',
    route: 'ViewBrannockStoreStatus',
    text: ({ comp_status, comp_status_remark }, { config }) =>
      Number(comp_status) === StoreStatus.other && comp_status_remark
        ? comp_status_remark
        : nameOf(config.unit_status_options, comp_status),
    params: form => ({
      companyId: form.companyId,
      list: optionsOf(form.config.unit_status_options),
      callback({ value }: ChoiceOption<Id>, double: ChosenMerchant | undefined, text: string) {
        form.change({
          comp_status: value,
          repeat_unit_ids: double?.company_id ? [double.company_id] : [],
          comp_status_remark: text,
        });
      },
    }),
  },
  {
    field: 'comp_name',
    title: '商户名称',
    kind: 'page',
    route: 'ViewStoreName',
    text: ({ comp_name }) => comp_name,
    params: form => ({ callback: (comp_name: string) => form.change({ comp_name }) }),
  },
  {
    field: 'company_mainType',
    title: '商户类型',
    kind: 'page',
    route: 'SearchStoreType',
    text: ({ company_mainType = [] }) => company_mainType.map(({ name }) => name).join('，'),
    params: form => ({
      companyId: form.companyId,
      from: 'edit',
      companyName: form.record.comp_name,
      selectList: '[]',
      callback: (types: ChoiceOption<Id>[]) =>
        form.change({ company_mainType: types.map(({ label, value }) => ({ name: label, code: value })) }),
    }),
  },
  {
    field: 'main_dish',
    title: '主营菜品',
    kind: 'page',
    route: 'ViewStoreMainCate',
    text: ({ main_dish }) => main_dish,
    params: form => ({ callback: (main_dish: string) => form.change({ main_dish }) }),
  },
  {
    field: 'place',
    title: '经营场景',
    kind: 'page',
    route: 'ViewStorePlaceSelection',
    text: ({ place, place_remark }, { config }) =>
      (Number(place) === OTHER_PLACE && place_remark) || nameOf(config.place_options, place),
    params: form => ({
      list: optionsOf(form.config.place_options),
      callback: ({ id, mark }: { id: Id; mark: string }) => form.change({ place: id, place_remark: mark }),
    }),
  },
  {
    field: 'facade_pic',
    title: '门脸照片',
    kind: 'page',
    route: 'ViewUploadStoreImage',
    text: ({ facade_pic }) => (facade_pic ? '已上传' : undefined),
    params: form => ({
      url: form.record.facade_pic,
      callback: (facade_pic: string, { lat, lon }: Position) =>
        form.change({ facade_pic, facade_shot_lat: lat, facade_shot_lng: lon }),
    }),
  },
  {
    field: 'menu_pics',
    title: '菜单照片',
    kind: 'page',
    route: 'ViewUploadMenuPhoto',
    text: ({ menu_pics = [] }) => (menu_pics.length > 0 ? `共 ${menu_pics.length} 张照片` : undefined),
    params: ({ record, settings, change }) => ({
      urls: record.menu_pics,
      maxCount: settings.pic_count,
      showPhotoLibrary: settings.allow_album,
      callBack: (menu_pics: string[]) => change({ menu_pics }),
    }),
  },
];

const address: Row[] = [
  {
    field: 'poi_address',
    title: '商户地址',
    kind: 'page',
    route: 'ViewChoseMerchantAddress',
    text: ({ poi_address }) => poi_address,
    params: form => ({
      callBack: (place: { address: string; latitude: Id; longitude: Id }) =>
        form.change({ poi_address: place.address, lat: place.latitude, lng: place.longitude }),
    }),
  },
  { field: 'address', title: '详细地址', kind: 'typed' },
];

const business: Row[] = [
  ...(Object.keys(numberFields) as (keyof typeof numberFields)[]).map(typedNumber),
  { field: 'is_chain', title: '是否连锁', ...picked('is_chain_options') },
  { field: 'take_out_rate', title: '外卖占比', ...picked('take_out_rate_options') },
];

const delivery: Row[] = [
  {
    field: 'expect_period',
    title: '期望收货时间',
    kind: 'picked',
    options: ({ config }) => timesOf(config.expect_receive_time_rule),
  },
  { field: 'floor', title: '所在楼层', kind: 'picked', options: floors },
  { field: 'has_lift', title: '是否有电梯', kind: 'yesNo' },
  { field: 'agree_doorway', title: '是否同意放在门口', kind: 'yesNo' },
  { field: 'night_delivery', title: '是否接受夜间配送', kind: 'yesNo' },
  {
    field: 'night_delivery_time',
    title: '夜间配送时间',
    kind: 'picked',
    options: ({ config }) => timesOf(config.night_delivery_time_rule),
  },
];

const purchase: Row[] = [
  {
    field: 'purchase_channel',
    title: '采购来源',
    kind: 'page',
    route: 'ViewMultipleSelection',
    text: ({ purchase_channel = [] }) => purchase_channel.join('，'),
    params: form => ({
      companyId: form.companyId,
      title: '采购来源',
      list: form.purchaseChannels.map((label, index) => ({
        label,
        value: label === '其他' ? 'other' : index,
      })),
      callback: (chosen: ChoiceOption<Id>[], text: string) =>
        form.change({
          purchase_channel: chosen.map(({ label }) => label),
          purchase_channel_remark: text,
        }),
    }),
  },
  { field: 'cooperation_purpose', title: '合作意向', ...picked('cooperation_purpose_options') },
  {
    field: 'unaccept_category',
    title: '不认可品类',
    kind: 'page',
    route: 'ViewStoreConfirmGoods',
    text: ({ has_unaccept_category, unaccept_category = [] }, { categories }) =>
      String(has_unaccept_category) === '0'
        ? '暂无商品'
        : unaccept_category.flatMap(id => nameOf(categories, id) ?? []).join('，'),
    params: form => ({
      title: '商户不认可品类',
      list: [...optionsOf(form.categories), { label: '暂无商品', value: NO_GOODS, radio: true }],
      callback(chosen: ChoiceOption<Id>[]) {
        const refusesNone = chosen.some(({ value }) => value === NO_GOODS);
        form.change({
          unaccept_category: refusesNone ? [] : chosen.map(({ value }) => value),
          has_unaccept_category: refusesNone ? 0 : 1,
        });
      },
    }),
  },
];

export const sections: { title: string; rows: Row[] }[] = [
  { title: '门店信息', rows: store },
  { title: '门店地址', rows: address },
  { title: '经营情况', rows: business },
  { title: '收货信息', rows: delivery },
  { title: '采购信息', rows: purchase },
  { title: '返回时间', rows: [{ field: 'back_time', title: '商户何时返回', kind: 'return' }] },
];

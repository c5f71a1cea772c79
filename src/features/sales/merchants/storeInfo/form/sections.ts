/*
 * Describes the form for a store's information as data: titled groups of rows, each naming the
 * record's field that it fills and how that is done. Rows hold no state; their functions get the
 * form or its record when called, so options and texts follow whatever the form has loaded by
 * then. Rows of kind `page` open another page through `askPage` and turn its answer into a partial
 * record, the shape that the form's `change` merges. An `ask` that gives undefined means that
 * nothing is to be changed.
 */
import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { PageMoves } from '#/shell/sales/withGoPage';
import {
  type EditedStore,
  type NamedOption,
  numberFields,
  OTHER_PLACE,
  optionsOf,
  StoreStatus,
  type TimeRule,
} from '../records';
import type { StoreInfoForm } from './StoreInfoForm';
import { timeRanges } from './timeRanges';

/**
 * Options can nest: a time range has its beginnings on the first level and the ends that go with
 * each as `children`.
 */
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
  /** On a page of its own: `ask` opens it and gives what it changes, if anything. */
  | {
      kind: 'page';
      /**
       * Undefined stands for a field that has nothing to show yet.
       */
      text: (record: EditedStore, form: StoreInfoForm) => string | undefined;
      ask: (askPage: PageMoves['askPage'], form: StoreInfoForm) => Promise<Partial<EditedStore> | undefined>;
    };

export type Row = Control & { field: keyof EditedStore; title: string };

/**
 * Gives undefined both when the list hasn't been loaded and when no option has the chosen id.
 */
const nameOf = (list: readonly NamedOption[] | undefined, chosen: unknown) =>
  list?.find(({ id }) => same(id, chosen))?.name;

/**
 * Takes the name of a list rather than the list, since the rows are built once, before any
 * configuration is there.
 */
const picked = (list: 'is_chain_options' | 'take_out_rate_options' | 'cooperation_purpose_options') =>
  ({ kind: 'picked', options: ({ config }) => optionsOf(config[list]) }) satisfies Control;

const timesOf = (rule: TimeRule | undefined) => (rule ? timeRanges(rule) : []);

/**
 * Counts from the lowest to the highest floor and leaves out 0: a rule from -2 to 3 gives -2, -1,
 * 1, 2, 3.
 */
function floors({ config: { floor_rule } }: StoreInfoForm) {
  if (!floor_rule) return [];
  const lowest = Number(floor_rule.min);
  // Both ends belong to the range, hence the 1 that is added.
  const levels = Array.from({ length: Number(floor_rule.max) - lowest + 1 }, (_, index) => lowest + index);
  // The one above the cellar is the first.
  return levels.filter(level => level !== 0).map(value => ({ label: `${value}层`, value }));
}

/**
 * The title comes from `numberFields`, the same names that the form's `fault` uses, so a message
 * names the figure as its row does.
 */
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
    // The remark is shown in place of the status name only for the status `other`, and only if
    // there is one.
    text: ({ comp_status, comp_status_remark }, { config }) =>
      Number(comp_status) === StoreStatus.other && comp_status_remark
        ? comp_status_remark
        : nameOf(config.unit_status_options, comp_status),
    async ask(askPage, { companyId, config }) {
      const list = optionsOf(config.unit_status_options);
      const answer = await askPage('ViewBrannockStoreStatus', { companyId, list });
      if (!answer) return undefined;
      const { status, double, text } = answer;
      // Written with every answer, even when empty: `change` merges fields, so a double named with
      // an earlier status would otherwise stay in the record.
      const repeat_unit_ids = double?.company_id ? [double.company_id] : [];
      return { comp_status: status, repeat_unit_ids, comp_status_remark: text };
    },
  },
  {
    field: 'comp_name',
    title: '商户名称',
    kind: 'page',
    text: ({ comp_name }) => comp_name,
    async ask(askPage) {
      const comp_name = await askPage('ViewStoreName');
      // Only undefined counts as no answer; an empty name is passed on as a change.
      return comp_name === undefined ? undefined : { comp_name };
    },
  },
  {
    field: 'company_mainType',
    title: '商户类型',
    kind: 'page',
    text: ({ company_mainType = [] }) => company_mainType.map(({ name }) => name).join('，'),
    async ask(askPage, { companyId, record }) {
      // `from: 'edit'` picks the mode with at most three kinds that hands its choice back. The
      // page begins with an empty selection, so its answer replaces the record's kinds instead of
      // adding to them.
      const params = { companyId, from: 'edit', companyName: record.comp_name, selectList: '[]' };
      const types = await askPage('SearchStoreType', params);
      // Back to the record's own names; `submit` later sends just the codes.
      return types && { company_mainType: types.map(({ label, value }) => ({ name: label, code: value })) };
    },
  },
  {
    field: 'main_dish',
    title: '主营菜品',
    kind: 'page',
    text: ({ main_dish }) => main_dish,
    async ask(askPage) {
      const main_dish = await askPage('ViewStoreMainCate');
      return main_dish === undefined ? undefined : { main_dish };
    },
  },
  {
    field: 'place',
    title: '经营场景',
    kind: 'page',
    text: ({ place, place_remark }, { config }) =>
      (Number(place) === OTHER_PLACE && place_remark) || nameOf(config.place_options, place),
    async ask(askPage, { config }) {
      const place = await askPage('ViewStorePlaceSelection', { list: optionsOf(config.place_options) });
      // The remark is set along with the place, so one written for an earlier place doesn't
      // outlive it.
      return place && { place: place.id, place_remark: place.mark };
    },
  },
  {
    field: 'facade_pic',
    title: '门脸照片',
    kind: 'page',
    text: ({ facade_pic }) => (facade_pic ? '已上传' : undefined),
    async ask(askPage, { record }) {
      const door = await askPage('ViewUploadStoreImage', { url: record.facade_pic });
      if (!door) return undefined;
      const { photo, spot } = door;
      // The photo and the spot where it was taken change together, so that the coordinates belong
      // to the picture stored.
      return { facade_pic: photo, facade_shot_lat: spot.lat, facade_shot_lng: spot.lon };
    },
  },
  {
    field: 'menu_pics',
    title: '菜单照片',
    kind: 'page',
    text: ({ menu_pics = [] }) => (menu_pics.length > 0 ? `共 ${menu_pics.length} 张照片` : undefined),
    async ask(askPage, { companyId, record, settings }) {
      // The answer takes the place of the whole list, which is why the present pictures are handed
      // over.
      const menu_pics = await askPage('ViewUploadMenuPhoto', {
        companyId,
        urls: record.menu_pics,
        maxCount: settings.pic_count,
        showPhotoLibrary: settings.allow_album,
      });
      // An empty list is truthy and passes as a change, so removing the last picture counts.
      return menu_pics && { menu_pics };
    },
  },
];

const address: Row[] = [
  {
    field: 'poi_address',
    title: '商户地址',
    kind: 'page',
    text: ({ poi_address }) => poi_address,
    async ask(askPage) {
      const place = await askPage('ViewChoseMerchantAddress');
      // These coordinates are the store's. Those of the salesperson are added on submitting, as
      // `location_lat` and `location_lng`.
      return place && { poi_address: place.address, lat: place.latitude, lng: place.longitude };
    },
  },
  { field: 'address', title: '详细地址', kind: 'typed' },
];

/**
 * The figures come in the order in which `numberFields` declares them.
 */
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
    // The row is listed in any case; the form's `isAsked` ties it to a yes for night delivery.
    options: ({ config }) => timesOf(config.night_delivery_time_rule),
  },
];

const purchase: Row[] = [
  {
    field: 'purchase_channel',
    title: '采购来源',
    kind: 'page',
    text: ({ purchase_channel = [] }) => purchase_channel.join('，'),
    async ask(askPage, { companyId, purchaseChannels }) {
      // The values serve only the page of choices. What is stored are the labels, so an index
      // needn't mean the same the next time.
      const list = purchaseChannels.map((label, index) => ({
        label,
        value: label === '其他' ? 'other' : index,
      }));
      const answer = await askPage('ViewMultipleSelection', { companyId, title: '采购来源', list });
      return (
        answer && {
          purchase_channel: answer.chosen.map(({ label }) => label),
          purchase_channel_remark: answer.text,
        }
      );
    },
  },
  { field: 'cooperation_purpose', title: '合作意向', ...picked('cooperation_purpose_options') },
  {
    field: 'unaccept_category',
    title: '不认可品类',
    kind: 'page',
    // A refusal of nothing is told by the flag, since an empty list alone could also mean
    // unanswered. Ids without a known category are left out of the text.
    text: ({ has_unaccept_category, unaccept_category = [] }, { categories }) =>
      same(has_unaccept_category, 0)
        ? '暂无商品'
        : unaccept_category.flatMap(id => nameOf(categories, id) ?? []).join('，'),
    async ask(askPage, { categories }) {
      const list = [...optionsOf(categories), { label: '暂无商品', value: NO_GOODS, radio: true }];
      const chosen = await askPage('ViewStoreConfirmGoods', { title: '商户不认可品类', list });
      if (!chosen) return undefined;
      // The answer "none" wins over whatever was chosen with it: 3 and -1 together give an empty
      // list and the flag 0. The form's `isFilled` then accepts the empty list as an answer.
      const refusesNone = chosen.some(({ value }) => value === NO_GOODS);
      return {
        unaccept_category: refusesNone ? [] : chosen.map(({ value }) => value),
        has_unaccept_category: refusesNone ? 0 : 1,
      };
    },
  },
];

/**
 * The day of return has a kind of its own because its field holds either a fixed answer or a day;
 * the form's `returnAnswer` and `changeReturn` tell them apart.
 */
export const sections: { title: string; rows: Row[] }[] = [
  { title: '门店信息', rows: store },
  { title: '门店地址', rows: address },
  { title: '经营情况', rows: business },
  { title: '收货信息', rows: delivery },
  { title: '采购信息', rows: purchase },
  { title: '返回时间', rows: [{ field: 'back_time', title: '商户何时返回', kind: 'return' }] },
];

/*
 * Serves the forms that show and edit a merchant's store, along with their options, certification
 * lists and tree of store types. A submitted form is kept in a map by company id, while place,
 * types and hasMenu are written to the shared company itself. Reading goes through storeOf, which
 * takes the submitted form or else a default one, and adds the place. The tree and its flat list
 * of leaves are built once, when the module loads, and serve the searches as well as the check of
 * submitted codes.
 */
import { storeInfoOperations } from '#/features/sales/merchants/storeInfo/operations';
import type { EditedStore, FormConfig, TypeNode } from '#/features/sales/merchants/storeInfo/records';
import type { SampleCompany } from '#dev/samples/companies';
import { isOwn } from '#dev/samples/performance';
import { type Handlers, pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';
import { mainTypesOf, placeOf, places } from './merchantDetail/descriptions';
import { companyOf } from './merchantDetail/shared';

/**
 * The position gives the id, from 1 unless first says otherwise: is_chain starts at 0, so 否 is 0
 * and 是 is 1. Putting a name in the middle shifts the ids after it.
 */
const named = (names: string[], first = 1) => names.map((name, index) => ({ id: index + first, name }));

const formConfig: FormConfig = {
  unit_status_options: [
    { id: 1, name: '正常营业' },
    { id: 2, name: '装修中' },
    { id: 3, name: '已倒闭' },
    { id: 4, name: '找不到门店' },
    { id: 5, name: '重复商户' },
    { id: 8, name: '其他' },
  ],
  take_out_rate_options: named(['无外卖', '30%以下', '30%-60%', '60%以上']),
  is_chain_options: named(['否', '是'], 0),
  cooperation_purpose_options: named(['省钱', '省时间', '品类齐全']),
  place_options: places,
  floor_rule: { min: -2, max: 12 },
  expect_receive_time_rule: { begin: '05:00', end: '11:00', step: 60 },
  night_delivery_time_rule: { begin: '22:00', end: '05:00', step: 60 },
  seat_num_rule: { min: 1, max: 500 },
  unit_area_rule: { min: 5, max: 5000 },
  per_trans_rule: { min: 1, max: 2000 },
};

/**
 * 酒水 gets the id 5, which the default store in storeOf refers to as unaccept_category, so the
 * order matters.
 */
const categories = named(['蔬菜', '冻品', '鲜肉', '米面粮油', '酒水']);
const channels = ['农贸市场', '批发市场', '超市', '其他'];

/**
 * The codes below come from the order of these entries, so new ones belong at the end of their
 * group.
 */
const kinds: Record<string, Record<string, string[]>> = {
  中餐: { 川湘菜: ['川菜', '湘菜', '江湖菜'], 面食: ['面馆', '饺子', '包子'], 北方菜: ['东北菜', '鲁菜'] },
  火锅烧烤: { 火锅: ['四川火锅', '涮羊肉', '鱼火锅'], 烧烤: ['烧烤', '烤鱼'] },
  饮品小吃: { 饮品: ['奶茶', '咖啡'], 小吃: ['早餐', '炸鸡', '卤味'] },
};
/**
 * Codes are built from positions. 北方菜 is the third group of the first kind and gets 1 * 10 + 2 =
 * 12; its first type, 东北菜, gets 1 * 1000 + 2 * 10 + 0 = 1020. A group can hold ten types before
 * its codes run into those of the next.
 */
const tree: TypeNode[] = Object.entries(kinds).map(([name, groups], first) => ({
  code: first + 1,
  name,
  items: Object.entries(groups).map(([group, types], second) => ({
    code: (first + 1) * 10 + second,
    name: group,
    items: types.map((type, third) => ({ code: (first + 1) * 1000 + second * 10 + third, name: type })),
  })),
}));
/**
 * Only the leaves, such as 川菜, can be searched and chosen; kinds and groups are left out.
 */
const types = tree.flatMap(({ items = [] }) => items.flatMap(({ items: leaves = [] }) => leaves));
const search = ({ keyword }: RequestBody) => types.filter(({ name }) => name.includes(keyword));

const certificationOf = ({ id, name, isCertified }: SampleCompany) => ({
  id,
  comp_name: name,
  verify_status: isCertified ? 1 : 0,
});

export default ({ companies }: SampleRun): Handlers => {
  const find = (body: RequestBody) => companyOf(companies, body);
  // Holds the latest form of each company. A later submission replaces the earlier one as a whole.
  const submitted = new Map<number, EditedStore>();

  // A submitted form takes the place of all the defaults; fields that it lacks aren't filled in
  // from them. placeOf is spread last, so its fields win over those of the form.
  const storeOf = (company: SampleCompany): EditedStore => ({
    ...(submitted.get(company.id) ?? {
      submit_id: company.id * 10,
      comp_status: company.status ?? 1,
      comp_name: company.name,
      company_mainType: mainTypesOf(company),
      poi_address: company.address,
      lat: company.lat,
      lng: company.lon,
      address: '1层105',
      seat_num: 40,
      unit_area: 120,
      per_trans: 45,
      is_chain: 0,
      take_out_rate: 2,
      expect_period: '06:00-08:00',
      floor: 1,
      has_lift: 0,
      agree_doorway: 1,
      night_delivery: 0,
      cooperation_purpose: 1,
      purchase_channel: ['农贸市场'],
      has_unaccept_category: 1,
      unaccept_category: [5],
      back_time: '未离开',
    }),
    ...placeOf(company),
  });

  return salesAnswersTo(storeInfoOperations, {
    getCompanyInfo(body) {
      const store = storeOf(find(body));
      // The store holds ids of unaccepted categories, while this answer needs the categories
      // themselves: [5] becomes the entry of 酒水. getSubmitInfo returns the ids as they are.
      return {
        ...store,
        has_order: find(body).isClue ? 0 : 1,
        receiver_list: [{ name: find(body).person }],
        unaccept_category: categories.filter(({ id }) => store.unaccept_category?.includes(id)),
      };
    },
    getSubmitInfo: body => storeOf(find(body)),
    submitCompanyInfo(body) {
      const company = find(body);
      const codes: unknown[] = body.company_mainType;
      // The store's present types are added because they may not be in the tree, and a form that
      // merely keeps them must not lose them. This has to be read before submitted.set below
      // replaces the form.
      const known = [...types, ...(storeOf(company).company_mainType ?? [])];
      // Codes that nobody knows are dropped: flatMap makes nothing of an empty array. The
      // comparison is strict, so a code sent as a string would be dropped too.
      const company_mainType = codes.flatMap(code => known.find(type => type.code === code) ?? []);
      company.hasMenu = Boolean(body.menu_pics?.length);
      // Spreading the old changes keeps the types that reportCompanyMainType may have stored
      // there.
      company.changes = { ...company.changes, place: Number(body.place), place_remark: body.place_remark };
      // The form is stored with whole types in place of their codes, as storeOf hands them out
      // again in that shape.
      submitted.set(company.id, { ...body, company_mainType });
      return {};
    },
    getFormConfig: () => formConfig,
    getBrannockConfig: () => ({
      display_return_time: 1,
      must_has_company_pic: 0,
      must_detail_address: 1,
      must_menu_pic: 0,
      pic_count: 6,
      allow_album: true,
    }),
    getMustList: () => ({ purchase_channel: true, main_dish: true }),
    getPurchaseOptionsByCityId: () => channels,
    getUnacceptCategory: () => categories,
    // Empty until a form with pictures has been submitted.
    getBrannockMenuPicsByCompanyId: body => submitted.get(find(body).id)?.menu_pics ?? [],

    getCertifyHistory({ verify_status, page_size, current_page, ...body }, person) {
      const requests = companies.filter(isOwn(sellersFor(body, person))).map(certificationOf);
      // 0 is a real status, 'not certified', so only undefined means both; a test for truth would
      // ignore that filter.
      const found = requests.filter(
        request => verify_status === undefined || request.verify_status === verify_status,
      );
      // 21 requests with a page_size of 10 give 3 pages, the last with one row.
      return {
        rows: pageOf(found, { pageNum: current_page, pageSize: page_size }),
        total_page: Math.ceil(found.length / page_size),
      };
    },
    getCertifyDetail: body => certificationOf(find(body)),

    getCompanyMainTypeV2: () => tree,
    searchCompanyMainTypeV2: search,
    getCompanyMallTypes: () => tree,
    searchCompanyMallTypes: search,
    // Without a keyword the answer is the nested tree, with one a flat list of leaves.
    getKpClueMainTypes: body => (body.keyword ? search(body) : tree),
    // Here the shop's name must contain the type, the other way round from search: 老王面馆 gets 面馆.
    // An empty name gets no suggestion.
    getRecommendMainType: ({ comp_name = '' }) => types.filter(({ name }) => comp_name.includes(name)),
    reportCompanyMainType(body) {
      const company = find(body);
      // Keyed by code, so reporting a type that the merchant already has renames it instead of
      // adding it twice.
      const known = new Map(mainTypesOf(company).map(type => [type.code, type]));
      for (const { category_code: code, category_name: name, status } of body.main_types) {
        // Status 0 adds the type and any other removes it. Codes are made numbers for both, so
        // that '1020' meets the key 1020; removing an unknown one does nothing.
        if (Number(status) === 0) known.set(Number(code), { code: Number(code), name });
        else known.delete(Number(code));
      }
      // The complete list is stored, not the difference, and the other changes, such as the place,
      // are kept.
      company.changes = { ...company.changes, types: [...known.values()] };
      return {};
    },
  });
};

const merchant = { companyId: 800100 };
/**
 * The selection screens take label and value, whereas the form's options have id and name.
 */
const placeList = places.map(({ id, name }) => ({ label: name, value: id }));
const statuses = formConfig.unit_status_options?.map(({ id, name }) => ({ label: name, value: id }));
export const sampleParams = {
  ViewUploadMenuPhoto: merchant,
  ViewMenuPicsList: { urls: ['list_800100', 'list_800101', 'list_800102'] },
  ViewNewStoreInfo: merchant,
  ViewStoreInfo: merchant,
  ViewEditStoreInfo: { ...merchant, has_order: 1 },
  ViewMultipleSelection: {
    ...merchant,
    title: '采购来源',
    list: channels.map(label => ({ label, value: label === '其他' ? 'other' : label })),
  },
  ViewStorePlaceSelection: { list: placeList },
  ViewBrannockStoreStatus: { ...merchant, list: statuses },
  SearchStoreType: { ...merchant, selectList: '[]' },
  ViewPlaceOfBusiness: {
    ...merchant,
    manage_place: [
      { code: 1, name: '商场', is_choose: 1 },
      { code: 2, name: '学校周边' },
    ],
  },
  ViewAfterPromise: merchant,
  ViewStoreBusTimeEdit: merchant,
  ManagementInfoEdit: merchant,
  PurchaseSourceEdit: { ...merchant, offered: { 1: '农贸市场', 3: '批发市场' }, chosen: { 1: '农贸市场' } },
  ViewCTEditAddress: merchant,
};

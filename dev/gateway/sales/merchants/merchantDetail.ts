import { merchantDetailOperations } from '#/features/sales/merchants/merchantDetail/operations';
import type { SampleCompany } from '#dev/samples/companies';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { phoneVisitRecord, slice, visitRecord } from '../fieldWork/visits/records';
import { config } from './merchantDetail/config';
import { companyDetail, storeInfo } from './merchantDetail/descriptions';
import { labelGroups } from './merchantDetail/labels';
import { needsOf, newCategories } from './merchantDetail/needs';
import { categoryAmounts, orderSummaries } from './merchantDetail/orders';
import { companyOf, isOwn, isProtected } from './merchantDetail/shared';

/** Their roles. */
const MANAGERS = [100, 101];

const bandFigures = (days: string, value: number) => ({
  desc: `近${days}天`,
  content: [
    { field_name: '售后件数', value: `<span>${value}</span>` },
    { field_name: '处理时长', value: `${value + 1}小时` },
  ],
});

export default ({ companies, visits }: SampleRun): Handlers => {
  /** The categories that have been claimed, as `merchant:category`, with the name of whoever did. */
  const claims = new Map<string, string>();
  const labels = labelGroups();
  const find = (body: RequestBody) => companyOf(companies, body);
  const change = (body: RequestBody, fields: SampleCompany['changes']) => {
    find(body).changes = { ...find(body).changes, ...fields };
  };
  const visitsTo = (body: RequestBody, isByPhone: boolean) => {
    const { id } = find(body);
    return visits.list(({ company, byPhone }) => company.id === id && byPhone === isByPhone);
  };
  /** One merchant in ten is visited in two steps, which begin with a photo. */
  const visitSettings = (body: RequestBody, { sales_id }: SampleSalesperson) => ({
    visit_new_type: find(body).id % 10 === 2 ? 1 : 0,
    visit_status: visits.statusOf(find(body), sales_id),
    compare_visitpic_with_facadepic: 1,
    telephone_visit_is_on: 1,
  });

  return salesAnswersTo(merchantDetailOperations, {
    storeConfig: (body, person) => ({
      ...config(find(body), isOwn(find(body), body, person), MANAGERS.includes(Number(body.roleCode))),
      visit_tool_org_configs: visitSettings(body, person),
    }),
    storeInfo: (body, person) => storeInfo(find(body), isOwn(find(body), body, person)),
    getCompanyDetailNew(body, person) {
      const { visit_status, ...tool_org_configs } = visitSettings(body, person);
      const detail = companyDetail(find(body), isOwn(find(body), body, person), body);
      return { ...detail, tool_org_configs, visit_status };
    },
    getCategorySpread(body, person) {
      const company = find(body);
      return {
        is_show: 1,
        need_data_block_list: needsOf(company).map(need => {
          const bd_name = claims.get(`${company.id}:${need.id}`);
          if (!bd_name) return need;
          return { ...need, is_owner: bd_name === person.sales_name ? 1 : 0, owner_info: { bd_name } };
        }),
      };
    },
    claimCategory(body, person) {
      const key = `${find(body).id}:${body.need_id}`;
      if (claims.has(key)) throw new Refusal('该品类已被捡取');
      claims.set(key, person.sales_name);
    },
    getCategoryOpen: () => newCategories,
    getProfitPoint: body => ({ total_score: 20 + (find(body).id % 10), cur_score: 8 }),
    getActivityNum: () => ({ all_running_count: 6, assess_count: 2 }),
    getCustomerQuotaById: body => ({
      server_list: [
        { field_key: 'after_sale', field_desc: `近7天售后<span>${find(body).id % 5}</span>件` },
        { field_key: 'performance', field_desc: '近7天准时送达率<span>98%</span>' },
      ],
      after_sale: [
        { band_name: '蔬菜', seven_day: bandFigures('7', 1), thirty_day: bandFigures('30', 4) },
        { band_name: '冻品', seven_day: { desc: '近7天', content: [] }, thirty_day: bandFigures('30', 2) },
      ],
      performance: [{ band_name: '全部', seven_day: bandFigures('7', 0), thirty_day: bandFigures('30', 3) }],
    }),
    getCompanyDynamic: () => [
      { field_key: 'un_confirm', field_desc: '有<span>1</span>个订单待确认' },
      { field_key: 'after_sale', field_desc: '有<span>2</span>个售后处理中' },
      { field_key: 'key_company', field_desc: '重点商户，请每周拜访' },
    ],

    getHistoryOrderList: body => orderSummaries(find(body)).slice(body.offset, body.offset + body.limit),
    getOrderCategory: body => categoryAmounts(find(body), body),
    afsCheck: () => true,

    getRecordList: body => ({ record_list: slice(visitsTo(body, false), body).map(visitRecord) }),
    getListByCompanyId: body => ({ record_list: slice(visitsTo(body, true), body).map(phoneVisitRecord) }),
    GetVisitToDoorConfig: () => ({
      tool_gray_control: { is_on: 1 },
      tool_org_configs: {
        virtual_position_software: '[{"packageName":"com.sample.fakeposition","appName":"位置模拟器"}]',
      },
    }),

    addMyStore(body, person) {
      const company = find(body);
      if (isProtected(company)) throw new Refusal('掉落保护商户无法直接认领');
      company.ownerId = person.sales_id;
      company.positionId = Number(person.positions[0].position_id);
    },
    removeMyStore(body) {
      const company = find(body);
      company.ownerId = undefined;
      company.positionId = undefined;
    },
    getBdOrder: () => ({ tip: '', url: 'https://mall.example.com/merchant', crm_mall_order: 1 }),
    editCompany(body) {
      const { comp_id: _, operator_id: __, operator_name: ___, ...fields } = body;
      change(body, fields);
    },
    saveCompanyTag(body) {
      const isSet = Number(body.op_type) === 1;
      if (Number(body.tag_code) === 111) find(body).isOpenAtFestival = isSet;
      else change(body, { promise: isSet ? Number(body.tag_code) : 0 });
      return '操作成功';
    },
    saveCompanyManagePlace(body) {
      change(body, { place: Number(body.op_type) === 1 ? Number(body.manage_place_code) : 0 });
      return '操作成功';
    },

    getLabelGroupList: body => labels.groupsOf(find(body).id),
    getLabelGroupByCode: body => labels.groupOf(find(body).id, body.label_group_code),
    bindLabel: body => labels.bind(find(body).id, body.label_group_code, body.label_codes),
  });
};

const sampleMerchant = { companyId: 800100 };
export const sampleParams = {
  ViewNewStoreDetail: sampleMerchant,
  StoreDetail: sampleMerchant,
  ViewServiceEvaluation: sampleMerchant,
  ViewServiceEvaluationTabs: sampleMerchant,
  ViewStoreTags: sampleMerchant,
  ViewStoreTagList: sampleMerchant,
  ViewStoreTagEdit: { ...sampleMerchant, labelGroupCode: 1 },
  ViewNewCategory: { ...sampleMerchant, class_type: 4, class_name: '水产冻品' },
};

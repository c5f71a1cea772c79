import { incomeOperations } from '#/features/sales/earnings/income/operations';
import { taskOperations } from '#/features/sales/fieldWork/tasks/operations';
import { merchantDetailOperations } from '#/features/sales/merchants/merchantDetail/operations';
import { isCore, type SampleCompany } from '#dev/samples/companies';
import { ordersOf } from '#dev/samples/orders';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { phoneVisitRecord, slice, visitRecord } from '../fieldWork/visits/records';
import { isOver } from '../trade/afterSales/cases';
import { afterSaleRows } from '../trade/orders/afterSales';
import { complaintRefusal, orderOf } from '../trade/orders/details';
import { config } from './merchantDetail/config';
import { companyDetail, storeInfo } from './merchantDetail/descriptions';
import { labelGroups } from './merchantDetail/labels';
import { needs, needsOf, newCategoriesOf } from './merchantDetail/needs';
import { categoryAmounts, orderStates, orderSummaries, stateOf } from './merchantDetail/orders';
import { serviceQuality } from './merchantDetail/service';
import { companyOf, isOwn, isProtected } from './merchantDetail/shared';

/** Their roles. */
const MANAGERS = [100, 101];
/** A task that is to be done. */
const IN_PROGRESS = 2;

export default (run: SampleRun): Handlers => {
  const { companies, visits, tasks, ask } = run;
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
    async storeInfo(body, person) {
      const company = find(body);
      const own = isOwn(company, body, person);
      const request = { company_id: company.id, task_status: IN_PROGRESS };
      const open = await ask(taskOperations, 'getTaskList', request, person);
      const counts = { tasks: own ? open.length : 0, afterSales: afterSaleRows(run, company).length };
      return storeInfo(company, own, counts);
    },
    getCompanyDetailNew(body, person) {
      const { visit_status, ...tool_org_configs } = visitSettings(body, person);
      const detail = companyDetail(find(body), isOwn(find(body), body, person), body);
      return { ...detail, tool_org_configs, visit_status };
    },
    getCategorySpread: (body, person) => ({
      is_show: 1,
      need_data_block_list: needsOf(find(body), person.sales_name),
    }),
    claimCategory(body, person) {
      const company = find(body);
      const need = needsOf(company).find(({ id }) => id === Number(body.need_id));
      if (!need || need.owner_info?.bd_name) throw new Refusal('该品类已被捡取');
      company.needOwners = { ...company.needOwners, [Number(need.id)]: person.sales_name };
    },
    getCategoryOpen: body => newCategoriesOf(find(body)),
    async getProfitPoint(body, person) {
      const { score_quotas = [] } = await ask(incomeOperations, 'getProfitCompanyScoreDetail', body, person);
      const [cur_score, total_score] = score_quotas.map(({ value }) => Number(value));
      return { cur_score, total_score };
    },
    getActivityNum(body) {
      const today = tasks.of(find(body).id).filter(({ daysAgo }) => daysAgo === 0);
      return {
        all_running_count: today.length,
        assess_count: today.filter(({ status }) => status === '1').length,
      };
    },
    getCustomerQuotaById: body => serviceQuality(run, find(body)),
    getCompanyDynamic(body) {
      const company = find(body);
      const unconfirmed = ordersOf(company, 0).filter(
        order => stateOf(company, order) === orderStates.unconfirmed,
      );
      const open = run.cases.filter(found => found.company === company && !isOver(run, found));
      return [
        { field_key: 'un_confirm', field_desc: `有<span>${unconfirmed.length}</span>个订单待确认` },
        { field_key: 'after_sale', field_desc: `有<span>${open.length}</span>个售后处理中` },
        ...(isCore(company) ? [{ field_key: 'key_company', field_desc: '重点商户，请每周拜访' }] : []),
      ];
    },

    getHistoryOrderList: body => orderSummaries(find(body)).slice(body.offset, body.offset + body.limit),
    getOrderCategory: body => categoryAmounts(find(body), body),
    afsCheck(body) {
      const refusal = complaintRefusal(find(body), orderOf(find(body), body.order_id));
      if (refusal) throw new Refusal(refusal);
      return true;
    },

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
      // Nobody has looked after anything there.
      company.needOwners = Object.fromEntries(needs.slice(1).map(({ id }) => [id, undefined]));
    },
    removeMyStore(body) {
      const company = find(body);
      company.ownerId = undefined;
      company.positionId = undefined;
    },
    getBdOrder: () => ({ tip: '', url: '/gateway/www/mall', crm_mall_order: 1 }),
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

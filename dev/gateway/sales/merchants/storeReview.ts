/*
 * Answers the requests around reviewing a merchant's store, from the companies and tasks of the
 * run. A review exists while the merchant has a task of type 13 or 14 with status '0'; showing and
 * submitting both look it up through the same helper. Submitting sets the task's status, while
 * closing a suspected store goes into a set that later answers read.
 */
import { storeReviewOperations } from '#/features/sales/merchants/storeReview/operations';
import type { StoreReview, SuspectStore } from '#/features/sales/merchants/storeReview/records';
import { daysAgo } from '#dev/samples/dates';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from './merchantDetail/shared';

const reasons = { 1: '重复注册', 2: '找不到门店', 3: '暂停营业', 4: '已倒闭', 6: '竞对' };

export default ({ companies, tasks }: SampleRun): Handlers => {
  const closed = new Set<number>();
  // Without a type, or with 0 or NaN, the first open task of type 13 or 14 is taken; a given type
  // must match exactly.
  const openReview = (company: number, type?: number) =>
    tasks
      .of(company)
      .find(({ object_type, status }) =>
        type ? object_type === type && status === '0' : [13, 14].includes(object_type) && status === '0',
      );
  // Suspects are the companies whose ids lie 2 and 3 above the merchant's: for 800104 these are
  // 800106 and 800107, as far as they exist. The first gets is_power 1 and 120m, the second 200m.
  // A store closed earlier shows status 0.
  const suspectsOf = (company: number): SuspectStore[] =>
    companies
      .filter(({ id }) => id === company + 2 || id === company + 3)
      .map(({ id, name, phone, person }, index) => ({
        id,
        name,
        phone,
        person_name: person,
        status: closed.has(id) ? 0 : 1,
        is_power: index === 0 ? 1 : 0,
        distance: `${120 + index * 80}m`,
      }));

  return salesAnswersTo(storeReviewOperations, {
    getVerifyInfo(body): StoreReview {
      const { id, name, address, lat, lon } = companyOf(companies, body);
      const task = openReview(id, Number(body.object_type) || undefined);
      if (!task) return {};
      const isNew = task.object_type === 13;
      return {
        object_type: task.object_type,
        task_crm_id: task.id,
        task_verify_id: task.id + 50_000,
        no_verify_reason: reasons,
        question_companys: isNew ? suspectsOf(id) : undefined,
        modify: {
          base_name: name,
          base_address: address,
          base_point: { lat, lon },
          ...(isNew
            ? { create_time: daysAgo(4, 'YYYY-MM-DD 09:12') }
            : {
                target_name: `${name}（新店）`,
                target_address: '北京市朝阳区广渠路36号',
                target_point: { lat: lat + 0.006, lon: lon + 0.004 },
                distance: '760m',
              }),
        },
      };
    },
    getValidFacadeStash: () => ({ msg: {} }),
    submitReview(body) {
      // Must run before the status changes, because openReview matches only '0'; when it finds no
      // open task the request is refused.
      const task = openReview(companyOf(companies, body).id, Number(body.object_type));
      if (!task) throw new Refusal('该任务已处理');
      task.status = '1';
      return {};
    },
    closeRiskStore({ close_company_id }) {
      closed.add(Number(close_company_id));
      return {};
    },
  });
};

export const sampleParams = {
  StoreReview: { companyId: 800104, objectType: 13 },
  NewStoreReviewScreen: { companyId: 800104, objectType: 13 },
  ViewStoreReview: { companyId: 800104, objectType: 14 },
  ViewAddressReview: {
    locations: [
      { latitude: 39.99, longitude: 116.47, tag: '旧地址' },
      { latitude: 39.996, longitude: 116.474, tag: '新地址' },
    ],
  },
};

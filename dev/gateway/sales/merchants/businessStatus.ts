/*
 * Lets a salesperson ask to change a merchant's business status, or appeal to have it restored,
 * and take either back. Both sorts of request live in the run's statusRequests and differ by
 * isAppeal, so what one call adds shows up in the matching history. New requests go through ask,
 * and both revoke calls share one function.
 */
import dayjs from 'dayjs';
import { businessStatusOperations } from '#/features/sales/merchants/businessStatus/operations';
import { STORE_STATUS } from '#/ui/sales/cards/StoreListCard/records';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { managersOf } from '#dev/samples/sellers';
import { requestStates, type StatusRequest } from '#dev/samples/statusRequests';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { statesForSalespeople } from '../teams/audits';
import { sellersFor } from '../whose';
import { companyOf } from './merchantDetail/shared';

/**
 * Turns the type number sent to saveApply into the label stored as the request's kind; 3 becomes
 * 暂停营业.
 */
const kinds: Record<number, string> = {
  1: '重复注册',
  2: '无效商户',
  3: '暂停营业',
  4: '商户倒闭',
  6: '恶意商户',
};
const [WAITING, TAKEN_BACK] = [0, 3];

export default ({ companies, statusRequests }: SampleRun): Handlers => {
  // The company id is made a number first, because the strict comparison would never match text.
  const historyOf = (body: RequestBody, isAppeal: boolean) =>
    statusRequests.list(
      ({ company, ...request }) => company.id === Number(body.company_id) && request.isAppeal === isAppeal,
    );
  const ask = (
    body: RequestBody,
    { sales_name }: SampleSalesperson,
    request: Pick<StatusRequest, 'kind' | 'reason' | 'isAppeal'>,
  ) => {
    const date = dayjs().format('YYYY-MM-DD HH:mm');
    // The applicant is the signed-in salesperson, not a name from the request, and the date is
    // kept to the minute as text.
    statusRequests.add({ ...request, company: companyOf(companies, body), applicant: sales_name, date });
    return {};
  };
  const revoke = ({ id }: RequestBody) => {
    const request = statusRequests.find(id);
    // Just a waiting request can be taken back. An unknown id finds nothing, so its state is
    // undefined and it is refused in the same way.
    if (request?.state !== WAITING) throw new Refusal('该申请已处理');
    statusRequests.decide(request, TAKEN_BACK);
    return {};
  };

  return salesAnswersTo(businessStatusOperations, {
    // When the request covers several sellers, the managers of the first are given; with no seller
    // the list is empty.
    getManagers: (body, person) =>
      sellersFor(body, person)
        .slice(0, 1)
        .flatMap(managersOf)
        .map(({ position_id, sales_name }) => ({ id: position_id, name: sales_name })),
    // One stored state fills two pairs of fields: audit_status is translated for salespeople,
    // verify_status is the plain number, and the names are equal. The log has text for state 2
    // alone, and c_t is the date in Unix seconds.
    getApplyHistory: body =>
      historyOf(body, false).map(({ id, kind, reason, applicant, date, state }) => ({
        id,
        c_t: dayjs(date).unix(),
        c_t_s: date,
        crm_type_name: kind,
        apply_name: applicant,
        user_name: applicant,
        reason,
        audit_status: statesForSalespeople[state],
        audit_status_name: requestStates[state],
        verify_status: state,
        verify_status_name: requestStates[state],
        old_status_name: STORE_STATUS[1],
        new_status_name: kind,
        operation_log: state === 2 ? '电话联系到老板，门店仍在营业' : '',
      })),
    saveApply: (body, person) =>
      ask(body, person, { kind: kinds[body.type], reason: body.reason ?? '', isAppeal: false }),
    salerRevokeStatus: revoke,
    getAppealList: body =>
      historyOf(body, true).map(({ id, kind, reason, applicant, date, state }) => ({
        id,
        c_t: dayjs(date).unix(),
        close_type_name: kind,
        appealer_name: applicant,
        reason,
        op_status: state,
        op_status_name: requestStates[state],
      })),
    saveApplyActive(body, person) {
      // One open appeal per merchant: a second is refused while the first waits, but a decided or
      // withdrawn one doesn't block it. Status requests are left out of this check.
      if (historyOf(body, true).some(({ state }) => state === WAITING))
        throw new Refusal('该商户已有待审核的申请');
      return ask(body, person, { kind: '申请恢复', reason: body.desc, isAppeal: true });
    },
    revokeAppeal: revoke,
  });
};

export const sampleParams = {
  TbStore: { companyId: 800132 },
  TbInfo: { companyId: 800100 },
  ViewStoreBusinessStatus: { companyId: 800132 },
  ViewNewStoreStatusReport: { companyId: 800100 },
  ViewStoreStatusReport: { companyId: 800132 },
};

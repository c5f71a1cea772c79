/*
 * Serves two kinds of requests from one store, changes of a merchant's status and appeals, told
 * apart by isAppeal. Lists are found by owner, kind and state, cut to a page and then put into the
 * shape of their kind. Decisions of both kinds go through decide, which writes to the run's shared
 * store, so later lists and the counts on the tabs follow them.
 */
import { priceAdjustOperations } from '#/features/sales/goods/priceAdjust/operations';
import { auditOperations } from '#/features/sales/teams/audits/operations';
import type { Appeal, StatusChange } from '#/features/sales/teams/audits/records';
import type { SampleCompany } from '#dev/samples/companies';
import { isOwn } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { requestStates, type StatusRequest } from '#dev/samples/statusRequests';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/** What salespeople know each state as. */
export const statesForSalespeople = [1, 3, 2, 4];

const WAITING = 0;

export default ({ companies, statusRequests, ask }: SampleRun): Handlers => {
  /** Those whose name begins like his. */
  const similarTo = ({ id, name }: SampleCompany) =>
    companies.filter(
      other => !other.isClue && other.id !== id && other.name.slice(0, 2) === name.slice(0, 2),
    );

  // The fields both kinds share. The state goes out here as it is stored, while asChange adds the
  // number that salespeople know it by.
  const factsOf = ({ id, company, kind, reason, state }: StatusRequest) => ({
    id,
    company_id: company.id,
    company_name: company.name,
    crm_type_name: kind,
    reason,
    op_status: state,
  });
  // The state serves as an index: state 1 goes out as audit_status 3, and salerCheckStatusList
  // turns 3 back into 1.
  const asChange = (request: StatusRequest): StatusChange => ({
    ...factsOf(request),
    audit_status: statesForSalespeople[request.state],
    audit_status_name: requestStates[request.state],
    curr_op_node: { op_status: request.state, op_status_name: requestStates[request.state] },
    apply_date: request.date,
    apply_name: request.applicant,
  });
  // The count uses the same rule as getlistSimilar, so it agrees with the length of that list.
  const asAppeal = (request: StatusRequest): Appeal => ({
    ...factsOf(request),
    op_status_name: requestStates[request.state],
    close_type_name: request.kind,
    appealer_date: request.date,
    appealer_name: request.applicant,
    suspicious_similar_count: similarTo(request.company).length,
  });

  /** A salesperson's own requests, or those of a manager's team; state -1 stands for all. */
  const found = (body: RequestBody, person: SampleSalesperson, isAppeal: boolean, state: number) => {
    // Made once per request and then applied to each stored request.
    const isTheirs = isOwn(sellersFor(body, person));
    return statusRequests.list(
      request =>
        request.isAppeal === isAppeal && isTheirs(request.company) && (state < 0 || request.state === state),
    );
  };
  const page = (requests: StatusRequest[], { offset, limit }: RequestBody) =>
    requests.slice(offset, offset + limit);
  // The state is compared strictly, so a number sent as text has to be converted first. A missing
  // one becomes NaN and finds nothing.
  const appealsFor = (body: RequestBody, person: SampleSalesperson) =>
    page(found(body, person, true, Number(body.op_status)), body).map(asAppeal);

  const requestOf = (id: unknown) => {
    const request = statusRequests.find(id);
    if (!request) throw new Refusal('申请不存在');
    return request;
  };
  // A request must exist and still be waiting. A second decision is refused, so the first one
  // stands.
  const decide = (id: unknown, decision: number) => {
    const request = requestOf(id);
    if (request.state !== WAITING) throw new Refusal('该申请已处理');
    statusRequests.decide(request, decision);
    return {};
  };

  return salesAnswersTo(auditOperations, {
    async checkTabList(body, person) {
      // Overrides the caller's status and paging, since the tab shows how many are waiting. The
      // other two counts come from found directly and aren't paged.
      const waiting = { ...body, status: WAITING, offset: 0, limit: 1000 };
      const prices = await ask(priceAdjustOperations, 'getAdjustListV2', waiting, person);
      return [
        { tool_name_en: 'crm_price_adjust', tool_name_zn: '调价审核', data_count: prices.length },
        {
          tool_name_en: 'crm_company_status_approval',
          tool_name_zn: '商户状态审核',
          data_count: found(body, person, false, WAITING).length,
        },
        {
          tool_name_en: 'crm_company_status_appeal',
          tool_name_zn: '商户申诉审核',
          data_count: found(body, person, true, WAITING).length,
        },
      ];
    },
    // The state is passed on unconverted, so it must be a number; the to-do messages of managers
    // ask with 0.
    managerStatusCheckList: (body, person) =>
      page(found(body, person, false, body.op_status), body).map(asChange),
    // indexOf translates the salesperson's number back into a state. A number that isn't in the
    // list gives -1, which found takes as all states.
    salerCheckStatusList: (body, person) =>
      page(found(body, person, false, statesForSalespeople.indexOf(body.audit_status)), body).map(asChange),
    managerCheckStatus: ({ id, op_status }) => decide(id, op_status),
    managerGetAppealList: appealsFor,
    salerGetAppealList: appealsFor,
    getAppealDetail: ({ id }) => asAppeal(requestOf(id)),
    getlistSimilar({ company_id }) {
      // The id may come as text, hence the conversion. An unknown merchant gets an empty list
      // rather than a refusal.
      const company = companies.find(({ id }) => id === Number(company_id));
      return company ? similarTo(company).map(({ id, name, address }) => ({ id, name, address })) : [];
    },
    // Here the decision arrives as verify_status, but it is stored as the new state just like
    // op_status in managerCheckStatus.
    appealApproval: ({ id, verify_status }) => decide(id, verify_status),
  });
};

export const sampleParams = {
  StatusCheck: { title: '商户状态审核' },
  AppealCheck: { title: '商户申诉审核' },
  CheckDetail: { isAppeal: true, checkId: 4113 },
};

import type { SampleCompany } from './companies';
import { daysAgo } from './dates';
import { sellers } from './sellers';

/** How a request stands. */
export const requestStates = ['待审核', '已通过', '驳回', '撤回'];
const [WAITING, PASSED] = [0, 1];

/** A salesperson says that a merchant is no longer open, or that he is open again. */
export interface StatusRequest {
  id: number;
  company: SampleCompany;
  /** What has become of the merchant, in words. */
  kind: string;
  isAppeal: boolean;
  reason: string;
  applicant?: string;
  /** As "2027-02-28 08:30". */
  date: string;
  /** A place in `requestStates`. */
  state: number;
}

const PAUSE = '暂停营业';
const RESTORED = '申请恢复';

const reports = [
  { kind: '商户倒闭', reason: '门口贴了转让告示，电话也打不通' },
  { kind: PAUSE, reason: '老板回老家办事，下个月再开' },
  { kind: '店铺转让', reason: '已经换了招牌' },
  { kind: '重复注册', reason: '老板用另一个手机号又注册了一次' },
];
const states = [WAITING, WAITING, WAITING, 2, WAITING, PASSED];

/** The requests of one run. Salespeople have made them about merchants who have stopped ordering. */
export function sampleStatusRequests(companies: readonly SampleCompany[]) {
  const all: StatusRequest[] = [];
  const add = (request: Omit<StatusRequest, 'id' | 'state'>) => {
    const added = { ...request, id: 4101 + all.length, state: WAITING };
    all.push(added);
    return added;
  };
  const decide = (request: StatusRequest, state: number) => {
    request.state = state;
    if (state !== PASSED) return;
    const closed = request.kind === PAUSE ? -3 : -1;
    request.company.status = request.isAppeal ? undefined : closed;
  };

  const quiet = companies.filter(({ ownerId, idleDays }) => ownerId && idleDays >= 3);
  for (const [index, company] of quiet.entries()) {
    const { positionId, idleDays } = company;
    const applicant = sellers.find(({ position_id }) => position_id === positionId)?.sales_name;
    const report = reports[index % reports.length];
    const date = daysAgo(idleDays - 1, 'YYYY-MM-DD 10:20');
    decide(add({ ...report, company, applicant, date, isAppeal: false }), states[index % states.length]);
  }
  for (const { company, applicant } of all.filter(({ state }) => state === PASSED)) {
    const appeal = { kind: RESTORED, reason: '店里只是装修，老板说照常营业', isAppeal: true };
    add({ ...appeal, company, applicant, date: daysAgo(1, 'YYYY-MM-DD 15:40') });
  }
  return {
    add,
    decide,
    /** The newest first. */
    list: (fits: (request: StatusRequest) => boolean) =>
      all.filter(fits).sort((one, other) => other.date.localeCompare(one.date) || other.id - one.id),
    find: (id: unknown) => all.find(request => request.id === Number(id)),
  };
}

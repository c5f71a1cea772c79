import { auditOperations } from '#/features/sales/teams/audits/operations';
import type { Appeal, StatusChange } from '#/features/sales/teams/audits/records';
import { daysAgo } from '#dev/samples/dates';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';

const kinds = ['商户倒闭', '暂停营业', '店铺转让', '重复注册'];
const reasons = ['门口贴了转让告示，电话也打不通', '老板回老家过年，正月十五以后再开', '已经换了招牌'];
/** What salespeople and managers read of each state: open, passed, refused, taken back. */
const states = ['待审核', '已通过', '驳回', '撤回'];
const forSalespeople = [1, 3, 2, 4];

export default ({ companies }: SampleRun): Handlers => {
  const requests = companies
    .filter(({ isClue, ownerId }) => !isClue && ownerId)
    .slice(0, 26)
    .map(({ id, name }, index) => ({
      id: 4100 + index,
      company_id: id,
      company_name: name,
      crm_type_name: kinds[index % kinds.length],
      reason: reasons[index % reasons.length],
      state: index < 12 ? 0 : index % states.length,
      day: daysAgo(index + 4, `YYYY-MM-DD 10:${10 + index}`),
    }));
  const changes = requests.slice(0, 14);
  const appeals = requests.slice(11);
  type Sample = (typeof requests)[number];

  const asChange = ({ state, day, ...request }: Sample): StatusChange => ({
    ...request,
    op_status: state,
    audit_status: forSalespeople[state],
    audit_status_name: states[state],
    curr_op_node: { op_status: state, op_status_name: states[state] },
    apply_date: day,
    apply_name: '赵敏',
  });
  const asAppeal = ({ state, day, ...request }: Sample): Appeal => ({
    ...request,
    op_status: state,
    op_status_name: states[state],
    close_type_name: request.crm_type_name,
    appealer_date: day,
    appealer_name: '赵敏',
    similar_company: { id: companies[3].id, name: companies[3].name },
    suspicious_similar_count: 2,
  });
  const page = (samples: Sample[], isShown: (sample: Sample) => boolean, offset: number, limit: number) =>
    samples.filter(isShown).slice(offset, offset + limit);
  const withState = (state: number) => (sample: Sample) => state === -1 || sample.state === state;
  const decide = (id: unknown, decision: number) => {
    const request = requests.find(sample => sample.id === Number(id));
    if (request?.state !== 0) throw new Refusal('该申请已处理');
    request.state = decision;
    return {};
  };
  const openOf = (samples: Sample[]) => samples.filter(withState(0)).length;

  return salesAnswersTo(auditOperations, {
    checkTabList: () => [
      { tool_name_en: 'crm_price_adjust', tool_name_zn: '调价审核', data_count: 3 },
      {
        tool_name_en: 'crm_company_status_approval',
        tool_name_zn: '商户状态审核',
        data_count: openOf(changes),
      },
      {
        tool_name_en: 'crm_company_status_appeal',
        tool_name_zn: '商户申诉审核',
        data_count: openOf(appeals),
      },
    ],
    managerStatusCheckList: ({ op_status, offset, limit }) =>
      page(changes, withState(op_status), offset, limit).map(asChange),
    salerCheckStatusList: ({ audit_status, offset, limit }) =>
      page(changes, withState(forSalespeople.indexOf(audit_status)), offset, limit).map(asChange),
    managerCheckStatus: ({ id, op_status }) => decide(id, op_status),
    managerGetAppealList: ({ op_status, offset, limit }) =>
      page(appeals, withState(op_status), offset, limit).map(asAppeal),
    salerGetAppealList: ({ op_status, offset, limit }) =>
      page(appeals, withState(op_status), offset, limit).map(asAppeal),
    getAppealDetail({ id }) {
      const appeal = appeals.find(sample => sample.id === Number(id));
      if (!appeal) throw new Refusal('申诉不存在');
      return asAppeal(appeal);
    },
    getlistSimilar: () => companies.slice(3, 5).map(({ id, name, address }) => ({ id, name, address })),
    appealApproval: ({ id, verify_status }) => decide(id, verify_status),
  });
};

export const sampleParams = {
  StatusCheck: { title: '商户状态审核' },
  AppealCheck: { title: '商户申诉审核' },
  CheckDetail: { isAppeal: true, checkId: 4112 },
};

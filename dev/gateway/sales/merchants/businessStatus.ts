import dayjs from 'dayjs';
import { businessStatusOperations } from '#/features/sales/merchants/businessStatus/operations';
import type { AnswerOf } from '#/shell/common/operation';
import { type Handlers, type RequestBody, salesAnswersTo } from '../../sample';

type Report = AnswerOf<typeof businessStatusOperations.getApplyHistory>[number];
type Appeal = AnswerOf<typeof businessStatusOperations.getAppealList>[number];

const kinds: Record<number, string> = {
  1: '重复注册',
  2: '无效商户',
  3: '暂停营业',
  4: '商户倒闭',
  6: '恶意商户',
};

export default (): Handlers => {
  let nextId = 6300;
  const reports = new Map<number, Report[]>();
  const appeals = new Map<number, Appeal[]>();
  const at = (days: number) => dayjs().subtract(days, 'day').unix();
  const clock = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD HH:mm');
  const reportsOf = ({ company_id }: RequestBody) => {
    const id = Number(company_id);
    const known = reports.get(id) ?? [
      {
        id: 6101,
        c_t: at(40),
        crm_type_name: '暂停营业',
        apply_name: '赵敏',
        reason: '老板回老家，国庆后恢复营业',
        audit_status: 3,
        audit_status_name: '已通过',
        old_status_name: '有效',
        new_status_name: '停业',
        user_name: '赵敏',
        c_t_s: clock(40),
        verify_status: 1,
        verify_status_name: '已通过',
      },
      {
        id: 6102,
        c_t: at(95),
        crm_type_name: '商户倒闭',
        apply_name: '赵敏',
        reason: '门口贴了转让告示',
        audit_status: 2,
        audit_status_name: '驳回',
        old_status_name: '有效',
        new_status_name: '无效',
        user_name: '赵敏',
        c_t_s: clock(95),
        verify_status: 2,
        verify_status_name: '已驳回',
        operation_log: '电话联系到老板，门店仍在营业',
      },
    ];
    reports.set(id, known);
    return known;
  };
  const revoke = (histories: Map<number, { id: unknown }[]>, id: unknown) => {
    for (const [company, entries] of histories) {
      histories.set(
        company,
        entries.filter(entry => entry.id !== id),
      );
    }
    return {};
  };

  return salesAnswersTo(businessStatusOperations, {
    getManagers: () => [{ id: 7201, name: '王立新' }],
    getApplyHistory: reportsOf,
    saveApply(body, person) {
      reportsOf(body).unshift({
        id: nextId++,
        c_t: at(0),
        crm_type_name: kinds[body.type],
        apply_name: person.sales_name,
        reason: body.reason,
        audit_status: 1,
        audit_status_name: '待审核',
        old_status_name: '有效',
        new_status_name: kinds[body.type],
        user_name: person.sales_name,
        c_t_s: clock(0),
        verify_status: 0,
        verify_status_name: '待审核',
      });
      return {};
    },
    salerRevokeStatus: ({ id }) => revoke(reports, id),
    getAppealList: ({ company_id }) => appeals.get(Number(company_id)) ?? [],
    saveApplyActive({ company_id, desc }, person) {
      const appeal = {
        id: nextId++,
        c_t: at(0),
        close_type_name: '申请恢复',
        appealer_name: person.sales_name,
        reason: desc,
        op_status: 0,
        op_status_name: '待审核',
      };
      appeals.set(Number(company_id), [appeal, ...(appeals.get(Number(company_id)) ?? [])]);
      return {};
    },
    revokeAppeal: ({ id }) => revoke(appeals, id),
  });
};

export const sampleParams = {
  TbStore: { companyId: 800100 },
  TbInfo: { companyId: 800100 },
  ViewStoreBusinessStatus: { companyId: 800100 },
  ViewNewStoreStatusReport: { companyId: 800100 },
  ViewStoreStatusReport: { companyId: 800100 },
};

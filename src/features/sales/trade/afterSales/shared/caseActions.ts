import { laidOver } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { confirm } from '#/ui/common/popups/confirm';
import { collectPayment } from './collectPayment';
import { caseOperations } from './operations';
import type { CaseRow, ExchangeItem } from './records';

const { getOiSaleInfo, cancelRo } = callsOf(caseOperations);

/** What a button under a case does. */
export type CaseAction =
  | 'cancelExchange'
  | 'claimExchange'
  | 'changeExchange'
  | 'cancelReplenish'
  | 'claimReplenish'
  | 'changeReplenish'
  | 'collection';

interface Caller {
  page: AnyPage;
  /** Tells the next page where the salesperson comes from. */
  from?: string;
  /** The case is no longer what the page shows. */
  reload: () => void;
}

/** The case as its pages take it. */
export const itemOf = (row: CaseRow): ExchangeItem => ({
  business_type: row.businessType,
  company_id: row.companyId,
  company_name: row.companyName,
  order_id: row.orderId,
  return_id: row.returnId,
  oi_id: row.oiId,
  name: row.ssuName,
  pic: row.pic,
  format: row.format,
});

async function claim(row: CaseRow, { page, from }: Caller) {
  const { returnId, companyId } = row;
  const rows = await getOiSaleInfo({ return_ids: returnId ? [returnId] : [], company_id: companyId });
  if (!page.props.navigation.isFocused()) return;
  page.goPage('ViewReplenishInfo', { item: laidOver(itemOf(row), rows[0]?.oiListDeail?.[0] ?? {}), from });
}

function change({ reimbursementItem }: CaseRow, { page, from }: Caller) {
  if (!reimbursementItem) return;
  const { reimbursement_id, item } = reimbursementItem;
  page.goPage('ViewCheckBill', { reimbursement_id, item, from });
}

const collect = (row: CaseRow, { page, from }: Caller) =>
  collectPayment(page, {
    item: itemOf(row),
    replenish_task_no: row.replenishTaskNo,
    amount: row.amount ?? 0,
    from,
  });

async function cancel({ replenishTaskNo }: CaseRow, { reload }: Caller) {
  const isSure = await confirm('您确定已和商户进行沟通，无需处理该售后申请', {
    title: '',
    no: '再问问',
  });
  if (!isSure) return;
  await cancelRo({ replenish_task_no: replenishTaskNo });
  await nativeBridge.showToast('取消成功', 'success');
  reload();
}

const actions: Record<CaseAction, (row: CaseRow, caller: Caller) => unknown> = {
  cancelExchange: cancel,
  cancelReplenish: cancel,
  claimExchange: claim,
  claimReplenish: claim,
  changeExchange: change,
  changeReplenish: change,
  collection: collect,
};

/** Does what a button under a case says. */
export const runCaseAction = async (action: CaseAction, row: CaseRow, caller: Caller) =>
  actions[action](row, caller);

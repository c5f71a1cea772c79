import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { competitorOperations } from './operations';
import type { CompeteHistoryRecord, CompeteMarkEntry } from './records';

const { getSkuHistory } = callsOf(competitorOperations);

/** What was reported about a merchant. There is always one record: whoever has none yet can be reported, too. */
export async function competitorHistory(company_id: Id): Promise<CompeteHistoryRecord[]> {
  const records = await getSkuHistory({ company_id });
  return records.length > 0 ? records : [{}];
}

export const isMark = ({ mark_flag }: CompeteMarkEntry = {}) => Number(mark_flag) === 1;

export const markTitle = (mark: CompeteMarkEntry) => (isMark(mark) ? '提交竞对' : '取消竞对');

/** Why it was done, in one line. */
export function reasonText({ submit_reason = [], remark }: CompeteMarkEntry) {
  if (submit_reason.length === 0) return '';
  return [...submit_reason, remark === '无' ? undefined : remark].filter(Boolean).join('/');
}

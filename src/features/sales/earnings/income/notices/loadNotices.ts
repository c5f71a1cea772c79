/*
 * Gets notices through one operation that may answer with a list or a single record, and gives
 * each caller the one shape it expects.
 */
import { listOf } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { incomeOperations } from '../operations';
import type { Notice } from '../records';

const { getProfitNotice } = callsOf(incomeOperations);

export async function loadNotices() {
  return listOf<Notice>(await getProfitNotice());
}

/**
 * A list in answer to an id counts as no notice and becomes an empty record, so callers can read
 * the fields without checking.
 */
export async function loadNotice(notice_id: Id) {
  const notice = await getProfitNotice({ notice_id });
  return Array.isArray(notice) ? {} : notice;
}

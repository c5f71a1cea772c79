import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import type { AnyPage } from '#/shell/sales/PageBase';
import { merchantTasks } from '../../fieldWork/tasks/shared/MerchantTasks';
import { storeReviewOperations } from './operations';
import { placesOf, type Result, type StoreChange, type StoreReview } from './records';

const { getVerifyInfo, submitReview } = callsOf(storeReviewOperations);

/** The review that a page was opened for: the named task, or the newest one of its kind. */
export function loadReview(page: Pick<AnyPage, 'params'>) {
  const [company_id, task_id, object_type] = ['companyId', 'task_id', 'objectType'].map(
    name => page.params?.[name],
  );
  const task = isEmpty(task_id) ? !isEmpty(object_type) && { object_type } : { task_id };
  return getVerifyInfo({ company_id, ...task });
}

interface Answer {
  companyId: Id;
  review: StoreReview;
  status: Result;
  /** What the salesperson has filled in, or what the service has already. */
  evidence: object;
  isOnFile?: boolean;
}

/** Stores the result of a review. Until then the merchant could not be visited. */
export async function sendReview({ companyId, review, status, evidence, isOnFile }: Answer) {
  const { task_crm_id, task_verify_id, object_type } = review;
  const answer = await submitReview({
    ...Object.fromEntries(Object.entries(evidence).filter(([, value]) => Boolean(value))),
    company_id: companyId,
    task_crm_id,
    task_verify_id,
    object_type,
    verify_source: isOnFile ? 2 : 1,
    status,
  });
  merchantTasks.opened(companyId)?.reGetTask();
  return answer;
}

/** Shows on a map how far a store has moved, if that is known. */
export function showMove(goPage: AnyPage['goPage'], change: StoreChange) {
  const locations = placesOf(change);
  if (locations) goPage('ViewAddressReview', { locations });
}

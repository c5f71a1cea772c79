import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { AnyPage } from '#/shell/sales/PageBase';
import { merchantTasks } from '../../fieldWork/tasks/shared/MerchantTasks';
import { storeReviewOperations } from './operations';
import {
  type DoorPhoto,
  lackOf,
  type PhotoOnFile,
  placesOf,
  type Rejection,
  Result,
  type StoreChange,
  type StoreReview,
} from './records';

const { getVerifyInfo, getValidFacadeStash, submitReview } = callsOf(storeReviewOperations);

/** What the pages of a review are opened with. */
export interface ReviewParams {
  companyId: Id;
  task_id?: Id;
  objectType?: Id;
}

/** The review that a page was opened for: the named task, or the newest one of its kind. */
export function loadReview(params: Partial<ReviewParams> = {}) {
  const { companyId: company_id, task_id, objectType: object_type } = params;
  const task = isEmpty(task_id) ? !isEmpty(object_type) && { object_type } : { task_id };
  return getVerifyInfo({ company_id, ...task });
}

export interface ReviewWithPhoto {
  review: StoreReview;
  /** Of the store's door, as the service has it. */
  photo: PhotoOnFile;
}

export async function loadReviewWithPhoto(params: Partial<ReviewParams> = {}): Promise<ReviewWithPhoto> {
  const [review, photo] = await Promise.all([
    loadReview(params),
    // Without it the salesperson takes one.
    getValidFacadeStash({ company_id: params.companyId }).catch(() => ({ msg: undefined })),
  ]);
  return { review, photo: photo.msg ?? {} };
}

interface Answer {
  companyId: Id;
  review: StoreReview;
  status: Result;
  /** What the salesperson has filled in, or what the service has already. */
  evidence: Rejection & DoorPhoto;
  isOnFile?: boolean;
}

/**
 * Stores the result of a review. Until then the merchant could not be visited. Gives nothing where the salesperson first
 * has to say why the store isn't passed.
 */
export async function sendReview({ companyId, review, status, evidence, isOnFile }: Answer) {
  const lack = status === Result.rejected && lackOf(evidence);
  if (lack) {
    nativeBridge.alert({ msg: lack });
    return undefined;
  }
  const { task_crm_id, task_verify_id, object_type } = review;
  const { msg } = await submitReview({
    ...Object.fromEntries(Object.entries(evidence).filter(([, value]) => Boolean(value))),
    company_id: companyId,
    task_crm_id,
    task_verify_id,
    object_type,
    verify_source: isOnFile ? 2 : 1,
    status,
  });
  merchantTasks.opened(companyId)?.reGetTask();
  return { msg };
}

/** Shows on a map how far a store has moved, if that is known. */
export function showMove(goPage: AnyPage['goPage'], change: StoreChange) {
  const locations = placesOf(change);
  if (locations) goPage('ViewAddressReview', { locations });
}

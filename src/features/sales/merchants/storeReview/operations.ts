import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { DoorPhoto, PhotoOnFile, Rejection, Result, StoreReview } from './records';

type ReviewedTask = Pick<StoreReview, 'task_crm_id' | 'task_verify_id'>;

export const storeReviewOperations = {
  getVerifyInfo: operation<StoreReview, { company_id?: Id; task_id?: Id; object_type?: Id }>(),
  getValidFacadeStash: operation<{ msg?: PhotoOnFile }, { company_id?: Id }>(),
  submitReview: operation<
    { msg?: string },
    ReviewedTask &
      Rejection &
      DoorPhoto & {
        company_id: Id;
        object_type: StoreReview['object_type'];
        verify_source: 1 | 2;
        status: Result;
      }
  >({ once: ['company_id', 'task_crm_id'] }),
  closeRiskStore: operation<unknown, ReviewedTask & Rejection & { close_company_id: Id }>({
    once: ['close_company_id'],
  }),
};

import { operation } from '#/shell/sales/operation';
import type { PhotoOnFile, StoreReview } from './records';

export const storeReviewOperations = {
  getVerifyInfo: operation<StoreReview>(),
  getValidFacadeStash: operation<{ msg?: PhotoOnFile }>(),
  submitReview: operation<{ msg?: string }>({ once: true }),
  closeRiskStore: operation({ once: true }),
};

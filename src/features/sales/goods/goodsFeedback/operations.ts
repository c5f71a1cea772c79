import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';

/** What is wrong with goods, and how the merchant buys them now. The empty text stands for what wasn't filled in. */
export interface GoodsFeedback {
  feedbackType: Id;
  purchaseChannel: Id;
  purchasePrice: string;
  purchaseCount: string;
  goodsDemand: string;
  remark: string;
}

/** `feedbackSource` tells which page the goods were found on. */
interface SentFeedback extends GoodsFeedback {
  companyId: Id;
  skuId: Id;
  feedbackSource: Id;
}

export const goodsFeedbackOperations = {
  skuFeedback: operation<unknown, SentFeedback>({ once: ['companyId', 'skuId'] }),
};

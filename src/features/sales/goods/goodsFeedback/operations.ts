import { operation } from '#/shell/sales/operation';

export const goodsFeedbackOperations = { skuFeedback: operation({ once: true }) };

import { operation } from '#/shell/sales/operation';

export const pageFeedbackOperations = { pageFeedback: operation() };

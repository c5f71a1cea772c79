import type { SalesFeature } from '#/shell/sales/feature';
import { blockOperations } from './operations';
import { salespeopleOperations } from './salespeople/operations';

export const blocksFeature = {
  routes: {},
  operations: { ...blockOperations, ...salespeopleOperations },
} satisfies SalesFeature;

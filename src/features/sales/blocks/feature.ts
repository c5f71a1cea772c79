import type { SalesFeature } from '#/shell/sales/feature';
import { blockOperations } from './operations';

export const blocksFeature = {
  routes: {},
  stores: {},
  actions: {},
  operations: blockOperations,
} satisfies SalesFeature;

import { callsOf, type SalesFeature } from '#/shell/sales/feature';
import { clueOperations } from './operations';

export const cluesFeature = {
  routes: {},
  stores: {},
  actions: { addCluesActions: callsOf(clueOperations) },
  operations: clueOperations,
} satisfies SalesFeature;

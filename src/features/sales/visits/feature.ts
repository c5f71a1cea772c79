import type { SalesFeature } from '#/shell/sales/feature';
import { visitOperations } from './operations';

export const visitsFeature = {
  routes: {},
  stores: {},
  actions: {},
  operations: visitOperations,
} satisfies SalesFeature;

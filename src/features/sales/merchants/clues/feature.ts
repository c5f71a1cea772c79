import type { SalesFeature } from '#/shell/sales/feature';
import { clueOperations } from './operations';

export const cluesFeature = {
  routes: {},
  operations: clueOperations,
} satisfies SalesFeature;

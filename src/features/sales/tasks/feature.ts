/*
 * Merges the operations of three task areas into one feature; where two share a name, the one
 * spread later wins.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { activityOperations } from './activities/operations';
import { distributionOperations } from './distribution/operations';
import { taskOperations } from './operations';

export const tasksFeature = {
  routes: {},
  stores: {},
  actions: {},
  operations: { ...taskOperations, ...distributionOperations, ...activityOperations },
} satisfies SalesFeature;

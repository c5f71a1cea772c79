/*
 * Offers the message calls to the sales shell, without pages of its own.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { messageOperations } from './operations';

export const messagesFeature = {
  routes: {},
  stores: {},
  actions: {},
  operations: messageOperations,
} satisfies SalesFeature;

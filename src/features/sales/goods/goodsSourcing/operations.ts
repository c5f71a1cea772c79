import { operation } from '#/shell/sales/operation';
import type { Id, PmsClassRecord, SourcingRequestRecord } from './records';

export const goodsSourcingOperations = {
  getCommodityHistory: operation<{ items?: SourcingRequestRecord[] }>(),
  getPmsClassAll: operation<PmsClassRecord[]>(),
  /** Answers the ids of the new requests. */
  addNewnGood: operation<{ ids?: Id[] }>(),
};

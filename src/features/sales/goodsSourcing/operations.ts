import { operation } from '#/shell/sales/operation';
import type { GoodsClass, Id, SourcingRequest } from './records';

export const goodsSourcingOperations = {
  getCommodityHistory: operation<{ items?: SourcingRequest[] }>(),
  getPmsClassAll: operation<GoodsClass[]>(),
  /** Answers the ids of the new requests. */
  addNewnGood: operation<{ ids?: Id[] }>(),
};

import { operation } from '#/shell/sales/operation';
import type { LockPriceRecord, LockPriceStoreEntry } from './records';

/** Goods whose price is guaranteed to a merchant. */
export const lockPriceOperations = {
  getLockPriceRecord: operation<LockPriceRecord[]>({ loading: false }),
  /** The merchants with reports, for their manager. */
  getLockPriceStoreForManager: operation<{
    today?: LockPriceStoreEntry[];
    history?: LockPriceStoreEntry[];
  }>({ loading: false }),
  lockPriceExport: operation(),
};

import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { operation } from '#/shell/sales/operation';
import type { LockPriceStoreEntry } from './records';

/** Goods whose price is guaranteed to a merchant. */
export const lockPriceOperations = {
  /** Goods that were reported for a merchant. */
  getLockPriceRecord: operation<GoodsSku[]>({ loading: false }),
  /** The merchants with reports, for their manager. */
  getLockPriceStoreForManager: operation<{
    today?: LockPriceStoreEntry[];
    history?: LockPriceStoreEntry[];
  }>({ loading: false }),
  lockPriceExport: operation(),
};

import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { LockPriceStoreEntry } from './records';

/** Goods whose price is guaranteed to a merchant. */
export const lockPriceOperations = {
  /** Goods that were reported for a merchant. */
  getLockPriceRecord: operation<GoodsSku[], { company_id: Id; limit: number; offset: number }>({
    loading: false,
  }),
  /** The merchants with reports, for their manager. */
  getLockPriceStoreForManager: operation<
    { today?: LockPriceStoreEntry[]; history?: LockPriceStoreEntry[] },
    void
  >({ loading: false }),
  /** Sends the reports to an address. */
  lockPriceExport: operation<unknown, { email: string }>({ once: ['email'] }),
};

import type { PageParams } from '#/platform/navigation';
import type { PageMoves } from '#/shell/sales/withGoPage';
import type { MerchantStore } from '../shared/MerchantStore';

/** A page about a merchant, in either version, as the actions in this folder need it. */
export interface MerchantPage {
  merchant: MerchantStore;
  /** Opens a page about the merchant. */
  open: (name: string, params?: PageParams) => void;
  askPage: PageMoves['askPage'];
  /** Loads everything that it shows anew. */
  load: () => void;
}

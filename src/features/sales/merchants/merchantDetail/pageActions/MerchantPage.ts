import type { KnownRoutes, RouteName } from '#/shell/sales/routeNames';
import type { PageMoves } from '#/shell/sales/withGoPage';
import type { MerchantStore } from '../shared/MerchantStore';

/** A page about a merchant, in either version, as the actions in this folder need it. */
export interface MerchantPage {
  merchant: MerchantStore;
  /** Opens a page about the merchant. */
  open: <Name extends RouteName>(name: Name, params?: Partial<KnownRoutes[Name]>) => void;
  askPage: PageMoves['askPage'];
  /** Loads everything that it shows anew. */
  load: () => void;
}

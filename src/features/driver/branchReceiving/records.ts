import type { Figure } from '#/platform/numbers';
import type { GoodsCardRecord } from '#/shell/driver/widgets/CheckGoodsView';
import type { SupplierCardRecord } from '#/shell/driver/widgets/SupplierCard';
import type { ServerActionFields, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';

export interface SupplierListAnswer {
  verifyInfoList?: SupplierCardRecord[];
}

/** A received basket. */
export interface Basket extends ServerActionFields {
  code: string;
  name?: string;
  /** Parcels that came, and that should have come. */
  realityReciverPackNum?: Figure;
  shouldReciverPackNum?: Figure;
  opInfo?: ServerButtonGrid;
}

export interface BasketListAnswer {
  basketList?: Basket[];
  receiverBasketNum?: Figure;
  receiverPackageNum?: Figure;
}

export interface BasketGoodsAnswer {
  basketName?: string;
  totalPackageNum?: Figure;
  alreadyPackageNum?: Figure;
  goodsList?: GoodsCardRecord[];
}

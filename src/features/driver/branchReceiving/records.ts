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
  realityReciverPackNum?: number | string;
  shouldReciverPackNum?: number | string;
  opInfo?: ServerButtonGrid;
}

export interface BasketListAnswer {
  basketList?: Basket[];
  receiverBasketNum?: number | string;
  receiverPackageNum?: number | string;
}

export interface BasketGoodsAnswer {
  basketName?: string;
  totalPackageNum?: number | string;
  alreadyPackageNum?: number | string;
  goodsList?: GoodsCardRecord[];
}

import { callsOf } from '#/shell/driver/feature';
import type { GoodsPageRequest } from './goodsRequest';
import { warehouseCheckOperations } from './operations';
import { ReadOnlyGoodsPage } from './ReadOnlyGoodsPage';

const { mainCheckQueryUnSortingOrLack } = callsOf(warehouseCheckOperations);

/** Goods that the warehouse hasn't sorted yet, or is short of. */
export default class UnsortedGoodsPage extends ReadOnlyGoodsPage {
  protected query(request: GoodsPageRequest) {
    return mainCheckQueryUnSortingOrLack(request);
  }
}

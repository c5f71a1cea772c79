import { callsOf } from '#/shell/driver/feature';
import type { GoodsPageRequest } from './goodsRequest';
import { warehouseCheckOperations } from './operations';
import { ReadOnlyGoodsPage } from './ReadOnlyGoodsPage';

const { mainCheckQueryDriverDiffGoods } = callsOf(warehouseCheckOperations);

/** Goods of which the driver found another quantity than the warehouse. */
export default class DifferentGoodsPage extends ReadOnlyGoodsPage {
  protected query(request: GoodsPageRequest) {
    return mainCheckQueryDriverDiffGoods(request);
  }
}

import { callsOf } from '#/shell/driver/feature';
import { warehouseCheckOperations } from './operations';
import { ReadOnlyGoodsPage } from './ReadOnlyGoodsPage';

const { mainCheckQueryDriverDiffGoods } = callsOf(warehouseCheckOperations);

/** Goods of which the driver found another quantity than the warehouse. */
export default class DifferentGoodsPage extends ReadOnlyGoodsPage {
  protected query(request: object) {
    return mainCheckQueryDriverDiffGoods(request);
  }
}

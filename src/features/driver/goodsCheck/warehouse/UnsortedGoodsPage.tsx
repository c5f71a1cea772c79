import { callsOf } from '#/shell/driver/feature';
import { warehouseCheckOperations } from './operations';
import { ReadOnlyGoodsPage } from './ReadOnlyGoodsPage';

const { mainCheckQueryUnSortingOrLack } = callsOf(warehouseCheckOperations);

/** Goods that the warehouse hasn't sorted yet, or is short of. */
export default class UnsortedGoodsPage extends ReadOnlyGoodsPage {
  protected query(request: object) {
    return mainCheckQueryUnSortingOrLack(request);
  }
}

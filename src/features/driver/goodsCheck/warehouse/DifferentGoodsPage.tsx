import { inject } from '#/platform/stores';
import type { GoodsRowsProps } from './GoodsRowsPage';
import { ReadOnlyGoodsPage } from './ReadOnlyGoodsPage';

/** Goods of which the driver found another quantity than the warehouse. */
class DifferentGoodsPage extends ReadOnlyGoodsPage {
  protected query(request: object) {
    return this.props.mainCheckAction.mainCheckQueryDriverDiffGoods(request);
  }
}

export default inject<GoodsRowsProps>('mainCheckAction')(DifferentGoodsPage);

import { inject } from '#/platform/stores';
import type { GoodsRowsProps } from './GoodsRowsPage';
import { ReadOnlyGoodsPage } from './ReadOnlyGoodsPage';

/** Goods that the warehouse hasn't sorted yet, or is short of. */
class UnsortedGoodsPage extends ReadOnlyGoodsPage {
  protected query(request: object) {
    return this.props.mainCheckAction.mainCheckQueryUnSortingOrLack(request);
  }
}

export default inject<GoodsRowsProps>('mainCheckAction')(UnsortedGoodsPage);

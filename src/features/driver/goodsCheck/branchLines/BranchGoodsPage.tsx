import { type GoodsCalls, GoodsListPage } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { inject } from '#/platform/stores';
import type { CheckActions } from '../feature';

/** The goods of one supplier of a branch line. */
class BranchGoodsPage extends GoodsListPage<CheckActions> {
  get calls(): GoodsCalls {
    const { getCheckGoodsList, reportCheckGoodsLack, receiveCheckGoods, receiveCheckAllGoods } =
      this.props.supplierCheckAction;
    return {
      load: getCheckGoodsList,
      reportLack: reportCheckGoodsLack,
      receiveLine: receiveCheckGoods,
      receiveAll: receiveCheckAllGoods,
    };
  }
}

export default inject<CheckActions>('supplierCheckAction')(BranchGoodsPage);

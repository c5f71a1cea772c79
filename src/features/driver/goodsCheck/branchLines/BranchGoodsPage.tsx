/*
 * Feeds the shared goods list page with the calls of a branch line. Loading, reporting or
 * withdrawing a lack, and receiving one line or all come from here; the page's other behaviour is
 * inherited.
 */
import { type GoodsCalls, GoodsListPage } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { callsOf } from '#/shell/driver/feature';
import { branchCheckOperations } from './operations';

const {
  getCheckGoodsList,
  reportCheckGoodsLack,
  withdrawCheckGoodsLack,
  receiveCheckGoods,
  receiveCheckAllGoods,
} = callsOf(branchCheckOperations);

/** The goods of one supplier of a branch line. */
export default class BranchGoodsPage extends GoodsListPage {
  get calls(): GoodsCalls {
    return {
      load: getCheckGoodsList,
      reportLack: reportCheckGoodsLack,
      withdrawLack: withdrawCheckGoodsLack,
      receiveLine: receiveCheckGoods,
      receiveAll: receiveCheckAllGoods,
    };
  }
}

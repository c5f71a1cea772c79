import { inject } from '#/platform/stores';
import type { BranchReceivingActions } from './feature';
import { type GoodsCalls, GoodsListPage } from './shared/GoodsListPage';
import { waybillCard } from './waybillGoods';

/** Checks the goods of a supplier's waybill. */
class WaybillGoodsPage extends GoodsListPage<BranchReceivingActions> {
  override readonly cardLook = { inBasket: true, style: { subCount: { color: '$warning_color' } } } as const;

  get calls(): GoodsCalls {
    const { getWayBillGoods, setWayBillReportLack, setWayBillCheckOver, receiveAllGoods, receivePartGoods } =
      this.props.fdcAction;
    return {
      async load(request) {
        const answer = await getWayBillGoods(request);
        return { ...answer, goodsList: answer?.goodsList?.map(waybillCard) };
      },
      reportLack: setWayBillReportLack,
      receiveLine: receiveAllGoods,
      receivePart: receivePartGoods,
      receiveAll: setWayBillCheckOver,
    };
  }
}

export default inject<BranchReceivingActions>('fdcAction')(WaybillGoodsPage);

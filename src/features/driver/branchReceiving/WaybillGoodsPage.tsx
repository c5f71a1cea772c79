/*
 * Fits the waybill calls to the shared goods page, which does the rest. Goods are turned into
 * cards as they are loaded; the other calls are handed over unchanged.
 */
import { callsOf } from '#/shell/driver/feature';
import { waybillOperations } from './operations';
import { type GoodsCalls, GoodsListPage } from './shared/GoodsListPage';
import { waybillCard } from './waybillGoods';

const {
  getWayBillGoods,
  setWayBillReportLack,
  withdrawWayBillLack,
  setWayBillCheckOver,
  receiveAllGoods,
  receivePartGoods,
} = callsOf(waybillOperations);

/** Checks the goods of a supplier's waybill. */
export default class WaybillGoodsPage extends GoodsListPage {
  override readonly cardLook = { inBasket: true, style: { subCount: { color: '$warning_color' } } } as const;

  /**
   * Names don't line up here: receiveAllGoods receives a line, and setWayBillCheckOver receives
   * all.
   */
  get calls(): GoodsCalls {
    return {
      async load(request) {
        const answer = await getWayBillGoods(request);
        return { ...answer, goodsList: answer?.goodsList?.map(waybillCard) };
      },
      reportLack: setWayBillReportLack,
      withdrawLack: withdrawWayBillLack,
      receiveLine: receiveAllGoods,
      receivePart: receivePartGoods,
      receiveAll: setWayBillCheckOver,
    };
  }
}

import { type GoodsCalls, GoodsListPage } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { isEmpty } from '#/platform/functions';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/driver/feature';
import { inspectionOperations } from './operations';
import type { WeightContent } from './records';
import { showWeightInspection } from './showWeightInspection';
import { runStep, showSpotCheck } from './steps';

const {
  inspectionScanGoods,
  getInspectionCheckGoodsList,
  inspectionReportCheckGoodsLack,
  inspectionWithdrawGoodsLack,
  inspectionReceiveCheckGoods,
  inspectionReceivePartGoods,
} = callsOf(inspectionOperations);

/** The goods of one supplier under spot check. */
export default class InspectionGoodsPage extends GoodsListPage {
  get calls(): GoodsCalls {
    return {
      load: getInspectionCheckGoodsList,
      reportLack: inspectionReportCheckGoodsLack,
      withdrawLack: inspectionWithdrawGoodsLack,
      receiveLine: inspectionReceiveCheckGoods,
      receivePart: inspectionReceivePartGoods,
      receiveAll: inspectionScanGoods,
    };
  }

  /** The service may want a check first. */
  protected override async receiveAll(content: object) {
    const answer = await inspectionScanGoods(await this.request(content));
    if (isEmpty(answer?.alertResponse?.alertButtons)) this.finish(answer);
    else {
      showSpotCheck(answer?.alertResponse, button =>
        runStep(button, { weigh: this.weigh, receiveAll: this.receiveAgain }),
      );
    }
  }

  private readonly receiveAgain = submitOnce((content: object) => this.receiveAll(content));

  private readonly weigh = submitOnce(async (content: WeightContent) => {
    const checkWeight = await showWeightInspection(content);
    if (checkWeight) await this.receiveAll({ ...content, checkWeight });
  });
}

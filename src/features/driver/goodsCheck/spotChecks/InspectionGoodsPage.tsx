import { type GoodsCalls, GoodsListPage } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { isEmpty } from '#/platform/functions';
import { loading } from '#/shell/common/loading';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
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

  /** The service may want a check first, or say in a normal answer that the goods can't be received. */
  protected override async receiveAll(content: object) {
    const answer = await loading.during(inspectionScanGoods(await this.request(content)));
    const { success = 1, responseType = 2, alertResponse } = answer ?? {};
    const wantsCheck = !isEmpty(alertResponse?.alertButtons);
    if (success === 1 && responseType === 2 && !wantsCheck) {
      this.finish(answer);
      return;
    }
    this.list.reload();
    if (!wantsCheck) nativeBridge.showToast('全部收货失败');
    else {
      showSpotCheck(alertResponse, button =>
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

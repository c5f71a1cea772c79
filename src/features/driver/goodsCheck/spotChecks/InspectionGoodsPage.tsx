import { type GoodsCalls, GoodsListPage } from '#/features/driver/branchReceiving/shared/GoodsListPage';
import { isEmpty } from '#/platform/functions';
import { inject } from '#/platform/stores';
import { submitOnce } from '#/shell/common/submitOnce';
import type { CheckActions } from '../feature';
import type { WeightContent } from './records';
import { showWeightInspection } from './showWeightInspection';
import { runStep, showSpotCheck } from './steps';

/** The goods of one supplier under spot check. */
class InspectionGoodsPage extends GoodsListPage<CheckActions> {
  get calls(): GoodsCalls {
    const { inspectionAction } = this.props;
    return {
      load: inspectionAction.getInspectionCheckGoodsList,
      reportLack: inspectionAction.inspectionReportCheckGoodsLack,
      receiveLine: inspectionAction.inspectionReceiveCheckGoods,
      receivePart: inspectionAction.inspectionReceivePartGoods,
      receiveAll: inspectionAction.inspectionScanGoods,
    };
  }

  /** The service may want a check first. */
  protected override async receiveAll(content: object) {
    const answer = await this.props.inspectionAction.inspectionScanGoods(await this.request(content));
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

export default inject<CheckActions>('inspectionAction')(InspectionGoodsPage);

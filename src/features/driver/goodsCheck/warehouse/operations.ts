import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { hasFurtherTasks, type TaskAnswer, type TaskRequest } from '#/shell/driver/additionalTask/records';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { GoodsPageRequest } from './goodsRequest';
import type {
  CheckAnswer,
  CheckCentreAnswer,
  CompletionAnswer,
  GoodsListAnswer,
  LackReason,
  QRCode,
  QualityReport,
  SelectorAnswer,
} from './records';

const { V2_API } = apiConstant;
const QUERY = `${V2_API}/driverCheckQueryService/driverCheckQueryService`;
const OPERATE = `${V2_API}/driverCheckOperateService/driverCheckOperateService`;
const TASK_DETAIL = `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`;
const TASK_SUBMIT = `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`;
const quiet = { loading: false };
const changesCheck = { once: cardIds, accepts: (answer?: CompletionAnswer) => answer?.checkResult === '1' };

export const warehouseCheckOperations = {
  mainCheckGetStatisticsInfo: operation<CheckCentreAnswer, PageParams>(
    `${V2_API}/driverCheckStatisticsService/driverCheckStatisticsService/statisticsInfo`,
    quiet,
  ),
  mainCheckGetGoodsList: operation<GoodsListAnswer, GoodsPageRequest>(`${QUERY}/query`, quiet),
  mainCheckQueryUnSortingOrLack: operation<GoodsListAnswer, GoodsPageRequest>(
    `${QUERY}/queryUnSortingOrLackList`,
  ),
  mainCheckQueryDriverDiffGoods: operation<GoodsListAnswer, GoodsPageRequest>(
    `${QUERY}/queryDriverDiffGoods`,
    quiet,
  ),
  mainCheckGetLackReasonList: operation<{ report?: LackReason[] }, PageParams>(`${QUERY}/lackReasonList`),
  mainCheckSelectorList: operation<SelectorAnswer, PageParams>(
    `${V2_API}/driverCheckSelectorService/driverCheckSelectorService/selectorList`,
  ),
  mainCheckConfirmCheck: operation<CheckAnswer, PageParams & { checkCount: number }>(
    `${OPERATE}/confirmCheck`,
    { ...changesCheck, undoes: 'mainCheckCancelCheck' },
  ),
  mainCheckCancelCheck: operation<CheckAnswer, PageParams>(`${OPERATE}/cancelCheck`, {
    ...changesCheck,
    undoes: 'mainCheckConfirmCheck',
  }),
  mainCheckConfirmLack: operation<CheckAnswer, PageParams & { reportCount: number; reason: string }>(
    `${OPERATE}/confirmLack`,
    { ...changesCheck, undoes: 'mainCheckCancelLack' },
  ),
  mainCheckCancelLack: operation<CheckAnswer, PageParams>(`${OPERATE}/cancelLack`, {
    ...changesCheck,
    undoes: 'mainCheckConfirmLack',
  }),
  /** A check can be completed again without harm, and nothing names the one that it is about. */
  mainCheckconfirmCompleted: operation<CompletionAnswer, PageParams & { isConfirmed: 0 | 1 }>(
    `${OPERATE}/confirmCompleted`,
  ),
  mainCheckGetQrCode: operation<{ content?: string | QRCode }, PageParams>(
    `${V2_API}/qrCodeService/qrCodeService/deliveryBill`,
  ),
  mainCheckGetQuality: operation<QualityReport, PageParams>(TASK_DETAIL),
  submitCheckQuality: operation<TaskAnswer, TaskRequest>(TASK_SUBMIT, {
    once: cardIds,
    accepts: answer => !hasFurtherTasks(answer),
  }),
};

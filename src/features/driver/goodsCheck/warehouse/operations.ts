import { operation } from '#/shell/common/operation';
import type { TaskAnswer } from '#/shell/driver/additionalTask/records';
import { apiConstant } from '#/shell/driver/environment';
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

export const warehouseCheckOperations = {
  mainCheckGetStatisticsInfo: operation<CheckCentreAnswer>(
    `${V2_API}/driverCheckStatisticsService/driverCheckStatisticsService/statisticsInfo`,
    quiet,
  ),
  mainCheckGetGoodsList: operation<GoodsListAnswer>(`${QUERY}/query`, quiet),
  mainCheckQueryUnSortingOrLack: operation<GoodsListAnswer>(`${QUERY}/queryUnSortingOrLackList`),
  mainCheckQueryDriverDiffGoods: operation<GoodsListAnswer>(`${QUERY}/queryDriverDiffGoods`, quiet),
  mainCheckGetLackReasonList: operation<{ report?: LackReason[] }>(`${QUERY}/lackReasonList`),
  mainCheckSelectorList: operation<SelectorAnswer>(
    `${V2_API}/driverCheckSelectorService/driverCheckSelectorService/selectorList`,
  ),
  mainCheckConfirmCheck: operation<CheckAnswer>(`${OPERATE}/confirmCheck`, { once: true }),
  mainCheckCancelCheck: operation<CheckAnswer>(`${OPERATE}/cancelCheck`, { once: true }),
  mainCheckConfirmLack: operation<CheckAnswer>(`${OPERATE}/confirmLack`, { once: true }),
  mainCheckCancelLack: operation<CheckAnswer>(`${OPERATE}/cancelLack`, { once: true }),
  mainCheckconfirmCompleted: operation<CompletionAnswer>(`${OPERATE}/confirmCompleted`, { once: true }),
  mainCheckGetQrCode: operation<{ content?: string | QRCode }>(
    `${V2_API}/qrCodeService/qrCodeService/deliveryBill`,
  ),
  mainCheckGetQuality: operation<QualityReport>(TASK_DETAIL),
  submitCheckQuality: operation<TaskAnswer>(TASK_SUBMIT, { once: true }),
};

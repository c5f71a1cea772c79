import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const warehouseCheckOperations = {
  mainCheckGetStatisticsInfo: operation(
    `${V2_API}/driverCheckStatisticsService/driverCheckStatisticsService/statisticsInfo`,
    { loading: false },
  ),
  mainCheckGetGoodsList: operation(`${V2_API}/driverCheckQueryService/driverCheckQueryService/query`, {
    loading: false,
  }),
  mainCheckQueryUnSortingOrLack: operation(
    `${V2_API}/driverCheckQueryService/driverCheckQueryService/queryUnSortingOrLackList`,
  ),
  mainCheckConfirmCheck: operation(
    `${V2_API}/driverCheckOperateService/driverCheckOperateService/confirmCheck`,
  ),
  mainCheckCancelCheck: operation(
    `${V2_API}/driverCheckOperateService/driverCheckOperateService/cancelCheck`,
  ),
  mainCheckConfirmLack: operation(
    `${V2_API}/driverCheckOperateService/driverCheckOperateService/confirmLack`,
  ),
  mainCheckCancelLack: operation(`${V2_API}/driverCheckOperateService/driverCheckOperateService/cancelLack`),
  mainCheckSelectorList: operation(
    `${V2_API}/driverCheckSelectorService/driverCheckSelectorService/selectorList`,
  ),
  mainCheckGetLackReasonList: operation(
    `${V2_API}/driverCheckQueryService/driverCheckQueryService/lackReasonList`,
  ),
  mainCheckconfirmCompleted: operation(
    `${V2_API}/driverCheckOperateService/driverCheckOperateService/confirmCompleted`,
  ),
  mainCheckQueryDriverDiffGoods: operation(
    `${V2_API}/driverCheckQueryService/driverCheckQueryService/queryDriverDiffGoods`,
    { loading: false },
  ),
  mainCheckGetQrCode: operation(`${V2_API}/qrCodeService/qrCodeService/deliveryBill`),
  mainCheckGetQuality: operation(
    `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  submitCheckQuality: operation(
    `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
  ),
  mainCheckGreenChannelList: operation(`${V2_API}/directDiffService/directDiffService/getRnDiffList`),
  mainCheckGreenChannelCancelLackReasonList: operation(`${V2_API}/reasonService/reasonService/getReasonList`),
  mainCheckGreenChannelCancelLack: operation(`${V2_API}/verifyCheckService/verifyCheckService/diffCancel`),
  mainCheckGreenChannelConfirmReceipt: operation(
    `${V2_API}/verifyCheckService/verifyCheckService/confirmReceipt`,
  ),
  mainCheckGreenChannelWaitSendGoodsList: operation(
    `${V2_API}/directDiffService/directDiffService/getRnDiffDeliveryList`,
  ),
  mainCheckGreenChannelConfirmSendGoods: operation(
    `${V2_API}/verifyCheckService/verifyCheckService/verifyInoutLocationCode`,
  ),
  mainCheckGreenChannelGetRnDiffDetail: operation(
    `${V2_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  ),
  mainCheckGreenChannelAdditionTaskSubmit: operation(
    `${V2_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
  ),
};

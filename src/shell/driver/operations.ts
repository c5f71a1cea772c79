import { operation } from '#/shell/common/operation';
import { apiConstant } from './environment';
import type { DeliveryInfo, MonitorTaskbillCard, TaskbillMerchant } from './teamDelivery';
import type { UploadRight } from './upload';
import type { CornerCount, ModuleGroup } from './widgets/ModuleGrid';

const { V2_API } = apiConstant;

export const shellOperations = {
  commonQuest: operation('/commonQuest'),
  getSecretPhone: operation<{ xPhone: string }>(
    `${V2_API}/virtualNumberService/virtualNumberService/bingding`,
  ),
};

/** Figures, task bills and merchants of the drivers that a leader or a road master looks after. */
export const teamDeliveryOperations = {
  getTotalDriverDeliveryInfo: operation<DeliveryInfo>(
    `${V2_API}/monitorTeamService/monitorTeamService/getTotalDriverDeliveryInfo`,
  ),
  getDriverTaskbillInfo: operation<{ itemList?: MonitorTaskbillCard[] }>(
    `${V2_API}/monitorTeamService/monitorTeamService/getDriverTaskbillInfo`,
  ),
  getCustomerInfoByTaskbillNo: operation<TaskbillMerchant[]>(
    `${V2_API}/monitorTeamService/monitorTeamService/getCustomerInfoByTaskbillNo`,
  ),
};

/** The tiles that the server gives a home tab, and their corner counts. */
export const moduleOperations = {
  getChildrenModule: operation<ModuleGroup[]>(`${V2_API}/appCore/appAuthService/getChildrenModule`, {
    loading: false,
  }),
  getModuleCornerNum: operation<CornerCount[]>(`${V2_API}/appCore/appAuthService/getModuleCornerNum`, {
    loading: false,
  }),
};

/** Where to upload pictures, and with which headers. */
export const uploadOperations = {
  getOssAuth: operation<UploadRight>(`${V2_API}/ossService/ossService/getOssAuthForApp`),
};

import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from './environment';
import type { DeliveryInfo, MonitorTaskbillCard, TaskbillMerchant, TeamQuery } from './teamDelivery';
import type { CornerCount, ModuleGroup } from './widgets/ModuleGrid';

const { V2_API } = apiConstant;

/** The two numbers that a virtual one connects, and what the call is about. */
export interface MaskedCall {
  APhone: string;
  BPhone: string;
  requestId?: string;
  type?: Id;
}

export const shellOperations = {
  commonQuest: operation<unknown, object>('/commonQuest'),
  getSecretPhone: operation<{ xPhone: string }, MaskedCall>(
    `${V2_API}/virtualNumberService/virtualNumberService/bingding`,
  ),
};

/** Figures, task bills and merchants of the drivers that a leader or a road master looks after. */
export const teamDeliveryOperations = {
  getTotalDriverDeliveryInfo: operation<DeliveryInfo, TeamQuery>(
    `${V2_API}/monitorTeamService/monitorTeamService/getTotalDriverDeliveryInfo`,
    { loading: false },
  ),
  getDriverTaskbillInfo: operation<
    { itemList?: MonitorTaskbillCard[] },
    TeamQuery & { taskbillStatus: number }
  >(`${V2_API}/monitorTeamService/monitorTeamService/getDriverTaskbillInfo`, { loading: false }),
  getCustomerInfoByTaskbillNo: operation<TaskbillMerchant[], { taskbillNo?: Id; status: 1 | 2 }>(
    `${V2_API}/monitorTeamService/monitorTeamService/getCustomerInfoByTaskbillNo`,
  ),
};

/** The tiles that the server gives a home tab, and their corner counts. */
export const moduleOperations = {
  getChildrenModule: operation<ModuleGroup[], { mainModuleCode: string }>(
    `${V2_API}/appCore/appAuthService/getChildrenModule`,
    { loading: false },
  ),
  getModuleCornerNum: operation<CornerCount[], { mainModuleCode: string } | { moduleCodes: string[] }>(
    `${V2_API}/appCore/appAuthService/getModuleCornerNum`,
    { loading: false },
  ),
};

/** The right to store pictures. */
interface UploadRight {
  'Oss-UploadUrl': string;
  'Oss-Auth': string;
  'App-Code': string;
  acl?: string;
  prefix?: string;
}

export const uploadOperations = {
  getOssAuth: operation<UploadRight, { code?: string }>(`${V2_API}/ossService/ossService/getOssAuthForApp`),
};

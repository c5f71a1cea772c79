import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { moduleOperations, teamDeliveryOperations } from '#/shell/driver/operations';

const { V2_API } = apiConstant;

export const monitorOperations = {
  getMonitorStationList: operation(`${V2_API}/driverInfoService/driverInfoService/getMonitorStationList`),
  ...teamDeliveryOperations,
};

export const managerOperations = {
  ...moduleOperations,
  getFilterData: operation(`${V2_API}/monitorTeamService/monitorTeamService/getPullDownInfo`, {
    loading: false,
  }),
  getTaskMonitor: operation(`${V2_API}/monitorTeamService/monitorTeamService/getDeliveryQuotaInfo`, {
    loading: false,
  }),
  getTaskWarningDetailMonitor: operation(`${V2_API}/monitorTeamService/monitorTeamService/getWarnLateDetail`),
  getTaskRealtimeDetailMonitor: operation(`${V2_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`),
  getSortFliterData: operation(`${V2_API}/monitorCheckLackService/monitorCheckLackService/selectorList`),
  getLackList: operation(`${V2_API}/monitorCheckLackService/monitorCheckLackService/lackList`),
  getSortDetail: operation(`${V2_API}/monitorCheckLackService/monitorCheckLackService/sortingDetailList`),
  monitorApproval: operation(`${V2_API}/monitorCheckLackService/monitorCheckLackService/submitAudit`),
};

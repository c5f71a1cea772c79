import { apiConstant } from '#/shell/driver/environment';
import { moduleOperations, teamDeliveryOperations } from '../sharedOperations';

const { V2_API } = apiConstant;

export const monitorOperations = {
  getMonitorStationList: { path: `${V2_API}/driverInfoService/driverInfoService/getMonitorStationList` },
  ...teamDeliveryOperations,
};

export const managerOperations = {
  ...moduleOperations,
  getFilterData: { path: `${V2_API}/monitorTeamService/monitorTeamService/getPullDownInfo`, loading: false },
  getTaskMonitor: {
    path: `${V2_API}/monitorTeamService/monitorTeamService/getDeliveryQuotaInfo`,
    loading: false,
  },
  getTaskWarningDetailMonitor: { path: `${V2_API}/monitorTeamService/monitorTeamService/getWarnLateDetail` },
  getTaskRealtimeDetailMonitor: { path: `${V2_API}/tmsAppDispatcher/tmsAppDispatcher/doAction` },
  getSortFliterData: { path: `${V2_API}/monitorCheckLackService/monitorCheckLackService/selectorList` },
  getLackList: { path: `${V2_API}/monitorCheckLackService/monitorCheckLackService/lackList` },
  getSortDetail: { path: `${V2_API}/monitorCheckLackService/monitorCheckLackService/sortingDetailList` },
  monitorApproval: { path: `${V2_API}/monitorCheckLackService/monitorCheckLackService/submitAudit` },
};

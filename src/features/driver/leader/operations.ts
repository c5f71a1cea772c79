import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { moduleOperations, teamDeliveryOperations } from '#/shell/driver/operations';
import type { MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
import type { FunctionModule } from '#/shell/driver/widgets/ModuleGrid';
import type { FilterData } from '#/ui/common/filter/model/types';
import type { MonitorQuotaCard, RealtimeAnswer, StationRegion } from './records';

const { V2_API } = apiConstant;

const TEAM = `${V2_API}/monitorTeamService/monitorTeamService`;

export const monitorOperations = {
  getMonitorStationList: operation<{ stationRegionList?: StationRegion[] }>(
    `${V2_API}/driverInfoService/driverInfoService/getMonitorStationList`,
  ),
  ...teamDeliveryOperations,
};

export const managerOperations = {
  ...moduleOperations,
  /** The leader's tiles come without groups. */
  getChildrenModule: operation<FunctionModule[]>(moduleOperations.getChildrenModule.path, { loading: false }),
  getFilterData: operation<FilterData>(`${TEAM}/getPullDownInfo`, { loading: false }),
  getTaskMonitor: operation<{ itemList?: MonitorQuotaCard[] }>(`${TEAM}/getDeliveryQuotaInfo`, {
    loading: false,
  }),
  getTaskWarningDetailMonitor: operation<{ itemList?: MonitorTaskbillCard[] }>(`${TEAM}/getWarnLateDetail`),
  getTaskRealtimeDetailMonitor: operation<RealtimeAnswer>(
    `${V2_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`,
  ),
};

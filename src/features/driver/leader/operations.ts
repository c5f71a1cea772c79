import type { Id, PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { moduleOperations, teamDeliveryOperations } from '#/shell/driver/operations';
import type { MonitorTaskbillCard, TeamQuery } from '#/shell/driver/teamDelivery';
import type { FunctionModule } from '#/shell/driver/widgets/ModuleGrid';
import type { FilterData } from '#/ui/common/filter/model/types';
import type { FilterParams } from './filterParams';
import type { MonitorQuotaCard, RealtimeAnswer, StationRegion } from './records';

const { V2_API } = apiConstant;

const TEAM = `${V2_API}/monitorTeamService/monitorTeamService`;

export const monitorOperations = {
  getMonitorStationList: operation<{ stationRegionList?: StationRegion[] }, void>(
    `${V2_API}/driverInfoService/driverInfoService/getMonitorStationList`,
  ),
  ...teamDeliveryOperations,
};

export const managerOperations = {
  ...moduleOperations,
  /** The leader's tiles come without groups. */
  getChildrenModule: operation<FunctionModule[], { mainModuleCode: string }>(
    moduleOperations.getChildrenModule.path,
    { loading: false },
  ),
  getFilterData: operation<FilterData, void>(`${TEAM}/getPullDownInfo`, { loading: false }),
  getTaskMonitor: operation<{ itemList?: MonitorQuotaCard[] }, FilterParams>(`${TEAM}/getDeliveryQuotaInfo`, {
    loading: false,
  }),
  getTaskWarningDetailMonitor: operation<{ itemList?: MonitorTaskbillCard[] }, TeamQuery & { warnType?: Id }>(
    `${TEAM}/getWarnLateDetail`,
  ),
  getTaskRealtimeDetailMonitor: operation<RealtimeAnswer, PageParams>(
    `${V2_API}/tmsAppDispatcher/tmsAppDispatcher/doAction`,
  ),
};

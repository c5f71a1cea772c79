import { callsOf } from '#/shell/driver/feature';
import { monitorOperations } from './operations';
import { DeliveryMonitorPage } from './shared/DeliveryMonitorPage';

const { getMonitorStationList } = callsOf(monitorOperations);

/** The deliveries at a team leader's stations. */
export default class MonitorPage extends DeliveryMonitorPage {
  protected readonly merchantsPage = 'ViewMonitorDetail';

  protected async loadAreas() {
    const answer = await getMonitorStationList();
    const stations = answer?.stationRegionList ?? [];
    return stations.map(({ stationRegionId, stationRegionName }) => ({
      key: stationRegionId,
      label: stationRegionName,
    }));
  }
}

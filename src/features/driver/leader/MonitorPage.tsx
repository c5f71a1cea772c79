import { inject } from '#/platform/stores';
import type { LeaderActions } from './feature';
import { DeliveryMonitorPage } from './shared/DeliveryMonitorPage';

/** The deliveries at a team leader's stations. */
class MonitorPage extends DeliveryMonitorPage<LeaderActions> {
  protected readonly calls = this.props.monitorAction;
  protected readonly merchantsPage = 'ViewMonitorDetail';

  protected async loadAreas() {
    const answer = await this.props.monitorAction.getMonitorStationList();
    const stations = answer?.stationRegionList ?? [];
    return stations.map(({ stationRegionId, stationRegionName }) => ({
      key: stationRegionId,
      label: stationRegionName,
    }));
  }
}

export default inject<LeaderActions>('monitorAction')(MonitorPage);

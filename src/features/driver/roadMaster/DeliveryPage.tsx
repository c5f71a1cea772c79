/*
 * Fits the shared delivery monitor to a road master by giving it his one district as the area.
 */
import { DeliveryMonitorPage } from '#/features/driver/leader/shared/DeliveryMonitorPage';
import { callsOf } from '#/shell/driver/feature';
import { operations } from './operations';

const { getRoadDistriceInfo } = callsOf(operations);

/** The deliveries in a road master's district. */
export default class DeliveryPage extends DeliveryMonitorPage {
  protected readonly merchantsPage = 'ViewDeliveryDetail';

  protected async loadAreas() {
    const { routeId, routeName = '' } = (await getRoadDistriceInfo()) ?? {};
    // Without a route id there is no area at all; a missing name only leaves the label blank.
    return routeId ? [{ key: routeId, label: routeName }] : [];
  }
}

import { DeliveryMonitorPage } from '#/features/driver/leader/shared/DeliveryMonitorPage';
import { inject } from '#/platform/stores';
import type { DeliveryActions } from './feature';

/** The deliveries in a road master's district. */
class DeliveryPage extends DeliveryMonitorPage<DeliveryActions> {
  protected readonly calls = this.props.deliveryAction;
  protected readonly merchantsPage = 'ViewDeliveryDetail';

  protected async loadAreas() {
    const { routeId, routeName = '' } = (await this.props.deliveryAction.getRoadDistriceInfo()) ?? {};
    return routeId ? [{ key: routeId, label: routeName }] : [];
  }
}

export default inject<DeliveryActions>('deliveryAction')(DeliveryPage);

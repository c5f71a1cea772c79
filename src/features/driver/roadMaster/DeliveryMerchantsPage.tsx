/*
 * Gives the shared merchants page its calls, taken from the injected deliveryAction prop when the
 * page is created.
 */
import { TaskbillMerchantsPage } from '#/features/driver/leader/shared/TaskbillMerchantsPage';
import { inject } from '#/platform/stores';
import type { DeliveryActions } from './feature';

class DeliveryMerchantsPage extends TaskbillMerchantsPage<DeliveryActions> {
  protected readonly calls = this.props.deliveryAction;
}

export default inject<DeliveryActions>('deliveryAction')(DeliveryMerchantsPage);

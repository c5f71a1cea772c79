import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { orderOperations } from '../operations';

const { fetchOrderDetail } = callsOf(orderOperations);

/** An order of a merchant, as its page shows it. */
export const loadOrder = (orderId: Id, companyId: Id) =>
  fetchOrderDetail({ order_id: orderId, company_id: companyId });

import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { goodsSourcingOperations } from '../operations';

const { getCommodityDetail } = callsOf(goodsSourcingOperations);

/** The id of the merchant in whose name goods were asked for; nothing where the service doesn't know him. */
export async function merchantOfRequest(id: Id) {
  const { claimer_id } = await getCommodityDetail({ id }, { isSilent: true });
  return Number(claimer_id) > 0 ? claimer_id : undefined;
}

import { imageURL } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { goodsSourcingOperations } from '../operations';

const { getCommodityDetail } = callsOf(goodsSourcingOperations);

/** All that is known of goods that were asked for, with the addresses of their pictures. */
export async function sourcingRequest(id: Id) {
  const request = await getCommodityDetail({ id }, { isSilent: true });
  return { ...request, pictures: request.pictures?.map(imageURL) ?? [] };
}

/** The id of the merchant in whose name goods were asked for; nothing where the service doesn't know him. */
export async function merchantOfRequest(id: Id) {
  const { claimer_id } = await sourcingRequest(id);
  return Number(claimer_id) > 0 ? claimer_id : undefined;
}

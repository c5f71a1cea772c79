import { SALES, type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { type Seller, sellers, sellersIn } from '#dev/samples/sellers';
import type { RequestBody } from '../sample';

/**
 * Whose figures, merchants and visits a request means: those of the salesperson or the organisation that it names, or else
 * the sender's own, which are his whole team's as long as he works as a manager.
 */
export function sellersFor(body: RequestBody, { sales_id }: Pick<SampleSalesperson, 'sales_id'>): Seller[] {
  const { mock_position_id, mock_bd_id, org_id, positionId, roleCode } = body;
  if (mock_position_id) return sellers.filter(({ position_id }) => position_id === Number(mock_position_id));
  if (mock_bd_id) return sellers.filter(seller => seller.sales_id === Number(mock_bd_id));
  if (org_id) return sellersIn(Number(org_id));
  const all = salespeople.flatMap(({ positions }) => positions);
  const position = all.find(({ position_id }) => position_id === Number(positionId));
  if (position && Number(roleCode) !== SALES) return sellersIn(position.org_id);
  return sellers.filter(seller => seller.sales_id === sales_id && seller.position_id === Number(positionId));
}

import { SALES, type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { type Seller, sellers, sellersIn } from '#dev/samples/sellers';
import type { RequestBody } from '../sample';

/** Who sells in a position: the salesperson himself, or a manager's whole team. */
function sellersOf(id: unknown): Seller[] {
  const positions = salespeople.flatMap(person => person.positions);
  const position = positions.find(({ position_id }) => position_id === Number(id));
  if (position && position.role_code !== SALES) return sellersIn(position.org_id);
  return sellers.filter(({ position_id }) => position_id === position?.position_id);
}

/**
 * Whose figures, merchants and visits a request means: those of the salesperson, the manager or the organisation that it
 * names, or else the sender's own.
 */
export function sellersFor(body: RequestBody, { sales_id }: Pick<SampleSalesperson, 'sales_id'>): Seller[] {
  const { mock_position_id, mock_bd_id, org_id, positionId } = body;
  if (mock_position_id) return sellersOf(mock_position_id);
  if (mock_bd_id) return sellers.filter(seller => seller.sales_id === Number(mock_bd_id));
  if (org_id) return sellersIn(Number(org_id));
  return positionId ? sellersOf(positionId) : sellers.filter(seller => seller.sales_id === sales_id);
}

/** What each user has of his own. All begin with the same. */
export function ownOf<Own>(begin: () => Own) {
  const known = new Map<number, Own>();
  return ({ sales_id }: Pick<SampleSalesperson, 'sales_id'>) => {
    const own = known.get(sales_id) ?? begin();
    known.set(sales_id, own);
    return own;
  };
}

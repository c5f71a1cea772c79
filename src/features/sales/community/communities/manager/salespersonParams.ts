import type { Member } from './records';

/** What the page about a salesperson is opened with. */
export const salespersonParams = ({ bd_id, bd_name, position_id }: Member) => ({
  saleId: String(bd_id ?? ''),
  saleName: bd_name,
  positionId: position_id,
});

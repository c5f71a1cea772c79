import type { SalespersonRecord } from './operations';

type Person = Pick<SalespersonRecord, 'bd_id' | 'bd_name' | 'position_id' | 'role_code'>;

/** What the page of a salesperson is opened with. */
export const salespersonParams = ({ bd_id, bd_name, position_id, role_code }: Person) => ({
  saleId: bd_id,
  saleName: bd_name,
  positionId: position_id,
  roleCode: role_code,
});

/** The same for his compass. */
export const compassParams = ({ position_id, bd_name }: Person) => ({
  mock_position_id: position_id,
  is_org: 0,
  org_id: '',
  name: bd_name,
});

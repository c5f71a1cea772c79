import { Refusal, type RequestBody } from '#dev/gateway/sample';
import { communityAsCompany } from '#dev/samples/communities';
import type { SampleCompany } from '#dev/samples/companies';
import type { SampleSalesperson } from '#dev/samples/salespeople';

/** The merchant that a request is about. */
export function companyOf(companies: SampleCompany[], body: RequestBody) {
  const id = Number(body.company_id ?? body.comp_id);
  const company = companies.find(known => known.id === id) ?? communityAsCompany(id);
  if (!company) throw new Refusal('您无该门店访问权限！');
  return company;
}

/** Whether he is one of the sender's own merchants, or of the salesperson's that a manager looks at. */
export const isOwn = ({ ownerId }: SampleCompany, body: RequestBody, person: SampleSalesperson) =>
  ownerId !== undefined && ownerId === Number(body.mock_bd_id ?? person.sales_id);

/** Some of the merchants of nobody can't simply be taken. */
export const isProtected = ({ id, ownerId }: SampleCompany) => ownerId === undefined && id % 12 === 9;

import type { RequestBody } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';

const fields: Record<string, (company: SampleCompany) => string> = {
  name: ({ name }) => name,
  address: ({ address }) => address,
  phone: ({ phone }) => phone,
  search_company_id: ({ id }) => String(id),
};

/** Whether one of the fields that the request names holds its keyword. */
export const matches = ({ keywords, match_field, search_field = 'name' }: RequestBody) => {
  const names: string[] = match_field ?? [search_field];
  return (company: SampleCompany) => names.some(name => fields[name]?.(company).includes(keywords));
};

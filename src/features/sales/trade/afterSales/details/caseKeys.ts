import type { PageBase } from '#/shell/sales/PageBase';

/** What services know a case by. Some pages hand it over in the record of the case, others beside it. */
export function caseKeysOf({ params = {} }: PageBase) {
  const { item } = params;
  const read = (name: string) => item?.[name] ?? params[name];
  return {
    company_id: item?.company_id ?? params.companyId,
    return_id: read('return_id'),
    oi_id: read('oi_id'),
    order_id: read('order_id'),
    business_type: read('business_type'),
  };
}

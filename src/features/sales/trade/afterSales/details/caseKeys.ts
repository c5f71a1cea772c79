import type { Id } from '#/platform/navigation';
import type { CaseKeys } from '../shared/records';

interface OpenedCase extends Omit<CaseKeys, 'company_id'> {
  business_type?: Id;
}

/** What the page of a case is opened with. Some hand over its keys in its record, others beside it. */
export interface CaseParams extends OpenedCase {
  item?: OpenedCase & { company_id?: Id };
  companyId?: Id;
  /** The page that the way back leads to. */
  from?: string;
}

/** What services know a case by. */
export function caseKeysOf({ item, companyId, ...beside }: CaseParams = {}) {
  const read = (name: keyof OpenedCase) => item?.[name] ?? beside[name];
  return {
    company_id: item?.company_id ?? companyId,
    return_id: read('return_id'),
    oi_id: read('oi_id'),
    order_id: read('order_id'),
    business_type: read('business_type'),
  };
}

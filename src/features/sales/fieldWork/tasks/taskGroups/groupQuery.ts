import type { Id } from '#/platform/navigation';
import type { PageBase } from '#/shell/sales/PageBase';

/** What a page about a group of tasks loads. */
interface GroupQuery {
  company_id: Id;
  list_type: Id;
  object_type: Id[];
  single: 1;
}

/** What such a page is opened with. */
export interface GroupParams {
  companyId: Id;
  objectType: Id[];
  list_type?: Id;
}

/** Nothing for a page that was opened without a group: it goes back. */
export function groupQuery({
  checkParams,
  params,
}: Pick<PageBase<GroupParams>, 'checkParams' | 'params'>): GroupQuery | undefined {
  let query: GroupQuery | undefined;
  checkParams(['companyId', 'objectType'], ({ companyId, objectType }) => {
    query = {
      company_id: companyId,
      list_type: params?.list_type || 1,
      object_type: objectType,
      single: 1,
    };
  });
  return query;
}

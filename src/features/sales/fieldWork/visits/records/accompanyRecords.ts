import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { type Days, visitOperations } from '../operations';
import type { VisitRecord } from '../shared/records';

const { getAccompList } = callsOf(visitOperations);

/** The visits to which the signed-in manager came along, with how many there are. */
export const accompanyRecords = () =>
  new PagedList<VisitRecord, Days | undefined, Id>({
    end: 'empty page',
    load: async ({ offset, pageSize: limit }, days) => {
      const { sales_id: accomp_id } = sessionInfo.app;
      const { list = [], count } = await getAccompList({ offset, accomp_id, limit, ...days });
      const rows = list.map(visit => ({ ...visit, visit_content: visit.comment, visit_reason: visit.desc }));
      return { rows, rest: offset === 0 ? (count?.dates ?? 0) : undefined };
    },
  });

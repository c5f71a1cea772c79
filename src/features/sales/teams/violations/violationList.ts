/*
 * Builds a list that fetches violations twenty at a time, joining the query's quarter and levels
 * with the page number for `getRecordItems`.
 */
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { violationOperations } from './operations';
import type { RecordQuery, Violation } from './records';

const { getRecordItems } = callsOf(violationOperations);

/** The violations of a quarter: a salesperson's, or without one the user's own. */
export const violationList = (search_position_id?: Id) =>
  new PagedList<Violation, RecordQuery>({
    pageSize: 20,
    load: async ({ pageNum, pageSize }, query) => {
      // Only undefined stands for the user himself; then the key is left out entirely.
      const person = search_position_id === undefined ? {} : { search_position_id };
      const answer = await getRecordItems({ ...query, ...person, curr_page: pageNum, page_size: pageSize });
      return answer.list;
    },
  });

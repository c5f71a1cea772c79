import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import type { EnterpriseRecord } from './EnterpriseRow';
import { blockOperations } from './operations';

const { getCorpList } = callsOf(blockOperations);

/** The enterprises that the user looks after, or the salesperson whom he looks at. */
export const enterpriseList = (of: { sales_id?: Id } = {}) =>
  new PagedList<EnterpriseRecord>({
    pageSize: 20,
    idOf: ({ corp_id }) => corp_id,
    load: async ({ offset, pageSize }) => (await getCorpList({ ...of, offset, limit: pageSize })).list,
  });

import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { customerOperations } from './operations';
import type { CustomerVisit } from './records';

const { getClueListByParams, getClueTeleListByParams } = callsOf(customerOperations);

/** How often a customer to be won was visited, or called. */
export const visitList = (customer: { kp_id?: Id; mock_position_id?: Id }, isOfCalls: boolean) =>
  new PagedList<CustomerVisit>({
    idOf: ({ id }) => id,
    load: async ({ pageNum: page }) => {
      const ask = isOfCalls ? getClueTeleListByParams : getClueListByParams;
      const { list: rows, total } = await ask({ ...customer, page });
      return { rows, total: total === undefined ? undefined : Number(total) };
    },
  });

import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { customerOperations } from './operations';
import type { CustomerVisit } from './records';

const { getClueListByParams, getClueTeleListByParams } = callsOf(customerOperations);

interface Asked {
  kp_id?: Id;
  /** Of the salesperson who tries to win the customer. */
  position_id?: Id;
}

/** A customer as the services are asked for him: managers say whose he is. */
export const customerOf = ({ kp_id, position_id }: Asked = {}) => ({
  kp_id,
  ...(sessionInfo.app.isManager && { mock_position_id: position_id }),
});

/** How often a customer to be won was visited, or called. */
export const visitList = (customer: ReturnType<typeof customerOf>, isOfCalls: boolean) =>
  new PagedList<CustomerVisit>({
    from: 'last page',
    idOf: ({ id }) => id,
    load: async ({ pageNum: page }) => {
      const ask = isOfCalls ? getClueTeleListByParams : getClueListByParams;
      const { list: rows, total } = await ask({ ...customer, page });
      return { rows, total };
    },
  });

import { blockOperations, type MerchantRecord } from '#/features/sales/blocks/operations';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { storeInfoOperations } from './operations';
import type { Certification } from './records';

const { getCertifyHistory } = callsOf(storeInfoOperations);
const { getCompanyList } = callsOf(blockOperations);

/** The merchants that still have to prove what they are. */
export const uncertifiedMerchants = () =>
  new PagedList<MerchantRecord>({
    load: async ({ offset, pageSize: limit }) => {
      const filter = { certify_status: [0], comp_status: [1] };
      const order = { sort_name: 3, sort_type: 1 };
      return (await getCompanyList({ filter, offset, comp_type: 1, ...order, limit })).companies;
    },
  });

/** What became of the requests of others, by the state of their review; -1 stands for all. */
export const certificationHistory = () =>
  new PagedList<Certification, number>({
    load: async ({ pageNum: current_page, pageSize: page_size }, status) => {
      const verify_status = status > -1 ? status : undefined;
      return (await getCertifyHistory({ verify_status, page_size, current_page })).rows;
    },
  });

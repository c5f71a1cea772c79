import { pageActionOperations } from '#/features/sales/merchantDetail/pageActions/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from './shared';

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(pageActionOperations, {
    assignCompany({ company_ids, bd_info }) {
      for (const company_id of company_ids) {
        const company = companyOf(companies, { company_id });
        company.ownerId = Number(bd_info.bd_id);
        company.positionId = Number(bd_info.position_id);
      }
    },
    batchAssignNeed() {},
    // For every second merchant something has been asked for already.
    getCommodityHistory: ({ claimer_id }) => ({
      items: Number(claimer_id) % 2 ? [] : [{ name: '有机番茄' }],
    }),
  });

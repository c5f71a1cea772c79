import { pageActionOperations } from '#/features/sales/merchantDetail/pageActions/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

export default (): Handlers =>
  salesAnswersTo(pageActionOperations, {
    // For every second merchant something has been asked for already.
    getCommodityHistory: ({ claimer_id }) => ({
      items: Number(claimer_id) % 2 ? [] : [{ name: '有机番茄' }],
    }),
  });

import { caseOperations } from '#/features/sales/afterSales/shared/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

export default (): Handlers =>
  salesAnswersTo(caseOperations, {
    cashierScanForAfs: () => ({ url: '/gateway/sales-h5/rules' }),
    cancelRo: () => ({}),
  });

/*
 * Accepts feedback on a goods with an empty answer; nothing is kept, so nothing can be read back.
 */
import { goodsFeedbackOperations } from '#/features/sales/goods/goodsFeedback/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = { ViewGoodFeedBack: { companyId: 800102, skuId: 3000, source: 1 } };

export default (): Handlers => salesAnswersTo(goodsFeedbackOperations, { skuFeedback: () => ({}) });

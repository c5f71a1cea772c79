/*
 * Accepts feedback on a page with an empty answer and keeps nothing of what was sent.
 */
import { pageFeedbackOperations } from '#/features/sales/start/pageFeedback/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = { ViewDebunk: { title: '商户详情页', pageSign: 'detail' } };

export default (): Handlers => salesAnswersTo(pageFeedbackOperations, { pageFeedback: () => ({}) });

/*
 * Answers what follows from a push message. Reading is stored on the run under salesperson and
 * message together, so one person's reading does not count for another; a return is shown through
 * its case's line.
 */
import { pushOperations } from '#/shell/sales/push/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { caseOf } from '../trade/afterSales/cases';
import { lineOf } from '../trade/orders/afterSales';

export default (run: SampleRun): Handlers =>
  salesAnswersTo(pushOperations, {
    messageMarkRead({ msg_id }, { sales_id }) {
      run.readMessages.add(`${sales_id}:${msg_id}`);
    },
    messageDeviceBind: () => ({}),
    afterSaleListMiddlePlan({ return_id }) {
      const line = lineOf(caseOf(run, return_id));
      return { rows: [{ name: line.name, pic: line.pic, oiListDeail: [line] }] };
    },
  });

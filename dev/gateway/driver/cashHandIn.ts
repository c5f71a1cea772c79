/*
 * Lists the cash due for the task bills of a day, breaks it down by merchant and books its
 * hand-in. Nothing is stored here but an entry in the run's doneTasks: amounts are added up anew
 * for each request, and nextStepOf decides on the label, the pay button and whether payMoney goes
 * through.
 */
import { operations } from '#/features/driver/cashHandIn/operations';
import { daysAgo } from '#dev/samples/dates';
import { linkTo } from '#dev/samples/links';
import { deliveredOf, nextStepOf, type TaskBill, taskBillOf, taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, pageOf, Refusal, type SampleRun } from '../sample';

/**
 * Evaluated once, when the module loads, and needs at least one task bill for today, or the
 * destructuring throws.
 */
const [{ taskbillNo }] = taskBillsOf(daysAgo(0));
export const sampleParams = { ViewFinancialPaymentDetails: { taskbillNo } };

/**
 * Serves as the heading row and as the widths of the value rows. The order must match the name and
 * cash pair in getDriverReceiveDetail.
 */
const columns = [
  { name: '商户', percentage: 0.7 },
  { name: '实收', percentage: 0.3 },
];

/** What a task bill waits for, where that isn't another merchant. */
const stands: Record<string, string> = { payCash: '待交款', '': '已交款' };

/** A driver owes what the merchants of a task bill have paid so far, and hands it in once he has been to all. */
export default ({ doneTasks }: SampleRun) => {
  // Gives 0 while no merchant has been delivered to.
  const cashOf = (bill: TaskBill) => deliveredOf(doneTasks, bill).reduce((sum, { cash }) => sum + cash, 0);

  function cardOf(bill: TaskBill) {
    // The step is a key of stands or a merchant's name. A name isn't found there, so the label
    // falls back to 配送中; a bill without a next step reads 已交款.
    const step = nextStepOf(doneTasks, bill) ?? '';
    const pay = {
      name: '去交款',
      buttonType: 'primary',
      actionType: 'receiverMoney',
      actionContent: bill.taskbillNo,
    };
    return {
      header: {
        taskName: bill.name,
        labels: [{ name: stands[step] ?? '配送中', colorType: step ? 1 : 3, index: 0 }],
      },
      quotas: { data: [{ name: '应交现金', current: cashOf(bill).toFixed(2), unit: '元' }] },
      opInfo: {
        data: [
          {
            name: '交款明细',
            buttonType: 'ghost-primary',
            ...linkTo(`ViewFinancialPaymentDetails?taskbillNo=${bill.taskbillNo}`),
          },
          ...(step === 'payCash' ? [pay] : []),
        ],
      },
    };
  }

  return answersTo(operations, {
    checkApply: () => ({}),

    getDriverReceiveList: body => {
      // Bills without cash so far are left out before paging.
      const bills = taskBillsOf(body.deliveryTime).filter(bill => cashOf(bill) > 0);
      return { deliveryTimeStr: body.deliveryTime, taskList: pageOf(bills.map(cardOf), body) };
    },

    payMoney: ({ taskbillNo }) => {
      const bill = taskBillOf(taskbillNo);
      // Checked again although the button is hidden at other steps, because the page may show an
      // older state.
      if (!bill || nextStepOf(doneTasks, bill) !== 'payCash')
        throw new Refusal('该任务单已交款，或还没有送完');
      doneTasks.add(`payCash:${taskbillNo}`);
      return linkTo(`ViewFinancialPaymentDetails?taskbillNo=${taskbillNo}`);
    },

    getDriverReceiveDetail: ({ taskbillNo }) => {
      const bill = taskBillOf(taskbillNo);
      if (!bill) throw new Refusal('任务单不存在');
      // The index of a value picks its column, so an amount of 12.5 lands in the second one as
      // 12.50.
      const rows = deliveredOf(doneTasks, bill).map(({ name, cash }) => ({
        row: [name, cash.toFixed(2)].map((value, column) => ({ ...columns[column], value })),
      }));
      return {
        tableList: [
          {
            header: { titleName: '现金收款', titleValue: `${cashOf(bill).toFixed(2)}元` },
            table: [{ row: columns }, ...rows],
          },
        ],
      };
    },
  });
};

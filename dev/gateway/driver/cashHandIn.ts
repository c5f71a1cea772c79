import dayjs from 'dayjs';
import { operations } from '#/features/driver/cashHandIn/operations';
import { linkTo } from '#dev/samples/links';
import { merchants } from '#dev/samples/merchants';
import { type TaskBill, taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, pageOf, Refusal } from '../sample';

const [{ taskbillNo }] = taskBillsOf(dayjs().format('YYYY-MM-DD'));
export const sampleParams = { ViewFinancialPaymentDetails: { taskbillNo } };

const columns = [
  { name: '商户', percentage: 0.5 },
  { name: '应收', percentage: 0.25 },
  { name: '实收', percentage: 0.25 },
];

const refunds = [46, 25, 15];
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What merchants paid for a task bill: what the driver hands in, and what he gave back to some of them. */
function paymentsOf({ cash }: TaskBill) {
  const others = Array.from({ length: 8 }, (_, place) => 100 + 10 * place);
  return [...others, cash + sum(refunds) - sum(others)];
}

export default () => {
  const paid = new Set<string>();

  const cardOf = ({ taskbillNo, name, cash }: TaskBill) => ({
    header: {
      taskName: name,
      labels: [{ name: paid.has(taskbillNo) ? '已交款' : '待交款', colorType: 1, index: 0 }],
    },
    quotas: { data: [{ name: '应交现金', current: cash.toFixed(2), unit: '元' }] },
    opInfo: {
      data: [
        {
          name: '交款明细',
          buttonType: 'ghost-primary',
          ...linkTo(`ViewFinancialPaymentDetails?taskbillNo=${taskbillNo}`),
        },
        ...(paid.has(taskbillNo)
          ? []
          : [
              {
                name: '去交款',
                buttonType: 'primary',
                actionType: 'receiverMoney',
                actionContent: taskbillNo,
              },
            ]),
      ],
    },
  });

  return answersTo(operations, {
    checkApply: () => ({}),

    getDriverReceiveList: body => ({
      deliveryTimeStr: body.deliveryTime,
      taskList: pageOf(taskBillsOf(body.deliveryTime).map(cardOf), body),
    }),

    payMoney: ({ taskbillNo }) => {
      if (paid.has(taskbillNo)) throw new Refusal('该任务单已交款');
      paid.add(taskbillNo);
      return {
        ...linkTo(`ViewFinancialPaymentDetails?taskbillNo=${taskbillNo}`),
      };
    },

    getDriverReceiveDetail: ({ taskbillNo }) => {
      const bill = taskBillsOf(String(taskbillNo).slice(2, 10)).find(
        known => known.taskbillNo === taskbillNo,
      );
      if (!bill) throw new Refusal('任务单不存在');
      const tableOf = (titleName: string, amounts: number[], sign = '') => ({
        header: { titleName, titleValue: `${sign}${sum(amounts).toFixed(2)}元` },
        table: [
          { row: columns },
          ...amounts.map((amount, place) => ({
            row: [merchants[place].name, amount.toFixed(2), amount.toFixed(2)].map((value, column) => ({
              ...columns[column],
              value,
            })),
          })),
        ],
      });
      return { tableList: [tableOf('现金收款', paymentsOf(bill)), tableOf('退款抵扣', refunds, '-')] };
    },
  });
};

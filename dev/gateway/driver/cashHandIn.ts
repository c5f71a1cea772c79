import { operations } from '#/features/driver/cashHandIn/operations';
import { linkTo } from '#dev/samples/links';
import { type TaskBill, taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, pageOf, Refusal } from '../sample';

export const sampleParams = { ViewFinancialPaymentDetails: { taskbillNo: 'PS202612231' } };

const columns = [
  { name: '商户', percentage: 0.5 },
  { name: '应收', percentage: 0.25 },
  { name: '实收', percentage: 0.25 },
];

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

    getDriverReceiveDetail: () => ({
      tableList: ['现金收款', '退款抵扣'].map((titleName, place) => {
        const merchants = Array.from({ length: place ? 3 : 9 }, (_, index) => [
          `商户${index + 1}`,
          `${120 + index * 35}.00`,
          `${120 + index * 35}.00`,
        ]);
        return {
          header: { titleName, titleValue: place ? '-86.00元' : '2340.00元' },
          table: [
            { row: columns },
            ...merchants.map(cells => ({ row: cells.map((value, i) => ({ ...columns[i], value })) })),
          ],
        };
      }),
    }),
  });
};

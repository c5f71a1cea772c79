import { exchangeOperations } from '#/features/sales/afterSales/exchange/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, salesAnswersTo } from '../../sample';

const [{ price }] = goods;
/** Above this quantity the merchant pays a difference, below it he gets one back. */
const ASKED = 2;

export default (): Handlers => {
  let lastCase = 950000;
  return salesAnswersTo(exchangeOperations, {
    afsCreate: () => ({ return_id: ++lastCase }),
    exchangeGoodsIfPick: ({ supply_num }) =>
      supply_num > ASKED
        ? { take_delivery: true, take_delivery_memo: '换货量较大，司机将上门取回原商品' }
        : { take_delivery: false },
    getDriverBankInfo: () => ({ bank_info: '工商银行（尾号6021）' }),
    getRepInfoCrmByReturnId: ({ return_id }) => ({
      return_id,
      replenish_task_no: `HH${return_id}`,
      replenish_order_no: `BH${return_id}`,
      replenish_order_item_id: return_id + 1,
      amount_total: ASKED * price,
      receipt_flag: 1,
    }),
    getShouldPayAmount({ purchase_weight }) {
      const difference = purchase_weight - ASKED;
      return {
        amount: (Math.abs(difference) * price).toFixed(2),
        amount_status: Math.sign(difference),
      };
    },
    checkPremiumStrategy: ({ reimbursement_amount, purchase_weight }) =>
      reimbursement_amount > purchase_weight * price * 10
        ? { reply_code: 0, reply_desc: '购买金额过高，请核对后再提交' }
        : { reply_code: 1 },
    finishCommit: () => ({}),
  });
};

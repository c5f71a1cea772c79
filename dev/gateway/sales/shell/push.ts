import { pushOperations } from '#/shell/sales/push/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';

export default ({ companies, readMessages }: SampleRun): Handlers =>
  salesAnswersTo(pushOperations, {
    messageMarkRead({ msg_id }) {
      readMessages.add(Number(msg_id));
    },
    afterSaleListMiddlePlan({ company_id, return_id }) {
      const company = companies.find(({ id }) => id === Number(company_id));
      if (!company) throw new Refusal('没有找到该售后单');
      const { name, picture, price, unit } = goods[Number(return_id) % goods.length];
      const line = { return_id, company_id, name, img: picture, receive_price_num: `2${unit}` };
      return { rows: [{ name, pic: picture, oiListDeail: [{ ...line, receive_amount: price * 2 }] }] };
    },
  });

import { afterSalesOperations } from '#/features/sales/afterSales/operations';
import type { AfterSaleApplyItem } from '#/features/sales/afterSales/records';
import { goods } from '#dev/samples/goods';
import { type Handlers, salesAnswersTo } from '../sample';

const [carrot] = goods;
const item: AfterSaleApplyItem = {
  order_id: 920001,
  company_id: 800100,
  oi_id: 93001,
  ssu_id: 501,
  sku_id: 301,
  sku_name: carrot.name,
  item_pic: carrot.picture,
  real_goods_num: 12,
  price_unit: carrot.unit,
  real_goods_amount: 21.6,
  ssu: [{ price: carrot.price }],
  tags: [{ name: '次日达', color: '#3072F6' }],
};

export const sampleParams = {
  ViewReturnApplay: { item, formData: { order_id: item.order_id, company_id: item.company_id } },
};

const reasons = [
  {
    label: '质量问题',
    value: 1,
    children: [
      { label: '变质腐烂', value: 101 },
      { label: '临近保质期', value: 102 },
      { label: '包装破损', value: 103 },
    ],
  },
  {
    label: '配送问题',
    value: 2,
    children: [
      { label: '送错商品', value: 201 },
      { label: '送货太晚', value: 202 },
    ],
  },
];

export default (): Handlers => {
  let lastCase = 940000;
  return salesAnswersTo(afterSalesOperations, {
    getReturnReason: () => ({ reasons }),
    getAllReturnPayment: () => ({
      return_pay_way: [
        { name: '原路退回', value: 3, isAvailable: 1 },
        { name: '优惠券', value: 1, isAvailable: 1 },
        { name: '银行卡', value: 2, isAvailable: 0 },
      ],
      isWhiteBarPay: false,
    }),
    returnSubmit: () => ({ id: ++lastCase, msg: '退货申请已提交' }),
    afsEdit: () => ({}),
  });
};

import { afterSalesOperations } from '#/features/sales/trade/afterSales/operations';
import type { AfterSaleApplyItem } from '#/features/sales/trade/afterSales/records';
import { goods } from '#dev/samples/goods';
import { type Handlers, salesAnswersTo } from '../../sample';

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

const formData = { order_id: item.order_id, company_id: item.company_id };

export const sampleParams = {
  ViewApply: { companyId: item.company_id, orderId: item.order_id },
  ViewApplyType: { goodContent: item },
  ViewReturnTypeSel: { item, formData, company_id: item.company_id },
  ViewReturnApplay: { item, formData },
  ViewCompensateApply: { item: { ...item, business_type: 4 }, formData },
  ViewPromiseCompensateApply: { item: { ...item, business_type: 4 } },
  ViewReplenishGoods: { item: { ...item, business_type: 5 } },
  ViewReplenishInfo: { item: { ...item, business_type: 5, return_id: 940001 } },
  ViewApplySuccess: { item: { ...item, business_type: 5, return_id: 940001 }, type: '3' },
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
    afsBeforeCreate: () => ({
      allow_return_num: item.real_goods_num,
      channel: 2,
      refund_payment_type: [
        { id: 3, name: '原路退回' },
        { id: 1, name: '优惠券' },
      ],
      compensate_promise_type: [
        { id: 1, name: '晚点' },
        { id: 2, name: '品质问题' },
        { id: 3, name: '缺斤短两' },
      ],
      compensate_max_ratio: 10,
      resend_type: [
        { id: 1, name: '不取货' },
        { id: 2, name: '隔日取货' },
      ],
    }),
    getAfterSaleRule: ({ type }) => ({
      version: 3,
      contents:
        type === 'repair'
          ? '1、请先与商户确认数量，再提交申请。\n2、照片须能看清商品、问题部位和包装。\n3、提交后请在当天完成换货或补货。'
          : '1、购买凭证须能看清日期、商品和金额。\n2、购买金额不得高于平台售价的1.2倍。\n3、报销将在3个工作日内到账。',
    }),
    calculateRefundAmount: ({ return_num, compensate_promise_ratio }) => ({
      compensate_amount: (return_num * compensate_promise_ratio * carrot.price).toFixed(2),
    }),
    returnSubmit: () => ({ id: ++lastCase, msg: '退货申请已提交' }),
    compensateSubmitV2: () => ({ id: ++lastCase }),
    promiseCompensateSubmit: () => ({ id: ++lastCase }),
    afsEdit: ({ return_id }) => ({ id: return_id }),
  });
};

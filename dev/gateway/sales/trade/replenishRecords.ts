import dayjs from 'dayjs';
import {
  type ReplenishRecord,
  replenishRecordOperations,
} from '#/features/sales/trade/replenishRecords/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from '../merchants/merchantDetail/shared';

const PAGE = 5;

/** The last one is a gift. */
const orderLines = goods.slice(0, 3).map(({ name, picture, price, unit }, index) => ({
  oi_id: 930000 + index,
  item_pic: picture,
  sku_name: name,
  ssu: [{ price, format: unit, num: 5 }],
  sku_total_num: 5,
  price_unit: unit,
  sku_total: (price * 5).toFixed(2),
  oi_price_for_replenish: {
    origin_price: index < 2 ? price : 0,
    omc_order_id: 880000,
    omc_order_item_id: 880100 + index,
  },
}));

export default ({ companies }: SampleRun): Handlers => {
  const paid = new Set<unknown>();
  const records = Array.from({ length: 8 }, (_, index): ReplenishRecord => {
    const lines = goods.slice(index, index + 1 + (index % 3));
    return {
      replenishOrderNo: 7400 + index,
      goodsOrderId: 88_000 + (index % 4),
      accept_time: dayjs().subtract(index, 'day').format('YYYY-MM-DD 08:mm'),
      payStatus: index % 2,
      customerPayTotal: lines.reduce((sum, { price }) => sum + price, 0).toFixed(2),
      oiList: lines.map(({ name, picture, price, unit }) => ({
        item_pic: picture,
        sku_name: name,
        ssu: { price, format: unit, num: 1 },
      })),
    };
  });

  return salesAnswersTo(replenishRecordOperations, {
    fetchReplenishOrderDetailList: () => ({ order_item: orderLines }),
    submitReplenishApply: () => ({ url: '/gateway/sales-h5/rules', replenish_order_id: 7400 }),
    fetchReplenishDetailList: ({ page }) => ({
      data: { rows: records.slice((page - 1) * PAGE, page * PAGE) },
    }),
    fetchReplenishDetail(body) {
      const record = records.find(({ replenishOrderNo }) => replenishOrderNo === body.replenish_order_no);
      if (!record) throw new Refusal('补货记录不存在');
      const { oiList = [], customerPayTotal, replenishOrderNo, payStatus } = record;
      return {
        company_name: companyOf(companies, body).name,
        order_id: record.goodsOrderId,
        order_items: oiList.map(({ ssu, ...line }, index) => ({
          ...line,
          ...ssu,
          oi_id: index,
          replenish_info: { replenishment_weight: `1${ssu?.format}`, customer_pay_total: ssu?.price },
        })),
        replenish_order: {
          pay_status: paid.has(replenishOrderNo) ? 1 : payStatus,
          customer_pay_total: customerPayTotal,
          seller_pay_total: customerPayTotal,
          replenish_order_no: replenishOrderNo,
          accept_time_str: record.accept_time,
          bank_info: '招商银行（尾号6612）',
          remark: '司机漏送，老板中午等着用',
          replenish_images: oiList.map(({ item_pic }) => item_pic).join(','),
        },
      };
    },
    getReplenishCashierScan({ replenish_order_id }) {
      paid.add(replenish_order_id);
      return { url: '/gateway/sales-h5/rules' };
    },
  });
};

export const sampleParams = {
  ViewReplenishGoodsPickList: { companyId: 800100, orderId: 88_000 },
  ViewFillReplenishInfo: {
    companyId: 800100,
    orderId: 88_000,
    lines: orderLines.slice(0, 2).map(line => ({ ...line, weight: '2' })),
  },
  ViewReplenishRecord: { companyId: 800100 },
  ViewReplenishRecordDetail: { companyId: 800100, orderId: 88_000, replenishOrderNo: 7400 },
};

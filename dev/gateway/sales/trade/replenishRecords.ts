import dayjs from 'dayjs';
import {
  type ReplenishDetail,
  type ReplenishRecord,
  replenishRecordOperations,
} from '#/features/sales/trade/replenishRecords/operations';
import { pastMoment } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { cashierOf } from '../../webPages';
import { companyOf } from '../merchants/merchantDetail/shared';
import { orderInfo } from './orders/details';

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

export default (run: SampleRun): Handlers => {
  const { companies, paidBills } = run;
  const records = Array.from({ length: 8 }, (_, index): ReplenishRecord => {
    const lines = goods.slice(index, index + 1 + (index % 3));
    return {
      replenishOrderNo: 7400 + index,
      goodsOrderId: 88_000 + (index % 4),
      accept_time: pastMoment(dayjs().subtract(index, 'day'), '08:40'),
      payStatus: index % 2,
      customerPayTotal: lines.reduce((sum, { price }) => sum + price, 0).toFixed(2),
      oiList: lines.map(({ name, picture, price, unit }) => ({
        item_pic: picture,
        sku_name: name,
        ssu: { price, format: unit, num: 1 },
      })),
    };
  });

  /** What salespeople have told about the records that they made, by their numbers. */
  const claims = new Map<unknown, ReplenishDetail['replenish_order']>();

  const payStatusOf = ({ replenishOrderNo, payStatus }: ReplenishRecord) =>
    paidBills.has(String(replenishOrderNo)) ? 1 : payStatus;

  return salesAnswersTo(replenishRecordOperations, {
    getOrderItemsReplenishInfo: body =>
      (orderInfo(run, body).order_item ?? []).flatMap(({ replenish_order_info: info }) => info ?? []),
    fetchReplenishOrderDetailList: () => ({ order_item: orderLines }),
    submitReplenishApply({ order_id, order_item_list, remark, images }) {
      const replenish_order_id = 7400 + records.length;
      const sumOf = (price: 'origin_price' | 'saler_price') =>
        order_item_list.reduce((sum, line) => sum + line.weight * Number(line[price]), 0).toFixed(2);
      claims.set(replenish_order_id, {
        remark,
        replenish_images: images.join(','),
        seller_pay_total: sumOf('saler_price'),
      });
      records.unshift({
        replenishOrderNo: replenish_order_id,
        goodsOrderId: Number(order_id),
        accept_time: dayjs().format('YYYY-MM-DD HH:mm'),
        payStatus: 0,
        customerPayTotal: sumOf('origin_price'),
        oiList: order_item_list.flatMap(({ oi_id, weight }) =>
          orderLines
            .filter(line => line.oi_id === oi_id)
            .map(({ ssu: [unit], ...line }) => ({ ...line, ssu: { ...unit, num: weight } })),
        ),
      });
      return { url: cashierOf(replenish_order_id ?? ''), replenish_order_id };
    },
    fetchReplenishDetailList: ({ page }) => ({
      data: {
        rows: records
          .slice((page - 1) * PAGE, page * PAGE)
          .map(record => ({ ...record, payStatus: payStatusOf(record) })),
      },
    }),
    fetchReplenishDetail(body) {
      const record = records.find(({ replenishOrderNo }) => replenishOrderNo === body.replenish_order_no);
      if (!record) throw new Refusal('补货记录不存在');
      const { oiList = [], customerPayTotal, replenishOrderNo } = record;
      return {
        company_name: companyOf(companies, body).name,
        order_id: record.goodsOrderId,
        order_items: oiList.map(({ ssu, ...line }, index) => ({
          ...line,
          ...ssu,
          oi_id: index,
          replenish_info: {
            replenishment_weight: `${ssu?.num}${ssu?.format}`,
            customer_pay_total: (Number(ssu?.num) * Number(ssu?.price)).toFixed(2),
          },
        })),
        replenish_order: {
          pay_status: payStatusOf(record),
          customer_pay_total: customerPayTotal,
          seller_pay_total: customerPayTotal,
          replenish_order_no: replenishOrderNo,
          accept_time_str: record.accept_time,
          bank_info: '招商银行（尾号6612）',
          remark: '司机漏送，老板中午等着用',
          replenish_images: oiList.map(({ item_pic }) => item_pic).join(','),
          ...claims.get(replenishOrderNo),
        },
      };
    },
    getReplenishCashierScan: ({ replenish_order_id }) => ({ url: cashierOf(replenish_order_id ?? '') }),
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

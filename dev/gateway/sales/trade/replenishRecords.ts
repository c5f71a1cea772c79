/*
 * Answers buying missing goods for a merchant: what can be bought, the application, the records
 * and their details. An application leaves three traces under one number: what the salesperson
 * claims, a record at the top of the merchant's list, and a case for each line, which carries the
 * bill. Records and claims live in maps of this closure, so they last as long as the handlers made
 * for a run. Whether a record is paid is worked out on reading, from the paid bills of the run.
 */
import dayjs from 'dayjs';
import {
  type ReplenishDetail,
  type ReplenishRecord,
  replenishRecordOperations,
} from '#/features/sales/trade/replenishRecords/operations';
import { caseStates, resendTypes } from '#dev/samples/cases';
import { type SampleCompany, sampleCompanies } from '#dev/samples/companies';
import { ordersOf, type SampleOrder } from '#dev/samples/orders';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { cashierOf } from '../../webPages';
import { companyOf } from '../merchants/merchantDetail/shared';
import { bankOf, fileCase } from './afterSales/cases';
import { lineId, orderInfo, orderOf } from './orders/details';

const PAGE = 5;

/** What a merchant has ordered, as it can be bought for him; the third kind of goods is a gift. */
const replenishable = (company: SampleCompany, order: SampleOrder) =>
  order.lines.map(({ name, picture, price, unit, num }, index) => ({
    oi_id: lineId(company, index),
    item_pic: picture,
    sku_name: name,
    ssu: [{ price, format: unit, num }],
    sku_total_num: num,
    price_unit: unit,
    sku_total: (price * num).toFixed(2),
    oi_price_for_replenish: {
      origin_price: index === 2 ? 0 : price,
      omc_order_id: order.id,
      omc_order_item_id: lineId(company, index),
    },
  }));

/** Something was bought for some merchants after their last orders. */
const pastRecords = (company: SampleCompany) =>
  ordersOf(company)
    .slice(4, 4 + [8, 0, 2, 1][company.id % 4])
    .map((order, index): ReplenishRecord => {
      // One, two or three kinds of goods by turns. How many records there are depends on the
      // merchant's id: up to eight if it divides by 4, none if it leaves 1.
      const lines = order.lines.slice(0, 1 + (index % 3));
      return {
        replenishOrderNo: company.id * 100 + index,
        goodsOrderId: order.id,
        accept_time: dayjs(order.date).add(1, 'day').format('YYYY-MM-DD 11:40'),
        payStatus: index % 2,
        customerPayTotal: lines.reduce((sum, { price }) => sum + price, 0).toFixed(2),
        oiList: lines.map(({ name, picture, price, unit }) => ({
          item_pic: picture,
          sku_name: name,
          ssu: { price, format: unit, num: 1 },
        })),
      };
    });

export default (run: SampleRun): Handlers => {
  const { companies, paidBills } = run;
  // Keeps the list of each merchant from the first request on. Applications are put into that same
  // array, so building it anew would lose them.
  const known = new Map<number, ReplenishRecord[]>();
  const recordsOf = (body: RequestBody) => {
    const company = companyOf(companies, body);
    const records = known.get(company.id) ?? pastRecords(company);
    known.set(company.id, records);
    return records;
  };

  /** What salespeople have told about the records that they made, by their numbers. */
  const claims = new Map<unknown, ReplenishDetail['replenish_order']>();

  // Bills are known by text, hence the conversion. A paid bill wins over the status in the record,
  // which itself is never updated.
  const payStatusOf = ({ replenishOrderNo, payStatus }: ReplenishRecord) =>
    paidBills.has(String(replenishOrderNo)) ? 1 : payStatus;

  return salesAnswersTo(replenishRecordOperations, {
    // Lines with nothing to replenish give an empty array, which flatMap drops.
    getOrderItemsReplenishInfo: body =>
      (orderInfo(run, body).order_item ?? []).flatMap(({ replenish_order_info: info }) => info ?? []),
    fetchReplenishOrderDetailList(body) {
      const company = companyOf(companies, body);
      return { order_item: replenishable(company, orderOf(company, body.order_id)) };
    },
    submitReplenishApply(body, { sales_name: applicant }) {
      const { order_id, order_item_list, remark, images } = body;
      const company = companyOf(companies, body);
      const records = recordsOf(body);
      // The past records use the numbers from 0 up, so the length is the next free one: after
      // eight records merchant 800100 gets 80010008. It must be read before the new record goes
      // in, and holds only while none is removed.
      const replenish_order_id = company.id * 100 + records.length;
      // 2 at 3.5 and 1 at 4 give "11.00". A gift has an origin_price of 0 and adds nothing to what
      // the customer pays.
      const sumOf = (price: 'origin_price' | 'saler_price') =>
        order_item_list.reduce((sum, line) => sum + line.weight * Number(line[price]), 0).toFixed(2);
      // Stored under the number of the record, where the details look it up.
      claims.set(replenish_order_id, {
        remark,
        replenish_images: images.join(','),
        seller_pay_total: sumOf('saler_price'),
      });
      // Put in front, so the newest comes first. Each chosen line is looked up in the order by its
      // id, its one unit is taken out of the array, and the weight replaces the number once
      // ordered. An id that the order lacks adds nothing.
      records.unshift({
        replenishOrderNo: replenish_order_id,
        goodsOrderId: Number(order_id),
        accept_time: dayjs().format('YYYY-MM-DD HH:mm'),
        payStatus: 0,
        customerPayTotal: sumOf('origin_price'),
        oiList: order_item_list.flatMap(({ oi_id, weight }) =>
          replenishable(company, orderOf(company, order_id))
            .filter(line => line.oi_id === oi_id)
            .map(({ ssu: [unit], ...line }) => ({ ...line, ssu: { ...unit, num: weight } })),
        ),
      });
      // Each line becomes a case of its own with its own claim, but the bill is that of the whole
      // application: all its cases share one number and one total. The number is turned into text,
      // as payStatusOf looks for it.
      for (const { oi_id, weight: quantity, saler_price } of order_item_list)
        fileCase(
          run,
          { ...body, oi_id, business_type: 6 },
          {
            quantity,
            resendType: resendTypes.replenishment,
            remark,
            pictures: images,
            applicant,
            state: caseStates.toCollect,
            claim: {
              quantity,
              amount: Number((quantity * saler_price).toFixed(2)),
              at: dayjs().format('YYYY-MM-DD HH:mm'),
            },
            bill: { id: String(replenish_order_id), amount: Number(sumOf('origin_price')) },
          },
        );
      return { url: cashierOf(replenish_order_id), replenish_order_id };
    },
    // Pages count from 1, so page 2 takes positions 5 to 9. The status goes into copies and leaves
    // the kept records as they are.
    fetchReplenishDetailList: ({ page, ...body }) => ({
      data: {
        rows: recordsOf(body)
          .slice((page - 1) * PAGE, page * PAGE)
          .map(record => ({ ...record, payStatus: payStatusOf(record) })),
      },
    }),
    async fetchReplenishDetail(body, person) {
      // Works without the list having been opened, as recordsOf builds the records when they are
      // first needed.
      const record = recordsOf(body).find(
        ({ replenishOrderNo }) => replenishOrderNo === Number(body.replenish_order_no),
      );
      if (!record) throw new Refusal('补货记录不存在');
      const { oiList = [], customerPayTotal, replenishOrderNo } = record;
      // Order matters in the spreads: the unit's price, format and num join the line, then the
      // index replaces the line's own oi_id. In the same way a stored claim comes last and
      // overrides the remark, pictures and seller's total above it, while a past record has no
      // claim and keeps them. Two bags at 3.5 read "2袋" and "7.00".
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
          bank_info: await bankOf(run, person),
          remark: '司机漏送，老板中午等着用',
          replenish_images: oiList.map(({ item_pic }) => item_pic).join(','),
          ...claims.get(replenishOrderNo),
        },
      };
    },
    getReplenishCashierScan: ({ replenish_order_id }) => ({ url: cashierOf(replenish_order_id ?? '') }),
  });
};

/**
 * Worked out on loading, so the first sample merchant must have a past record; without one,
 * reading its order below would throw.
 */
const [merchant] = sampleCompanies();
const [record] = pastRecords(merchant);
const order = { companyId: merchant.id, orderId: Number(record.goodsOrderId) };
export const sampleParams = {
  ViewReplenishGoodsPickList: order,
  ViewFillReplenishInfo: {
    ...order,
    lines: replenishable(merchant, orderOf(merchant, order.orderId))
      .slice(0, 2)
      .map(line => ({ ...line, weight: '2' })),
  },
  ViewReplenishRecord: { companyId: merchant.id },
  ViewReplenishRecordDetail: { ...order, replenishOrderNo: record.replenishOrderNo },
};

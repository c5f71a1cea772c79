/*
 * Answers what salespeople ask about single orders: the way of the goods, the details,
 * confirmation by a code, whether a complaint is possible, the suppliers and past after-sale
 * cases. Handlers that need the merchant find him by the request, and orderOf then picks the
 * order, falling back on the merchant's first one for an unknown number. Confirming an order is
 * the step that changes state: it adds to the merchant's confirmedOrders.
 */
import dayjs from 'dayjs';
import { type OrderTrack, orderOperations } from '#/features/sales/trade/orders/operations';
import type { SampleCompany } from '#dev/samples/companies';
import { pastMoment } from '#dev/samples/dates';
import type { SampleOrder } from '#dev/samples/orders';
import { pageOf, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { orderStates, stateOf } from '../merchants/merchantDetail/orders';
import { companyOf } from '../merchants/merchantDetail/shared';
import { afterSaleRows } from './orders/afterSales';
import { complaintRefusal, orderInfo, orderOf } from './orders/details';

/**
 * The latest step stands first, as in the track; the last one also serves alone for orders that
 * wait to be packed.
 */
const steps = ['您的订单已装车，准备出库', '您的订单在南站仓完成分拣', '您的订单已付款，等待仓库处理'];

/** An order comes on the next morning. What lies between fills the time until then. */
function trackOf(company: SampleCompany, order: SampleOrder): OrderTrack {
  const state = stateOf(company, order);
  const isUnderWay = state === orderStates.underWay;
  // Orders that have not left yet get one note at the time of ordering, and no driver. Below this
  // only orders under way or done remain.
  if (!isUnderWay && state !== orderStates.done) {
    const note = state === orderStates.waiting ? steps[2] : '您的订单已提交，等待商户确认';
    return { order_trace: [{ note, datetime: order.date }], tms: { status_name: state.show_name } };
  }
  const paid = dayjs(order.date);
  const end = dayjs(pastMoment(paid.add(1, 'day'), isUnderWay ? '06:10' : '09:30'));
  const notes = [isUnderWay ? '司机王师傅正在为您配送' : '您的订单已送达', ...steps];
  // The notes run backwards from the end in equal parts. Four notes make three gaps, so with 24
  // hours in between they lie 0, 8, 16 and 24 hours before the end, the last exactly on the
  // payment.
  return {
    order_trace: notes.map((note, index) => ({
      note,
      show_map: isUnderWay && index === 0,
      datetime: end.subtract((end.diff(paid) * index) / steps.length).format('YYYY-MM-DD HH:mm'),
    })),
    tms: {
      status_name: state.show_name,
      expect_delivery_time: isUnderWay ? '预计今天送达' : '',
      logistics_campany: '承运商：自营配送',
      tms_host: '/gateway/sales-h5/rules',
    },
    driver_info: { deliverer_name: '王师傅', deliverer_phone: '13900012345' },
  };
}

export default (run: SampleRun) => {
  const find = (body: RequestBody) => companyOf(run.companies, body);
  return salesAnswersTo(orderOperations, {
    getOrderPath: body => trackOf(find(body), orderOf(find(body), body.order_id)),
    fetchOrderDetail: body => orderInfo(run, body),
    sendMsg: () => ({}),
    verifyMsg(body) {
      // Compared as text, so the code may come as a number too. A wrong one is refused before the
      // merchant is touched.
      if (String(body.code) !== '8888') throw new Refusal('验证码错误（示例商户收到的是8888）');
      const company = find(body);
      company.confirmedOrders = [...(company.confirmedOrders ?? []), Number(body.order_id)];
      return {};
    },
    // Code 1 allows the complaint; 0 comes with the reason against it.
    checkOrderCanAfterSale(body) {
      const msg = complaintRefusal(find(body), orderOf(find(body), body.order_id));
      return msg ? { code: 0, msg } : { code: 1 };
    },
    // The ids follow the position of a line in the order, and the second line has two suppliers to
    // choose from.
    getSupplierList: body =>
      orderOf(find(body), body.order_id).lines.map(({ name, picture, price, unit }, index) => ({
        oi_id: 93001 + index,
        item_pic: picture,
        sku_name: name,
        price_unit: String(price),
        format: unit,
        supplier_info: [
          { supplier_name: '北京新发地鲜蔬农产品供应链管理有限公司', supplier_id: 6101 + index },
          ...(index === 1 ? [{ supplier_name: '顺义粮油批发部', supplier_id: 6201 }] : []),
        ],
      })),
    afterSaleList: body => ({
      rows: pageOf(afterSaleRows(run, find(body)), { pageNum: body.page, pageSize: body.per_page }),
    }),
  });
};

const order = { companyId: 800100, orderId: 800100999 };
export const sampleParams = {
  ViewOrderPath: order,
  ViewOrderDetail: order,
  ViewSupplierList: order,
  ViewOrderList: { companyId: 800101 },
};

import dayjs from 'dayjs';
import { type OrderTrack, orderOperations } from '#/features/sales/trade/orders/operations';
import type { SampleOrder } from '#dev/samples/orders';
import { pageOf, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { stateOf } from '../merchants/merchantDetail/orders';
import { companyOf } from '../merchants/merchantDetail/shared';
import { afterSaleRows } from './orders/afterSales';
import { orderInfo, orderOf } from './orders/details';

const steps = ['您的订单已装车，准备出库', '您的订单在南站仓完成分拣', '您的订单已付款，等待仓库处理'];

/** An order is paid at once, and comes on a morning after that. What lies between fills the time until now. */
function trackOf(order: SampleOrder): OrderTrack {
  const now = dayjs();
  const isUnderWay = stateOf(order).show_name === '配送中';
  const paid = dayjs(order.date);
  const morning = (day: dayjs.Dayjs) => day.add(1, 'day').hour(9).minute(30);
  const arrival = morning(isUnderWay ? now : paid);
  const end = isUnderWay ? now : arrival;
  const notes = [isUnderWay ? '司机王师傅正在为您配送' : '您的订单已送达', ...steps];
  return {
    order_trace: notes.map((note, index) => ({
      note,
      show_map: isUnderWay && index === 0,
      datetime: end.subtract((end.diff(paid) * index) / steps.length).format('YYYY-MM-DD HH:mm'),
    })),
    tms: {
      status_name: isUnderWay ? '配送中' : '已送达',
      expect_delivery_time: isUnderWay ? `预计${arrival.format('M月D日HH:mm')}前送达` : '',
      logistics_campany: '承运商：自营配送',
      tms_host: '/gateway/sales-h5/rules',
    },
    driver_info: { deliverer_name: '王师傅', deliverer_phone: '13900012345' },
  };
}

export default ({ companies, cases }: SampleRun) => {
  const find = (body: RequestBody) => companyOf(companies, body);
  return salesAnswersTo(orderOperations, {
    getOrderPath: body => trackOf(orderOf(find(body), body.order_id)),
    fetchOrderDetail: body => orderInfo(find(body), body.order_id),
    sendMsg: () => ({}),
    verifyMsg(body) {
      if (String(body.code) !== '8888') throw new Refusal('验证码错误');
      return {};
    },
    // Merchants have some days for that.
    checkOrderCanAfterSale: body =>
      Number(body.order_id) % 10 < 5 ? { code: 0, msg: '该订单已超过售后时效' } : { code: 1 },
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
      rows: pageOf(afterSaleRows(find(body), cases), { pageNum: body.page, pageSize: body.per_page }),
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

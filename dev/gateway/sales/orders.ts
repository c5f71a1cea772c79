/*
 * Answers where an order is with one fixed delivery story, whatever order is asked for. Only the
 * times move, since they are reckoned from now.
 */
import dayjs from 'dayjs';
import { orderOperations } from '#/features/sales/orders/operations';
import { type Handlers, salesAnswersTo } from '../sample';

const steps = [
  { note: '司机王师傅正在为您配送，预计09:30前送达', show_map: true },
  { note: '您的订单已装车，准备出库' },
  { note: '您的订单在南站仓完成分拣' },
  { note: '您的订单已付款，等待仓库处理' },
];

export default (): Handlers =>
  salesAnswersTo(orderOperations, {
    // Steps run from newest to oldest, 3 hours apart: the first is stamped now, the fourth 9 hours
    // ago.
    getOrderPath: () => ({
      order_trace: steps.map((step, index) => ({
        ...step,
        datetime: dayjs()
          .subtract(index * 3, 'hour')
          .format('YYYY-MM-DD HH:mm'),
      })),
      tms: {
        status_name: '配送中',
        expect_delivery_time: '预计今天09:30前送达',
        logistics_campany: '承运商：自营配送',
        tms_host: '/gateway/sales-h5/rules',
      },
      driver_info: { deliverer_name: '王师傅', deliverer_phone: '13900012345' },
    }),
  });

export const sampleParams = { ViewOrderPath: { companyId: 800100, orderId: 800100999 } };

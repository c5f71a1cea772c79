import dayjs from 'dayjs';
import { operations } from '#/features/driver/grabOrder/operations';
import { linkTo } from '#dev/samples/links';
import { merchants } from '#dev/samples/merchants';
import { answersTo, Refusal } from '../sample';

const cities = ['北京市', '天津市', '廊坊市', '保定市', '张家口市', '唐山市'];

export const sampleParams = { ViewGrabOrderDetail: { orderId: 1 } };

/** Another driver is quicker with every third order. */
export default () => {
  const open = new Set(Array.from({ length: 12 }, (_, index) => index + 1));
  return answersTo(operations, {
    getOrderTaskList: () => ({
      titleName: '抢单中心',
      rightName: '我的抢单',
      actionType: 'page',
      actionContent: 'native://QDZX/MyOrders',
      taskList: [...open].map(orderId => ({
        releaseTime: dayjs().subtract(orderId, 'hour').unix(),
        startCity: cities[0],
        endCity: cities[1 + (orderId % 5)],
        deliveryTime: dayjs().add(1, 'day').unix(),
        goodWeight: `${(orderId * 0.7 + 1).toFixed(1)}吨`,
        carModal: orderId % 2 ? '4.2米厢式货车' : '6.8米冷藏车',
        fare: `${380 + orderId * 25}元`,
        handleButtons: {
          data: [
            {
              name: '详情',
              buttonType: 'ghost-primary',
              ...linkTo(`ViewGrabOrderDetail?orderId=${orderId}`),
            },
            { name: '抢单', buttonType: 'primary', actionType: 'upload', actionContent: { orderId } },
          ],
        },
      })),
    }),

    grabOrder: ({ orderId }) => {
      if (!open.delete(orderId) || orderId % 3 === 0) throw new Refusal('该订单已被抢走');
    },

    getOrderDetail: () => ({
      taskList: [
        { status: '0', name: '朝阳分拨中心', address: '北京市朝阳区王四营乡19号' },
        ...merchants.slice(0, 4).map(({ name, address }) => ({ status: '1', name, address })),
      ],
    }),
  });
};

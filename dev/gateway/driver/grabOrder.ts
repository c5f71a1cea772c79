/*
 * Offers twelve sample freight orders and lets the driver try to grab them. The open order numbers
 * live in a set created per run; the list is drawn from it, and a grab takes a number out. Route,
 * weight, truck and fare are computed from the order number, so nothing else has to be stored.
 */
import dayjs from 'dayjs';
import { operations } from '#/features/driver/grabOrder/operations';
import { linkTo } from '#dev/samples/links';
import { answersTo, Refusal } from '../sample';

const START = { name: '朝阳分拨中心', address: '北京市朝阳区王四营乡19号' };
const depots = [
  { city: '天津市', name: '武清分拨中心', address: '天津市武清区京滨大道21号' },
  { city: '廊坊市', name: '安次分拨中心', address: '廊坊市安次区龙河工业园富康道6号' },
  { city: '保定市', name: '莲池分拨中心', address: '保定市莲池区长城北大街2818号' },
  { city: '张家口市', name: '宣化分拨中心', address: '张家口市宣化区钟楼大街59号' },
  { city: '唐山市', name: '路南分拨中心', address: '唐山市路南区南新东道102号' },
];
/**
 * Maps an order to a depot by remainder: order 7 gives 7 % 5 = 2, the third depot. `Number` also
 * accepts ids that arrive as text.
 */
const depotOf = (orderId: unknown) => depots[Number(orderId) % depots.length];

export const sampleParams = { ViewGrabOrderDetail: { orderId: 1 } };

/** Another driver is quicker with every third order. */
export default () => {
  const open = new Set(Array.from({ length: 12 }, (_, index) => index + 1));
  // Fixed once per run, so that release and delivery times don't move with each reload of the
  // list.
  const begin = dayjs();
  return answersTo(operations, {
    getOrderTaskList: () => ({
      titleName: '抢单中心',
      rightName: '我的抢单',
      actionType: 'page',
      actionContent: 'native://QDZX/MyOrders',
      taskList: [...open].map(orderId => ({
        releaseTime: begin.subtract(orderId, 'hour').unix(),
        startCity: '北京市',
        endCity: depotOf(orderId).city,
        deliveryTime: begin.add(1, 'day').unix(),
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
      // The delete runs first, so a refused order such as 3 leaves the list too, and a second try
      // is refused because nothing is left to delete.
      if (!open.delete(orderId) || orderId % 3 === 0) throw new Refusal('该订单已被抢走');
    },

    getOrderDetail: ({ orderId }) => ({
      taskList: [
        { status: '0', ...START },
        { status: '1', ...depotOf(orderId) },
      ],
    }),
  });
};

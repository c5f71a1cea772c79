import dayjs from 'dayjs';
import { operations } from '#/features/driver/delivery/operations';
import { linkTo } from '#dev/samples/links';
import { merchants } from '#dev/samples/merchants';
import { places } from '#dev/samples/places';
import { type TaskBill, taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, Refusal, type SampleRun } from '../sample';

/** Which additional task the service wants before a start, by the task bill's place in the day. */
const wanted = ['lateReason', 'photos', 'pickUpCode'];
const pages: Record<string, string> = {
  lateReason: 'ViewLateReason',
  photos: 'ViewPhotographTaskList',
  pickUpCode: 'ViewPickUpNo',
};

const [HERE] = places;
/** How far north and east a round's merchants are: near enough for the map to begin with all of them. */
const stops = [
  [0, 0],
  [0.0007, 0.0005],
  [-0.0006, 0.0006],
  [-0.0009, -0.0005],
];

/** A start is refused until its additional task is done; then the task bill is on its way. */
export default ({ doneTasks }: SampleRun) => {
  const started = new Set<string>();

  function cardOf({ taskbillNo, name, merchants, boxes }: TaskBill) {
    const isOnItsWay = started.has(taskbillNo);
    const map = linkTo('ViewMerchantMap');
    const start = {
      name: '开始配送',
      buttonType: 'primary',
      actionType: 'toDeliver',
      actionContent: { taskbillNo },
    };
    return {
      header: {
        taskName: name,
        labels: [{ name: isOnItsWay ? '配送中' : '待出发', colorType: isOnItsWay ? 3 : 1, index: 0 }],
      },
      quotas: {
        data: [
          { name: '商户', current: 0, total: merchants.length, unit: '家' },
          { name: '货物', current: boxes, unit: '箱' },
        ],
      },
      opInfo: {
        data: [{ name: '商户地图', buttonType: 'ghost-primary', ...map }, ...(isOnItsWay ? [] : [start])],
      },
      warnInfo: isOnItsWay ? [] : [{ name: '请在10:00前出发，以免晚到' }],
    };
  }

  return answersTo(operations, {
    getDriverTaskbillList: ({ deliveryTime }) => {
      const deliveryTimeStr = dayjs.unix(deliveryTime).format('YYYY-MM-DD');
      return { deliveryTimeStr, taskList: taskBillsOf(deliveryTimeStr).map(cardOf) };
    },

    startDeliver: ({ taskbillNo, lng, lat }) => {
      if (!lng || !lat) throw new Refusal('未获取到当前位置，请打开定位后重试');
      const task = wanted[Number(taskbillNo.at(-1)) - 1];
      if (task && !doneTasks.has(`${task}:${taskbillNo}`)) {
        throw new Refusal('请先完成附加任务', {
          data: {
            alertTip: '还不能出发',
            alertMessage: '请先完成附加任务，再开始配送',
            ...linkTo(`${pages[task]}?executePoint=startDeliver&taskbillNo=${taskbillNo}&sampleTask=${task}`),
          },
        });
      }
      started.add(taskbillNo);
      return {};
    },

    getMerchantList: () => ({
      customerInfoList: stops.map(([north, east], index) => ({
        receiveCustomerName: merchants[index].name,
        receiveLatitude: HERE.latitude + north,
        receiveLongitude: HERE.longitude + east,
        minDistSeq: index + 1,
        waybillNum: 1 + (index % 3),
      })),
    }),
  });
};

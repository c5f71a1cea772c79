/*
 * Shows the task bills of a day and moves the current one on, step by step. Progress isn't kept on
 * the bills: currentTaskBill and nextStepOf work it out from doneTasks, to which startDeliver adds
 * the finished step. Before that it checks the position, then whether the request still fits the
 * current bill and step, then the additional tasks. The list also asks the pick-up operations
 * whether there are parcels to fetch, and the merchant map shows the stops still ahead.
 */
import dayjs from 'dayjs';
import { operations } from '#/features/driver/delivery/operations';
import { operations as pickUp } from '#/features/driver/pickUp/operations';
import { linkTo } from '#dev/samples/links';
import {
  currentTaskBill,
  deliveredOf,
  isDone,
  nextStepOf,
  type TaskBill,
  taskBillsOf,
} from '#dev/samples/taskBills';
import { answersTo, Refusal, type SampleRun } from '../sample';

/**
 * Compared with the real clock on each call, so a bill can become late between loading the list
 * and starting.
 */
const isLate = ({ leavesAt }: TaskBill) => dayjs().isAfter(leavesAt);

/** The additional tasks that the service wants before a step, and their pages. */
const tasks = [
  { name: 'lateReason', page: 'ViewLateReason', isWanted: isLate, before: () => 'startDeliver' },
  {
    name: 'photos',
    page: 'ViewPhotographTaskList',
    // Ties the photos to the number, so that the same bills want them each time: PS3 does, PS1
    // doesn't.
    isWanted: ({ taskbillNo }: TaskBill) => taskbillNo.endsWith('3'),
    before: () => 'startDeliver',
  },
  {
    name: 'pickUpCode',
    page: 'ViewPickUpNo',
    isWanted: () => true,
    // The code is wanted before the last stop of the round; earlier merchants can be confirmed
    // without it.
    before: ({ merchants }: TaskBill) => merchants.at(-1)?.name,
  },
];

/** How a task bill that waits for a step is called, and the button that leads on; other steps are merchants. */
const stages: Record<string, { label: string; button: string; route?: string }> = {
  signIn: { label: '待签到', button: '签到' },
  checkGoods: { label: '待核货', button: '去核货', route: 'ViewMainCheckContainerList' },
  startDeliver: { label: '待出发', button: '开始配送' },
  payCash: { label: '待交款', button: '去交款', route: 'ViewFinancePayment' },
};

/** The driver takes one round after the other, step by step; some steps are refused until an additional task is done. */
export default ({ ask, doneTasks }: SampleRun) => {
  // The step found here is a key of stages, the name of the merchant to visit next, or undefined
  // once the bill is finished. Label, colour, notices and buttons follow from that and from
  // whether the bill is the current one.
  function cardOf(bill: TaskBill, isFirst: boolean, hasPickUps: boolean) {
    const { taskbillNo, name, merchants, boxes, leavesAt } = bill;
    const current = currentTaskBill(doneTasks);
    const isCurrent = taskbillNo === current?.taskbillNo;
    const step = nextStepOf(doneTasks, bill);
    const next = merchants.find(merchant => merchant.name === step);
    const { label, button, route } = stages[step ?? ''] ?? { label: '配送中', button: '确认送达' };
    // Steps with a route are done on their own page. The others send the step back as
    // executePoint, which startDeliver compares with the step then due.
    const action = route
      ? linkTo(route)
      : { actionType: 'toDeliver', actionContent: { taskbillNo, executePoint: step } };
    // Cuts off the ten characters of the date and the separator, leaving the time of day.
    const time = leavesAt.slice(11);
    // Notices that don't apply become false or undefined, and warnInfo drops them.
    const notices = [
      label === '待签到' && !isCurrent && `计划${time}出发${isFirst ? '' : '，上一单送完后开始'}`,
      next && `下一站：${next.name}，${next.address}`,
      isCurrent && !next && (isLate(bill) ? `已晚于计划出发时间${time}` : `请在${time}前出发，以免晚到`),
    ];
    // The main button also appears on a bill that isn't current when it waits for payCash, so cash
    // can be handed in while another round is under way.
    return {
      header: {
        taskName: name,
        labels: [{ name: step ? label : '已完成', colorType: next || !step ? 3 : 1, index: 0 }],
      },
      quotas: {
        data: [
          { name: '商户', current: deliveredOf(doneTasks, bill).length, total: merchants.length, unit: '家' },
          { name: '货物', current: boxes, unit: '件' },
        ],
      },
      opInfo: {
        data: [
          ...(isCurrent
            ? [{ name: '商户地图', buttonType: 'ghost-primary', ...linkTo('ViewMerchantMap') }]
            : []),
          ...(!step && hasPickUps
            ? [{ name: '去取件', buttonType: 'ghost-primary', ...linkTo('ViewPickUpList') }]
            : []),
          ...(isCurrent || step === 'payCash' ? [{ name: button, buttonType: 'primary', ...action }] : []),
        ],
      },
      warnInfo: notices.flatMap(notice => (notice ? [{ name: notice }] : [])),
    };
  }

  return answersTo(operations, {
    getDriverTaskbillList: async ({ deliveryTime }, driver) => {
      // The request carries seconds, not milliseconds, hence dayjs.unix.
      const deliveryTimeStr = dayjs.unix(deliveryTime).format('YYYY-MM-DD');
      // Passes the driver on so that the pick-ups asked for are his; a missing list counts as
      // empty.
      const { pickUpList = [] } = await ask(pickUp, 'getPickUpList', { sourceType: 1, deliveryTime }, driver);
      const taskList = taskBillsOf(deliveryTimeStr).map((bill, index) =>
        cardOf(bill, index === 0, pickUpList.length > 0),
      );
      return { deliveryTimeStr, taskList };
    },

    startDeliver: ({ taskbillNo, executePoint, lng, lat }) => {
      // A coordinate of 0 is treated like a missing one.
      if (!lng || !lat) throw new Refusal('未获取到当前位置，请打开定位后重试');
      const bill = currentTaskBill(doneTasks);
      // Turns down requests from an outdated list, such as a second tap after the step has moved
      // on.
      if (!bill || bill.taskbillNo !== taskbillNo || nextStepOf(doneTasks, bill) !== executePoint) {
        throw new Refusal('任务单已更新，请刷新列表');
      }
      // Finds the first open task in the order of the table. A late bill that also wants photos is
      // thus refused for the reason first, and on the next try for the photos.
      const task = tasks.find(
        ({ name, before, isWanted }) =>
          before(bill) === executePoint && isWanted(bill) && !isDone(doneTasks, name, taskbillNo),
      );
      if (task) {
        // The task pages get either startDeliver or deliver, so a merchant's name is reduced to
        // the latter.
        const point = executePoint === 'startDeliver' ? executePoint : 'deliver';
        throw new Refusal('请先完成附加任务', {
          data: {
            alertTip: point === 'startDeliver' ? '还不能出发' : '还不能确认送达',
            alertMessage: '请先完成附加任务',
            ...linkTo(`${task.page}?executePoint=${point}&taskbillNo=${taskbillNo}&sampleTask=${task.name}`),
          },
        });
      }
      // Uses executePoint as sent, with the merchant's name, and not the shortened point of the
      // refusal.
      doneTasks.add(`${executePoint}:${taskbillNo}`);
      return {};
    },

    // Numbers the merchants before cutting off those delivered, so the places stay as planned:
    // after 2 stops the first one shown is number 3. Without a current bill the list is undefined.
    getMerchantList: () => {
      const bill = currentTaskBill(doneTasks);
      const delivered = bill ? deliveredOf(doneTasks, bill).length : 0;
      return {
        customerInfoList: bill?.merchants
          .map(({ name, latitude, longitude }, place) => ({
            receiveCustomerName: name,
            receiveLatitude: latitude,
            receiveLongitude: longitude,
            minDistSeq: place + 1,
            waybillNum: 1 + place,
          }))
          .slice(delivered),
      };
    },
  });
};

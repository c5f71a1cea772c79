/*
 * Shows a team leader the progress of his drivers: totals, late warnings, shortages and a card or
 * table row per task bill. The bills come from `teamTaskbills` for the requested day, are narrowed
 * by `asked` to a station and batch, and are then counted or turned into cards. Since `doneTasks`
 * and the driver are passed along, the figures can follow what was done in the same run. The
 * exported function joins the handlers of two operation sets and keeps no state of its own.
 */
import dayjs from 'dayjs';
import { managerOperations, monitorOperations } from '#/features/driver/leader/operations';
import { sortingOperations } from '#/features/driver/leader/sorting/operations';
import type { MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
import type { FilterData } from '#/ui/common/filter/model/types';
import { pageUrl, tile } from '#dev/samples/links';
import type { SampleDriver } from '#dev/samples/people';
import { batches, states, stations, type TeamTaskbill, teamTaskbills } from '#dev/samples/team';
import { answersTo, notMine, type RequestBody, type SampleRun } from '../sample';

/**
 * A warning type is the number of the state in which a bill is late, so `lateOf` can compare the
 * two directly.
 */
const WARNINGS = [
  { warnType: states.sign, name: '签到晚点' },
  { warnType: states.check, name: '核货晚点' },
  { warnType: states.delivery, name: '配送晚点' },
];

const tiles = [
  tile('BZGL', '配送监控', 'ViewMonitor', 'eye'),
  tile('FJGL', '分拣缺货', 'ViewSortManager', 'package'),
  tile('SJGL', '司机管理', 'ViewDriverManager', 'users'),
  tile('KFZ', '排班计划', `ViewPageDeveloping?title=${encodeURI('排班计划')}`, 'calendar'),
];

/** Parameters of links arrive as texts. */
const isAsked = (asked: unknown, own: number) => !asked || String(asked) === String(own);

const countOf = (taskbills: TeamTaskbill[], state: number) =>
  taskbills.filter(taskbill => taskbill.state === state).length;

/**
 * Makes the card that the monitor and the warning list share, with the merchants split into done
 * and not done.
 */
function cardOf(taskbill: TeamTaskbill): MonitorTaskbillCard {
  const { taskbillNo, driverName, phone, station, batch, state, lateMinutes, merchants } = taskbill;
  const done = merchants.filter(({ isDone }) => isDone).length;
  // Only a bill under delivery has a next stop: the first merchant not done in list order. In
  // other states name and address stay undefined.
  const next = state === states.delivery ? merchants.find(({ isDone }) => !isDone) : undefined;
  return {
    header_info: {
      driverName,
      batchName: batch.batchName,
      taskbillNo,
      stationRegionName: station.stationRegionName,
      completeCustomerNum: done,
      noCompleteCustomerNum: merchants.length - done,
      merchantName: next && `下一站：${next.name}`,
      merchantAddress: next?.address,
    },
    quota: {
      data: [
        { name: '商户', current: done, total: merchants.length, unit: '家' },
        ...(lateMinutes
          ? [{ name: '晚点', current: lateMinutes, unit: '分钟', current_color: '#F5222D' }]
          : []),
      ],
    },
    op_info: { data: [{ name: '联系司机', action_type: 'tel', action_content: phone }] },
  };
}

function filterData(): FilterData {
  // A dayjs object worked out per call, which hides the module's `today`, a number of seconds set
  // at load. The menu needs the object to step from day to day.
  const today = dayjs().startOf('day');
  // Subtracting 1 from the index gives the offsets -1, 0 and 1, so index 1 is today and the
  // default. The keys are seconds at the start of the day, the form in which `deliveryTime` is
  // sent.
  const days = ['昨日', '今日', '明日'].map((label, index) => ({
    key: today.add(index - 1, 'day').unix(),
    label,
    isDefault: index === 1,
  }));
  const stationMenu = stations.map(({ stationRegionId: key, stationRegionName: label }) => ({ key, label }));
  const batchMenu = batches.map(({ batchId: key, batchName: label }) => ({ key, label }));
  return {
    day: {
      label: '日期',
      type: 'base_filter',
      data: [{ key: 'deliveryTime', label: '配送日期', menu: days }],
    },
    station: {
      label: '站点',
      type: 'base_filter',
      data: [{ key: 'stationRegionId', label: '站点', menu: stationMenu }],
    },
    batch: {
      label: '批次',
      type: 'base_filter',
      data: [{ key: 'batchId', label: '配送批次', menu: batchMenu }],
    },
  };
}

/**
 * A bill belongs to a warning while it is in that state and has late minutes. Both sides are
 * compared as text because the type comes back from a link.
 */
const lateOf = (taskbills: TeamTaskbill[], warnType: unknown) =>
  taskbills.filter(({ state, lateMinutes }) => lateMinutes > 0 && String(state) === String(warnType));

/**
 * Builds the overview from bills that are already filtered. The late figures and the list behind
 * them both use `lateOf`, so for the same query the number matches the rows.
 */
function figuresOf(taskbills: TeamTaskbill[]) {
  const link = (route: string) => ({ action_type: 'page', action_content: pageUrl(route) });
  // The type travels in the link and returns as `warnType` in the request for the warning list.
  const late = WARNINGS.map(({ warnType, name }) => ({
    name,
    current: String(lateOf(taskbills, warnType).length),
    unit: '单',
    ...link(`ViewTaskWarningMonitor?warnType=${warnType}&title=${encodeURI(name)}`),
  }));
  const waiting = [
    { name: '待核货', current: countOf(taskbills, states.check) },
    { name: '待配送', current: countOf(taskbills, states.delivery) },
    { name: '待交款', current: countOf(taskbills, states.cash) },
  ];
  return [
    {
      header: { title: '晚点预警', tips: '每5分钟更新', markColor: '#FA6400' },
      quotas: { type: 'vertical_1' as const, data: late },
    },
    {
      header: {
        title: '配送任务',
        value: `${taskbills.length}单`,
        subtitles: ['按任务单统计'],
        markColor: '#0DAF52',
        ...link(`ViewTaskRealtimeMonitor?sampleTask=realtime&title=${encodeURI('实时监控')}`),
      },
      quotas: {
        type: 'horizontal' as const,
        data: waiting.map(figure => ({ ...figure, unit: '单', ...link('ViewTaskMonitorDetail') })),
      },
      tips: [
        {
          name: '有雨，请提醒司机注意安全',
          actionType: 'toast',
          actionContent: '雨天路滑，请提醒司机减速慢行',
        },
      ],
    },
  ];
}

const today = dayjs().startOf('day').unix();
/**
 * Skips the first bill and takes the second for the sample screen, so `teamTaskbills` has to yield
 * at least two.
 */
const [, { taskbillNo, driverName, merchants }] = teamTaskbills(today);

export const sampleParams = {
  ViewMonitorDetail: {
    taskbillNo,
    driverName,
    completeNum: 0,
    noCompleteNum: merchants.length,
  },
  ViewTaskMonitorDetail: { deliveryTime: today, queryType: 2 },
  ViewTaskWarningMonitor: { deliveryTime: today, queryType: 2, warnType: states.delivery },
  ViewTaskRealtimeMonitor: { deliveryTime: today, sampleTask: 'realtime' },
};

/** The leader follows his drivers through a day that goes on as `teamTaskbills` says. */
export default ({ ask, doneTasks }: SampleRun) => {
  /** What the leader asked for: a day, a station, a batch. */
  const asked = ({ queryTime, deliveryTime, stationRegionId, batchId }: RequestBody, driver: SampleDriver) =>
    teamTaskbills(Number(queryTime ?? deliveryTime), doneTasks, driver).filter(
      ({ station, batch }) =>
        isAsked(stationRegionId, station.stationRegionId) && isAsked(batchId, batch.batchId),
    );

  /** The shortages that wait for him. */
  async function shortageCorner(driver: SampleDriver) {
    // An empty filter and one large page stand for everything, so the corner counts the waiting
    // shortages among the first 1000.
    const all = { filter: '{}', pageNum: 1, pageSize: 1000 };
    const { lackList = [] } = await ask(sortingOperations, 'getLackList', all, driver);
    const waiting = lackList.filter(({ header }) => header?.labels?.some(({ name }) => name === '待审核'));
    return [{ moduleCode: 'FJGL', moduleCornerNum: waiting.length }];
  }

  // Both sets are spread into one object, where a name used twice would keep the later handler;
  // the names here differ.
  return {
    ...answersTo(monitorOperations, {
      getMonitorStationList: () => ({ stationRegionList: stations }),

      // Query type 1 counts visits to merchants, others count task bills: 3 bills with 4 merchants
      // each give a total of 12 or 3. The figures per state below are bills in either case, so
      // they needn't add up to the total.
      getTotalDriverDeliveryInfo: ({ queryType, ...query }, driver) => {
        const taskbills = asked(query, driver);
        const visits = taskbills.flatMap(({ merchants }) => merchants);
        const counted = String(queryType) === '1' ? visits.length : taskbills.length;
        const completeNum =
          String(queryType) === '1'
            ? visits.filter(({ isDone }) => isDone).length
            : countOf(taskbills, states.done);
        return {
          totalNum: counted,
          completeNum,
          noCompleteNum: counted - completeNum,
          noSignNum: countOf(taskbills, states.sign),
          noCheckNum: countOf(taskbills, states.check),
          noDeliveryNum: countOf(taskbills, states.delivery),
          noPickUpNum: countOf(taskbills, states.pickUp),
          noPayNum: countOf(taskbills, states.cash),
        };
      },

      // Without a status `isAsked` lets the bills of all states through.
      getDriverTaskbillInfo: ({ taskbillStatus, ...query }, driver) => ({
        itemList: asked(query, driver)
          .filter(({ state }) => isAsked(taskbillStatus, state))
          .map(cardOf),
      }),

      getCustomerInfoByTaskbillNo: ({ taskbillNo, status }, driver) => {
        // The request names no day, so it is read from the bill number, whose eight characters
        // after the first two hold it as year, month and day.
        const day = dayjs(String(taskbillNo).slice(2, 10)).unix();
        // An unknown number falls back to no merchants and gives an empty list, not an error.
        const { merchants = [] } =
          teamTaskbills(day, doneTasks, driver).find(bill => bill.taskbillNo === taskbillNo) ?? {};
        // Status 2 asks for the merchants that are done; with another value the remaining ones are
        // listed.
        return merchants
          .filter(({ isDone }) => isDone === (status === 2))
          .map(({ name, address }) => ({ customerName: name, address }));
      },
    }),

    ...answersTo(managerOperations, {
      getChildrenModule: ({ mainModuleCode }) => (mainModuleCode === 'manager' ? tiles : notMine),

      // A request with `moduleCodes` gets the shortage corner; one without is left as `notMine`.
      getModuleCornerNum: ({ moduleCodes }, driver) => (moduleCodes ? shortageCorner(driver) : notMine),

      getFilterData: filterData,

      getTaskMonitor: (query, driver) => ({ itemList: figuresOf(asked(query, driver)) }),

      getTaskWarningDetailMonitor: ({ warnType, ...query }, driver) => ({
        itemList: lateOf(asked(query, driver), warnType).map(cardOf),
      }),

      // Needs the `sampleTask` that the link in `figuresOf` carries; other requests are not
      // answered here.
      getTaskRealtimeDetailMonitor: ({ sampleTask, ...query }, driver) => {
        if (sampleTask !== 'realtime') return notMine;
        // The cells must keep the order of `header` below, because nothing but the position joins
        // them. Zero late minutes are shown as on time, and the driver's name doubles as a call
        // button.
        const row = ({ driverName, phone, station, batch, merchants, lateMinutes }: TeamTaskbill) => [
          { name: driverName, colorType: '1', action_type: 'tel', action_content: phone },
          { name: station.stationRegionName },
          { name: batch.batchName },
          { name: `${merchants.filter(({ isDone }) => isDone).length}/${merchants.length}家` },
          lateMinutes ? { name: `${lateMinutes}分钟`, colorType: '3' } : { name: '准点' },
        ];
        return {
          header: [
            { name: '司机' },
            { name: '站点' },
            { name: '批次' },
            { name: '进度', subName: '已送/全部' },
            { name: '晚点' },
          ],
          table: asked(query, driver).map(taskbill => ({ row: row(taskbill) })),
        };
      },
    }),
  };
};

/*
 * Supplies the driver's home screen with its groups of tiles and the numbers on their corners. The
 * tiles are fixed, while the numbers are counted on each request by asking the operations of the
 * features behind them for the same driver. They therefore follow what those features currently
 * answer and need no state here. Both handlers respond only to the `main` module and return
 * `notMine` for others.
 */
import dayjs from 'dayjs';
import { operations as delivery } from '#/features/driver/delivery/operations';
import { warehouseCheckOperations } from '#/features/driver/goodsCheck/warehouse/operations';
import { operations as grabOrder } from '#/features/driver/grabOrder/operations';
import { operations as pickUp } from '#/features/driver/pickUp/operations';
import { moduleOperations } from '#/shell/driver/operations';
import type { ModuleGroup } from '#/shell/driver/widgets/ModuleGrid';
import { tile } from '#dev/samples/links';
import type { SampleDriver } from '#dev/samples/people';
import { answersTo, notMine, type SampleRun } from '../sample';

/** A tile for every feature. The codes that the app knows by heart are `JRQD`, `QJFC`, `VUZI`, `HHZX`, `PSRWX`, `BGJJ`. */
const groups: ModuleGroup[] = [
  {
    moduleName: '今日任务',
    childModule: [
      tile('PSRWX', '配送任务', 'ViewDeliverTask', 'truck'),
      tile('HHZX', '核货中心', 'ViewMainCheckContainerList', 'clipboard'),
      tile('QJFC', '取件返仓', 'ViewPickUpTaskList', 'package'),
      tile('ZZLQ', '直送自领', 'ViewDirectTakeSelf', 'hand'),
      tile('CWJK', '财务交款', 'ViewFinancePayment', 'money'),
      tile('QDZX', '抢单中心', 'ViewGrabOrderList', 'lightning'),
    ],
  },
  {
    moduleName: '集散地收货',
    childModule: [
      tile('ZXSH', '支线收货', 'ViewCheckContainerList', 'warehouse'),
      tile('ZXRW', '支线任务', 'ViewBranchCheckTasksList', 'list'),
      tile('GYSSH', '供应商收货', 'ViewSupplierList?taskbillNo=RW1', 'storefront'),
      tile('CJ', '抽检收货', 'ViewInspection', 'scales'),
      tile('LT', '绿通差异', 'ViewGreenChannelSubmitList', 'tree'),
    ],
  },
  {
    moduleName: '记录与收入',
    childModule: [
      tile('WDSR', '我的收入', 'ViewMyWallet', 'wallet'),
      tile('JCMX', '奖惩明细', 'ViewPunishment', 'medal'),
      tile('KQ', '司机考勤', 'AttendanceCalendarPage', 'calendar'),
      tile('SJJY', '门店画像', 'ViewDriverExperience?companyId=1001', 'house'),
      tile('WZGL', '物资管理', 'ViewMaterialManager', 'basket'),
      tile('GZXL', '工作效率', 'ViewWorkContent', 'time'),
      tile('NDZJ', '年度总结', 'ViewSummary', 'calendar-star'),
      tile('ZSK', '知识库', 'ViewKnowledgeHome', 'book'),
    ],
  },
  {
    moduleName: '团队',
    childModule: [
      tile('FJQH', '分拣缺货', 'ViewSortManager', 'package'),
      tile('PSJK', '配送监控', 'ViewMonitor', 'eye'),
      tile('LZ', '路长管理', 'ViewRoadMasterManager', 'path'),
      tile('PX', '排线数据', 'ViewOperateSiteData', 'map'),
    ],
  },
];

/** What isn't called done yet, of cards that are task bills or what has to be checked for them. */
const openOnes = (cards: { header?: { labels?: { name: string }[] } }[] = []) =>
  cards.filter(({ header }) => !header?.labels?.some(({ name }) => name === '已完成'));

/**
 * Takes `ask` from the run, through which other features' operations are called; their sample
 * modules need not be imported for that.
 */
export default ({ ask }: SampleRun) => {
  /** How much waits behind the tiles that say so. */
  async function counts(driver: SampleDriver) {
    // The start of the local day in seconds, used as both ends of the range so that it covers
    // today alone.
    const deliveryTime = dayjs().startOf('day').unix();
    const day = { startTime: deliveryTime, endTime: deliveryTime, deliveryTime };
    // The answers are taken apart by position, so the names on the left must keep the order of the
    // calls. The two pick-up requests come last because the rest element gathers them. They run
    // side by side, and one that fails rejects the whole count.
    const [{ taskList }, { infoList }, orders, ...pickUps] = await Promise.all([
      ask(delivery, 'getDriverTaskbillList', day, driver),
      ask(warehouseCheckOperations, 'mainCheckGetStatisticsInfo', {}, driver),
      ask(grabOrder, 'getOrderTaskList', {}, driver),
      ask(pickUp, 'getPickUpList', { sourceType: 1, deliveryTime }, driver),
      ask(pickUp, 'getPickUpList', { sourceType: 2, deliveryTime }, driver),
    ]);
    // The keys must equal the tile codes in `groups`. A card without labels counts as open; the
    // warehouse card drops out once its label says 已完成, which takes its number from 1 to 0.
    // Pick-ups of both source types are added up, a missing list counting as empty.
    return {
      PSRWX: openOnes(taskList).length,
      HHZX: openOnes(infoList).length,
      QDZX: orders.taskList?.length,
      QJFC: pickUps.flatMap(({ pickUpList = [] }) => pickUpList).length,
    };
  }

  // Turns the record into the list form of the answer, one entry per key, including those whose
  // number is 0.
  const cornersOf = async (driver: SampleDriver) =>
    Object.entries(await counts(driver)).map(([moduleCode, moduleCornerNum]) => ({
      moduleCode,
      moduleCornerNum,
    }));

  return answersTo(moduleOperations, {
    getChildrenModule: ({ mainModuleCode }) => (mainModuleCode === 'main' ? groups : notMine),
    getModuleCornerNum: ({ mainModuleCode }, driver) =>
      mainModuleCode === 'main' ? cornersOf(driver) : notMine,
  });
};

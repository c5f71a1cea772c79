import { moduleOperations } from '#/shell/driver/operations';
import type { ModuleGroup } from '#/shell/driver/widgets/ModuleGrid';
import { tile } from '#dev/samples/links';
import { answersTo, notMine } from '../sample';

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
      tile('GZXL', '工作效率', 'ViewWorkEfficiency', 'time'),
      tile('NDZJ', '年度总结', 'ViewSummary', 'calendar-star'),
      tile('ZSK', '知识库', 'ViewKnowledgeHome', 'book'),
    ],
  },
  {
    moduleName: '团队',
    childModule: [
      tile('ZZ', '组长管理', 'ViewLeaderManager', 'users'),
      tile('PSJK', '配送监控', 'ViewMonitor', 'eye'),
      tile('LZ', '路长管理', 'ViewRoadMasterManager', 'path'),
      tile('PX', '排线数据', 'ViewOperateSiteData', 'map'),
    ],
  },
];

export default () => {
  const counts = { PSRWX: 3, HHZX: 2, QJFC: 12, QDZX: 5 };
  return answersTo(moduleOperations, {
    getChildrenModule: ({ mainModuleCode }) => (mainModuleCode === 'main' ? groups : notMine),
    getModuleCornerNum: ({ mainModuleCode }) => {
      if (mainModuleCode !== 'main') return notMine;
      // Work goes on while the driver looks.
      counts.QDZX++;
      return Object.entries(counts).map(([moduleCode, moduleCornerNum]) => ({ moduleCode, moduleCornerNum }));
    },
  });
};

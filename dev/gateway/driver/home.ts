import { moduleOperations } from '#/shell/driver/operations';
import type { ModuleGroup } from '#/shell/driver/widgets/ModuleGrid';
import config from '#config';
import { answersTo, notMine } from '../sample';

const page = (moduleCode: string, moduleName: string, route: string, icon: string) => ({
  moduleCode,
  moduleName,
  moduleUrl: `kzapp://driver/${route}`,
  iconUrl: `${config.IMG_PREFIX}/home/${icon}.png`,
});

/** A tile for every feature. The codes that the app knows by heart are `JRQD`, `QJFC`, `VUZI`, `HHZX`, `PSRWX`, `BGJJ`. */
const groups: ModuleGroup[] = [
  {
    moduleName: '今日任务',
    childModule: [
      page('PSRWX', '配送任务', 'ViewDeliverTask', 'truck'),
      page('HHZX', '核货中心', 'ViewMainCheckContainerList', 'clipboard'),
      page('QJFC', '取件返仓', 'ViewPickUpTaskList', 'package'),
      page('ZZLQ', '直送自领', 'ViewDirectTakeSelf', 'hand'),
      page('CWJK', '财务交款', 'ViewFinancePayment', 'money'),
      page('QDZX', '抢单中心', 'ViewGrabOrderList', 'lightning'),
    ],
  },
  {
    moduleName: '集散地收货',
    childModule: [
      page('ZXSH', '支线收货', 'ViewCheckContainerList', 'warehouse'),
      page('ZXRW', '支线任务', 'ViewBranchCheckTasksList', 'list'),
      page('GYSSH', '供应商收货', 'ViewSupplierList?taskbillNo=RW1', 'storefront'),
      page('CJ', '抽检收货', 'ViewInspection', 'scales'),
      page('LT', '绿通差异', 'ViewGreenChannelSubmitList', 'tree'),
    ],
  },
  {
    moduleName: '记录与收入',
    childModule: [
      page('WDSR', '我的收入', 'ViewMyWallet', 'wallet'),
      page('JCMX', '奖惩明细', 'ViewPunishment', 'medal'),
      page('KQ', '司机考勤', 'AttendanceCalendarPage', 'calendar'),
      page('SJJY', '门店画像', 'ViewDriverExperience?companyId=1001', 'house'),
      page('WZGL', '物资管理', 'ViewMaterialManager', 'basket'),
      page('GZXL', '工作效率', 'ViewWorkEfficiency', 'time'),
      page('NDZJ', '年度总结', 'ViewSummary', 'calendar-star'),
      page('ZSK', '知识库', 'ViewKnowledgeHome', 'book'),
    ],
  },
  {
    moduleName: '团队',
    childModule: [
      page('ZZ', '组长管理', 'ViewLeaderManager', 'users'),
      page('PSJK', '配送监控', 'ViewMonitor', 'eye'),
      page('LZ', '路长管理', 'ViewRoadMasterManager', 'path'),
      page('PX', '排线数据', 'ViewOperateSiteData', 'map'),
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

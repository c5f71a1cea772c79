import type { Figure } from '#/platform/numbers';
import config from '#config';

const noReport = {
  /** Without a name there is no report. */
  driverName: '',
  joinDate: '',
  workDays: '' as Figure,
  taskTotalNum: '' as Figure,
  customerTotalNum: '' as Figure,

  taskNum: 0 as Figure,
  taskDistanceNum: 0 as Figure,
  taskDistanceEarthCircle: 0 as Figure,
  packageNum: 0 as Figure,
  packageSwimmingPool: 0 as Figure,
  maxHardDay: '',
  /** In hours. */
  maxHardWorkTime: '' as Figure,
  maxHardCustomerNum: 0 as Figure,

  customerNum: 0 as Figure,
  regularCustomersName: '',
  goodAppraiseCustomerNum: 0 as Figure,
  maxGoodAppraiseCustomerName: '',
  maxGoodAppraiseCustomerNum: 0 as Figure,

  /** 1 for drivers with an income of their own. */
  isSelfSupport: 0,
  freightTotal: 0 as Figure,
  freightRankShowType: 0 as Figure,
  freightRankPercentage: 0 as Figure,
  driverPrize: 0 as Figure,
  isDisplayDriverPrizeRank: 0 as Figure,
  driverPrizeRank: 0 as Figure,

  /** 1 for team leaders. */
  isMonitor: 0,
  driverNum: 25 as Figure,
  maxWorkDaysDriverName: '',
  stationPerformanceCustomerNum: 0 as Figure,
  stationVisitCustomerNum: 0 as Figure,
  monitorManageFeeRankShowType: 0,
  monitorManageFee: 0 as Figure,
  monitorManageFeeRankPercentage: 0 as Figure,

  /** The title that the driver won, see `titles.ts`. */
  serviceTitleType: 0 as Figure,
  shareUrl: config.WEB_URL,
  backgroundMusicUrl: '',
};

export type AnnualReport = typeof noReport;

/** What the answer lacks keeps its default. */
export function reportOf(answer: Partial<AnnualReport> = {}): AnnualReport {
  const given = Object.entries(answer).filter(([, value]) => value !== undefined);
  return { ...noReport, ...Object.fromEntries(given) };
}

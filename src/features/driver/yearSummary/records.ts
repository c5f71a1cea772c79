import config from '#config';

/** The service sends figures as numbers or as text. */
export type Amount = number | string;

const noReport = {
  /** Without a name there is no report. */
  driverName: '',
  joinDate: '',
  workDays: '' as Amount,
  taskTotalNum: '' as Amount,
  customerTotalNum: '' as Amount,

  taskNum: 0 as Amount,
  taskDistanceNum: 0 as Amount,
  taskDistanceEarthCircle: 0 as Amount,
  packageNum: 0 as Amount,
  packageSwimmingPool: 0 as Amount,
  maxHardDay: '',
  /** In hours. */
  maxHardWorkTime: '' as Amount,
  maxHardCustomerNum: 0 as Amount,

  customerNum: 0 as Amount,
  regularCustomersName: '',
  goodAppraiseCustomerNum: 0 as Amount,
  maxGoodAppraiseCustomerName: '',
  maxGoodAppraiseCustomerNum: 0 as Amount,

  /** 1 for drivers with an income of their own. */
  isSelfSupport: 0,
  freightTotal: 0 as Amount,
  freightRankShowType: 0 as Amount,
  freightRankPercentage: 0 as Amount,
  driverPrize: 0 as Amount,
  isDisplayDriverPrizeRank: 0 as Amount,
  driverPrizeRank: 0 as Amount,

  /** 1 for team leaders. */
  isMonitor: 0,
  driverNum: 25 as Amount,
  maxWorkDaysDriverName: '',
  stationPerformanceCustomerNum: 0 as Amount,
  stationVisitCustomerNum: 0 as Amount,
  monitorManageFeeRankShowType: 0,
  monitorManageFee: 0 as Amount,
  monitorManageFeeRankPercentage: 0 as Amount,

  /** The title that the driver won, see `titles.ts`. */
  serviceTitleType: 0 as Amount,
  shareUrl: config.WEB_URL,
  backgroundMusicUrl: '',
};

export type AnnualReport = typeof noReport;

/** What the answer lacks keeps its default. */
export function reportOf(answer: Partial<AnnualReport> = {}): AnnualReport {
  const given = Object.entries(answer).filter(([, value]) => value !== undefined);
  return { ...noReport, ...Object.fromEntries(given) };
}

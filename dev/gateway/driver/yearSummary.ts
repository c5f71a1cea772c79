import dayjs from 'dayjs';
import { operations } from '#/features/driver/yearSummary/operations';
import { tune } from '#dev/samples/tune';
import { answersTo } from '../sample';

/** The report of a year comes out in its last month. */
const year = dayjs().subtract(11, 'month').year();
const joined = dayjs(`${year - 3}-03-12`);

export default () =>
  answersTo(operations, {
    getAnnualReport: (_, { userName }) => ({
      driverName: userName,
      joinDate: joined.format('YYYY年M月D日'),
      workDays: dayjs().diff(joined, 'day'),
      taskTotalNum: 1980,
      customerTotalNum: 46210,
      taskNum: 612,
      taskDistanceNum: 20530.5,
      taskDistanceEarthCircle: 0.51,
      packageNum: 98400,
      packageSwimmingPool: 3,
      maxHardDay: `${year}年1月28日`,
      maxHardWorkTime: 14.5,
      maxHardCustomerNum: 41,
      customerNum: 15230,
      regularCustomersName: '老张川菜馆、胖婶包子铺',
      goodAppraiseCustomerNum: 318,
      maxGoodAppraiseCustomerName: '老张川菜馆',
      maxGoodAppraiseCustomerNum: 27,
      isSelfSupport: 1,
      freightTotal: 98600.5,
      freightRankShowType: '1',
      freightRankPercentage: 86,
      driverPrize: 3200,
      isDisplayDriverPrizeRank: 1,
      driverPrizeRank: 12,
      isMonitor: 1,
      driverNum: 18,
      maxWorkDaysDriverName: '李建国',
      stationPerformanceCustomerNum: 186000,
      stationVisitCustomerNum: 420,
      monitorManageFeeRankShowType: 1,
      monitorManageFee: 6000,
      monitorManageFeeRankPercentage: 72,
      serviceTitleType: 2,
      backgroundMusicUrl: tune(),
    }),
  });

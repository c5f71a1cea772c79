/*
 * Makes up a driver's annual report from the run's finished tasks and the sample rounds. The
 * report covers the current year only in December; in earlier months it covers the year before.
 * Figures for the year come from finished deliveries, those since he joined from all rounds
 * planned on working days, and some rankings are fixed samples.
 */
import dayjs from 'dayjs';
import { operations } from '#/features/driver/yearSummary/operations';
import { earningsOf, workDays } from '#dev/samples/earnings';
import { taskBillsOf } from '#dev/samples/taskBills';
import { teammates } from '#dev/samples/team';
import { tune } from '#dev/samples/tune';
import { answersTo, type SampleRun } from '../sample';

/** The report of a year comes out in its last month. */
const year = dayjs().subtract(11, 'month').startOf('year');
/**
 * Months count from zero, so this is 12 March, three years before the report's year.
 */
const joined = year.subtract(3, 'year').month(2).date(12);

/**
 * Reckoned for each delivery round, not for each merchant.
 */
const KILOMETRES = 16;
const EARTH = 40_075;
/** In boxes. */
const SWIMMING_POOL = 20_000;

/** The merchants who praised the driver, the most content first, with how often they did. */
function praiseOf(rewards: { merchant?: string }[]) {
  // Rewards without a merchant are passed over. The map keeps the order of first praise and the
  // sort is stable, so merchants with equal counts stay in that order.
  const times = new Map<string, number>();
  for (const { merchant } of rewards) if (merchant) times.set(merchant, (times.get(merchant) ?? 0) + 1);
  return [...times].toSorted(([, one], [, other]) => other - one);
}

export default ({ doneTasks }: SampleRun) =>
  answersTo(operations, {
    getAnnualReport: (_, { userName }) => {
      const { deliveries, rewards, sums } = earningsOf(doneTasks, year, year.endOf('year'));
      const all = workDays(joined, year.endOf('year')).flatMap(taskBillsOf);
      // Counts every stop, so a merchant visited on ten rounds adds ten; customerNum below uses a
      // Set of names to count him once.
      const visits = (bills: typeof all) => bills.flatMap(({ merchants }) => merchants).length;
      // 250 rounds make 4000 kilometres, which divided by EARTH and rounded to two places gives
      // 0.1.
      const distance = deliveries.length * KILOMETRES;
      const packages = deliveries.reduce((sum, { boxes }) => sum + boxes, 0);
      // The first working day of January stands for the hardest day; its stops are counted from
      // the sample rounds.
      const [hardDay] = workDays(year, year.endOf('month'));
      const praise = praiseOf(rewards);
      // The fallback keeps the destructuring from failing when no merchant has praised the driver.
      const [[mostContent, praises] = ['', 0]] = praise;
      // At least one teammate with another name must remain, since the first one's name is read
      // below.
      const others = teammates.filter(({ driverName }) => driverName !== userName);
      return {
        driverName: userName,
        joinDate: joined.format('YYYY年M月D日'),
        workDays: dayjs().diff(joined, 'day'),
        taskTotalNum: all.length,
        customerTotalNum: visits(all),
        taskNum: deliveries.length,
        taskDistanceNum: distance,
        taskDistanceEarthCircle: Number((distance / EARTH).toFixed(2)),
        packageNum: packages,
        packageSwimmingPool: Math.round(packages / SWIMMING_POOL),
        maxHardDay: dayjs(hardDay).format('YYYY年M月D日'),
        maxHardWorkTime: 11.5,
        maxHardCustomerNum: visits(taskBillsOf(hardDay)),
        customerNum: new Set(deliveries.flatMap(({ served }) => served.map(({ name }) => name))).size,
        regularCustomersName: praise
          .slice(0, 2)
          .map(([name]) => name)
          .join('、'),
        goodAppraiseCustomerNum: praise.length,
        maxGoodAppraiseCustomerName: mostContent,
        maxGoodAppraiseCustomerNum: praises,
        isSelfSupport: 1,
        freightTotal: sums.deliveries,
        freightRankShowType: '1',
        freightRankPercentage: 86,
        driverPrize: sums.rewards,
        isDisplayDriverPrizeRank: 1,
        driverPrizeRank: 12,
        isMonitor: 1,
        driverNum: others.length,
        maxWorkDaysDriverName: others[0].driverName,
        stationPerformanceCustomerNum: teammates.length * visits(deliveries),
        stationVisitCustomerNum: 420,
        monitorManageFeeRankShowType: 1,
        monitorManageFee: 6000,
        monitorManageFeeRankPercentage: 72,
        serviceTitleType: 2,
        backgroundMusicUrl: tune(),
      };
    },
  });

/*
 * Builds a card for each round of a past work day, working out end time and averages from the
 * departure, the number of merchants and one fixed duration.
 */
import dayjs from 'dayjs';
import { operations } from '#/features/driver/efficiency/operations';
import { workDays } from '#dev/samples/earnings';
import { taskBillsOf } from '#dev/samples/taskBills';
import { answersTo } from '../sample';

/** How long a round takes, in minutes. */
const ROUND = 100;
/**
 * Pads the minutes but not the hours: 100 gives 1:40, and 65 gives 1:05.
 */
const lengthOf = (minutes: number) => `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;

/** The rounds of the driver's last whole day. */
export default () =>
  answersTo(operations, {
    getEfficiencyList: () => {
      const yesterday = dayjs().subtract(1, 'day');
      // Takes the first entry of the week that ends yesterday, so the order workDays returns
      // decides the day.
      const [day] = workDays(yesterday.subtract(1, 'week'), yesterday);
      return {
        indexList: taskBillsOf(day).map(({ name, leavesAt, merchants }, index) => {
          // A round leaving at 06:30 ends at 08:10.
          const figures = [
            [leavesAt.slice(11), '开始时间'],
            [dayjs(leavesAt).add(ROUND, 'minute').format('HH:mm'), '结束时间'],
            [lengthOf(ROUND), '总时长'],
          ];
          // With 3 merchants the average is rounded to 33 minutes.
          return {
            header: { imageType: 3, indexName: name, indexTimes: index ? '' : '超过78%的司机' },
            quotas: { data: figures.map(([name, current]) => ({ name, current })) },
            detail: {
              operationCountName: '送达商户',
              count: `${merchants.length}家`,
              averageTimeName: '平均用时',
              averageTime: `${Math.round(ROUND / merchants.length)}分钟`,
            },
          };
        }),
      };
    },
  });

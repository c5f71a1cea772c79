import { operations } from '#/features/driver/efficiency/operations';
import { answersTo } from '../sample';

/** The steps of the driver's last whole day, each with its first and its last minute. */
const steps = [
  { indexName: '在仓时长', from: '05:30', to: '07:10' },
  { indexName: '核货时长', from: '05:50', to: '07:02', counts: 24 },
  { indexName: '配送时长', from: '07:10', to: '11:50' },
  { indexName: '返程时长', from: '11:50', to: '12:38', counts: 2 },
];

const minutesOf = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return hours * 60 + minutes;
};
const lengthOf = (minutes: number) => `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;

export default () =>
  answersTo(operations, {
    getEfficiencyList: () => ({
      indexList: steps.map(({ indexName, from, to, counts }, index) => {
        const minutes = minutesOf(to) - minutesOf(from);
        const figures = [
          [from, '开始时间'],
          [to, '结束时间'],
          [lengthOf(minutes), '总时长'],
        ];
        return {
          header: { imageType: index + 1, indexName, indexTimes: index ? '' : '昨日超过78%的司机' },
          quotas: { data: figures.map(([name, current]) => ({ name, current })) },
          ...(counts && {
            detail: {
              operationCountName: '操作次数',
              count: `${counts}次`,
              averageTimeName: '平均用时',
              averageTime: `${minutes / counts}分钟`,
            },
          }),
        };
      }),
    }),
  });

import { operations } from '#/features/driver/efficiency/operations';
import { answersTo } from '../sample';

const names = ['在仓时长', '核货时长', '配送时长', '返程时长'];

export default () =>
  answersTo(operations, {
    getEfficiencyList: () => ({
      indexList: names.map((indexName, index) => ({
        header: { imageType: index + 1, indexName, indexTimes: index ? '' : '超过78%的司机' },
        quotas: {
          data: ['开始时间', '结束时间', '总时长'].slice(0, 2 + (index % 2)).map((current, place) => ({
            name: `${6 + index + place}:30`,
            current,
            action_type: '',
            action_content: '',
          })),
        },
        ...(index % 2 && {
          detail: {
            operationCountName: '操作次数',
            count: '24次',
            averageTimeName: '平均用时',
            averageTime: '3分钟',
          },
        }),
      })),
    }),
  });

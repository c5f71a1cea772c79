import dayjs from 'dayjs';
import { operations } from '#/features/driver/wallet/operations';
import { pageUrl } from '#dev/samples/links';
import { merchants } from '#dev/samples/merchants';
import { taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, notMine } from '../sample';

const page = (link: string) => ({ action_type: 'page', action_content: pageUrl(link) });
const rules = { action_type: 'web', action_content: 'https://example.com/income-rules' };
const none = { action_type: '', action_content: '' };

export const sampleParams = {
  ViewServiceManagementList: { requestType: 'serviceIncome' },
  ViewTaskIncomeDetail: { requestType: 'taskIncome' },
};

/** At 22.50 each. */
const served = merchants.slice(0, 8);

const services = [
  { titleName: '取件返仓', jobs: 24, price: 20 },
  { titleName: '商户转介绍', jobs: 3, price: 100 },
  { titleName: '临时支援', jobs: 2, price: 100 },
];
const serviceIncome = services.reduce((sum, { jobs, price }) => sum + jobs * price, 0).toFixed(2);

const periodOf = (timestamp: number, dateMode: string) => ({
  dateMode,
  times:
    timestamp ||
    dayjs()
      .startOf(dateMode === 'month' ? 'month' : 'day')
      .unix(),
  minTimes: dayjs().subtract(1, 'year').unix(),
  maxTimes: dayjs().unix(),
});

export default () =>
  answersTo(operations, {
    getMyWallet: () => ({
      ...rules,
      myAsset: {
        title: '我的资产（元）',
        data: [
          {
            name: '可提现',
            current: '3,286.50',
            ...page('ViewServiceManagementList?requestType=serviceIncome'),
          },
          { name: '待结算', current: '1,120.00', ...none },
          { name: '保证金', current: '2,000.00', ...none },
        ],
      },
      bannerList: [
        { imgUrl: '', ...rules },
        { imgUrl: '', ...none },
      ],
      categoryQuotas: {
        data: [
          {
            title: '配送收入',
            tips: '本月',
            value: '6,820.00',
            subtitles: ['含里程补贴 460.00', '含装卸补贴 320.00'],
            ...page('ViewTaskIncomeDetail?requestType=taskIncome'),
          },
          {
            title: '服务收入',
            value: serviceIncome,
            ...page('ViewServiceManagementList?requestType=serviceIncome'),
          },
          { title: '奖励', value: '200.00', action_type: 'toast', action_content: '次月10日发放' },
        ],
      },
      footer: { data: '金额仅供参考，以实际到账为准' },
    }),

    getServiceManagementList: ({ requestType, timestamp }) => {
      if (requestType !== 'serviceIncome') return notMine;
      return {
        ...rules,
        ...periodOf(timestamp, 'month'),
        title: '服务收入',
        rightStrOne: '合计',
        rightStrTwo: `${serviceIncome}元`,
        taskList: services.map(({ titleName, jobs, price }) => ({
          header: { titleName, titleValue: (jobs * price).toFixed(2) },
          quotas: {
            data: [
              { name: '完成单数', current: jobs, total: jobs, ...none },
              { name: '单价', current: price.toFixed(2), ...none },
            ],
          },
        })),
      };
    },

    getTaskIncomeDetail: ({ requestType, timestamp }) => {
      if (requestType !== 'taskIncome') return notMine;
      const period = periodOf(timestamp, 'date');
      return {
        ...rules,
        ...period,
        title: '配送收入',
        rightStrOne: '720.00元',
        rightStrTwo: '当日合计',
        taskList: taskBillsOf(dayjs.unix(period.times).format('YYYY-MM-DD')).map(({ taskbillNo, name }) => ({
          taskbillNo,
          taskAmount: '180.00',
          tips: '已结算',
          departTime: name,
          data: [
            {
              header: { titleName: '运费', titleValue: '180.00', ...none },
              quotas: {
                data: [
                  { name: '里程', current: '42公里', ...none },
                  { name: '商户', current: served.length, ...none },
                ],
              },
              tables: [
                {
                  table: served.map(({ name: current }, index) => ({
                    row: [
                      { name: '商户', current },
                      { name: '重量', unit: '公斤', current: String(40 + index * 6) },
                      { name: '金额', unit: '元', current: '22.50' },
                    ],
                  })),
                },
              ],
            },
          ],
        })),
      };
    },
  });

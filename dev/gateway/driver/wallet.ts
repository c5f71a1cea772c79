/*
 * Answers the wallet and the two income lists behind it, for service work and for deliveries. All
 * amounts come from earningsOf over the run's finished tasks, so a task finished during the run
 * raises the wallet and its list together. The wallet's rows link to the lists, and each list
 * answers only its own requestType.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { operations } from '#/features/driver/wallet/operations';
import config from '#config';
import { daysAgo } from '#dev/samples/dates';
import { DEPOSIT, earningsOf, FREIGHT, yuan } from '#dev/samples/earnings';
import { pageUrl } from '#dev/samples/links';
import { answersTo, notMine, type SampleRun } from '../sample';

/**
 * These three are spread into rows to say what a tap does: open a page of the app, open the rules
 * on the web, or nothing.
 */
const page = (link: string) => ({ action_type: 'page', action_content: pageUrl(link) });
const rules = { action_type: 'web', action_content: `${config.H5_URL}income-rules` };
const none = { action_type: '', action_content: '' };

export const sampleParams = {
  ViewServiceManagementList: { requestType: 'serviceIncome' },
  ViewTaskIncomeDetail: { requestType: 'taskIncome' },
};

/** The month that an income list shows. */
function periodOf(timestamp?: unknown) {
  const month = (timestamp ? dayjs.unix(Number(timestamp)) : dayjs()).startOf('month');
  const fields = {
    ...rules,
    dateMode: 'month',
    times: month.unix(),
    minTimes: dayjs().subtract(1, 'year').unix(),
    maxTimes: dayjs().unix(),
  };
  return { month, fields };
}

/** What is earned today is settled tomorrow. */
const isSettled = (taskbillNo: string) => taskbillNo.slice(2, 10) < daysAgo(0, 'YYYYMMDD');

export default ({ doneTasks }: SampleRun) => {
  // Takes the first moment of a month, as periodOf gives it, and covers the month to its end.
  const earnedIn = (month: Dayjs) => earningsOf(doneTasks, month, month.endOf('month'));

  return answersTo(operations, {
    // Splits the month's total into what can be withdrawn and what today still adds: with 5000 in
    // all and 300 from today, 4700 can be withdrawn. The four rows below must add up to the same
    // total, which is why penalties are negated.
    getMyWallet: () => {
      const month = dayjs().startOf('month');
      const { deliveries, sums, total } = earnedIn(month);
      // With a single day given, only that day's earnings are summed.
      const today = earningsOf(doneTasks, dayjs()).total;
      // Counts visits, so a merchant served in two rounds counts twice.
      const visits = deliveries.flatMap(({ served }) => served).length;
      // Rewards are query type 1 and penalties type 2. The link carries the period from the start
      // of the month until now, so that the page lists what the row sums up.
      const list = (queryType: number) =>
        page(
          `ViewPunishmentRewards?queryType=${queryType}&beginTime=${month.unix()}&endTime=${dayjs().unix()}`,
        );
      return {
        ...rules,
        myAsset: {
          title: `本月收入 ${yuan(total)}元`,
          data: [
            { name: '可提现', current: yuan(total - today), ...none },
            { name: '今日待结算', current: yuan(today), ...none },
            { name: '保证金', current: yuan(DEPOSIT), ...none },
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
              value: yuan(sums.deliveries),
              subtitles: [`${deliveries.length}个任务单，送达${visits}家商户`],
              ...page('ViewTaskIncomeDetail?requestType=taskIncome'),
            },
            {
              title: '服务收入',
              value: yuan(sums.services),
              ...page('ViewServiceManagementList?requestType=serviceIncome'),
            },
            { title: '奖励', value: yuan(sums.rewards), ...list(1) },
            { title: '处罚', value: yuan(-sums.penalties), ...list(2) },
          ],
        },
        footer: { data: '金额仅供参考，以实际到账为准' },
      };
    },

    // The month's sum stands in the heading and the services that make it up are listed below,
    // each with its count and unit price.
    getServiceManagementList: ({ requestType, timestamp }) => {
      if (requestType !== 'serviceIncome') return notMine;
      const { month, fields } = periodOf(timestamp);
      const { services, sums } = earnedIn(month);
      return {
        ...fields,
        title: '服务收入',
        rightStrOne: '合计',
        rightStrTwo: `${yuan(sums.services)}元`,
        taskList: services.map(({ name, count, price, amount }) => ({
          header: { titleName: name, titleValue: yuan(amount) },
          quotas: {
            data: [
              { name: '完成单数', current: count, ...none },
              { name: '单价', current: yuan(price), ...none },
            ],
          },
        })),
      };
    },

    // One card for each delivery round, with a table row for each merchant served. Whether it is
    // settled is read from the day inside the bill number, characters three to ten, compared as
    // text with today; year, month and day in that order and of fixed width make text order the
    // order of time.
    getTaskIncomeDetail: ({ requestType, timestamp }) => {
      if (requestType !== 'taskIncome') return notMine;
      const { month, fields } = periodOf(timestamp);
      const { deliveries, sums } = earnedIn(month);
      return {
        ...fields,
        title: '配送收入',
        rightStrOne: `${yuan(sums.deliveries)}元`,
        rightStrTwo: '当月合计',
        taskList: deliveries.map(({ taskbillNo, name, served, amount }) => ({
          taskbillNo,
          taskAmount: yuan(amount),
          tips: isSettled(taskbillNo) ? '已结算' : '待结算',
          departTime: name,
          data: [
            {
              header: { titleName: '运费', titleValue: yuan(amount), ...none },
              quotas: {
                data: [
                  { name: '送达商户', current: served.length, ...none },
                  { name: '每家', current: yuan(FREIGHT), ...none },
                ],
              },
              tables: [
                {
                  table: served.map(merchant => ({
                    row: [
                      { name: '商户', current: merchant.name },
                      { name: '金额', unit: '元', current: yuan(FREIGHT) },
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
};

import dayjs, { type Dayjs } from 'dayjs';
import { operations } from '#/features/driver/punishment/operations';
import config from '#config';
import { pageUrl } from '#dev/samples/links';
import { answersTo, pageOf, Refusal } from '../sample';

const APPEAL = 'SS20261201';
const appealLink = pageUrl(`ViewEditComplaint?appealNumber=${APPEAL}&nodeId=2&childrenNodeId=1`);
const detailLink = pageUrl(`ViewPunishmentDetails?appealNumber=${APPEAL}`);

export const sampleParams = {
  ViewPunishmentDetails: { appealNumber: APPEAL },
  ViewEditComplaint: { appealNumber: APPEAL, nodeId: '2', childrenNodeId: '1' },
};

const photos = ['store_1001', 'people_1001'].map(name => `${config.IMG_PREFIX}/${name}.png`);
const tip = { content: '对处罚有异议，请在48小时内申诉', imageUrl: `${config.IMG_PREFIX}/home/medal.png` };

const rewards = [
  { title: '准点奖', amount: 100 },
  { title: '满勤奖', amount: 200 },
  { title: '好评奖', amount: 20 },
];
/** The latest first. */
const penalties = [
  { title: '配送迟到', amount: 30 },
  { title: '货品破损', amount: 25 },
  { title: '未按规定拍照', amount: 10 },
  { title: '客户投诉服务态度', amount: 50 },
  { title: '少送货品', amount: 20 },
];
const sumOf = (records: typeof penalties) => records.reduce((sum, { amount }) => sum + amount, 0).toFixed(2);

/** There is one each day, as far back as the period reaches. */
function dayOf(place: number, first: Dayjs, end: Dayjs) {
  const last = end.isAfter(dayjs()) ? dayjs() : end;
  return last.subtract(Math.min(place, Math.max(0, last.diff(first, 'day'))), 'day').format('YYYY-MM-DD');
}

const tabList = [
  { name: '待处理', type: 1 },
  { name: '已处理', type: 2 },
];

type Stand = 'open' | 'appealed' | 'accepted';
const stands = {
  open: { operationType: '待申诉', colorType: '#FF9500', tips: '剩余不足2天' },
  appealed: { operationType: '申诉中', colorType: '#1989FA', tips: '' },
  accepted: { operationType: '已认罚', colorType: '#999999', tips: '' },
};

export default () => {
  const deadline = dayjs().add(31, 'hour').unix();
  const appeal: { stand: Stand; content: string; picurls: string[] } = {
    stand: 'open',
    content: '',
    picurls: [],
  };

  /** Only those of the last two days are still open. */
  function standOf(place: number, month: Dayjs): Stand {
    if (place > 1 || !month.isSame(dayjs(), 'month')) return 'accepted';
    return place === 0 ? appeal.stand : 'open';
  }

  function monthly(queryType: unknown, queryTime: number) {
    const month = dayjs.unix(queryTime);
    const isWanted = (stand: Stand) => (stand === 'accepted') === (String(queryType) === '2');
    return penalties
      .map(({ title: titleName }, place) => ({ titleName, place, stand: standOf(place, month) }))
      .filter(({ stand }) => isWanted(stand))
      .map(({ titleName, place, stand }) => ({
        titleName,
        subTitle: dayOf(place, month, month.endOf('month')),
        ...stands[stand],
        action_type: 'page',
        action_content: detailLink,
      }));
  }

  return answersTo(operations, {
    getPunishmentQuotas: ({ queryTime }) => {
      const month = dayjs.unix(queryTime);
      const figure = (name: string, total: string, change: string, queryType: number) => ({
        name,
        total,
        change,
        action_type: 'page',
        action_content: pageUrl(
          `ViewPunishmentRewards?queryType=${queryType}&beginTime=${queryTime}&endTime=${month.endOf('month').unix()}`,
        ),
      });
      return {
        dateMode: 'month' as const,
        title: '奖惩明细',
        times: month.format('YYYY年MM月'),
        header: tip,
        quotas: {
          title: '本月奖惩',
          data: [
            figure('奖励金额(元)', sumOf(rewards), '', 1),
            figure('处罚金额(元)', sumOf(penalties), '新增1笔', 2),
            figure('奖励积分', '12', '', 1),
            figure('处罚积分', '3', '', 2),
          ],
        },
      };
    },

    getPunishmentList: ({ queryType = 1, queryTime, ...page }) => ({
      title: '处罚记录',
      tabList,
      taskList: pageOf(monthly(queryType, queryTime), page),
    }),

    getPunishmentRewardsList: ({ beginTime, endTime, queryType }) => {
      const [first, last] = [beginTime, endTime].map(time => (time ? dayjs.unix(Number(time)) : dayjs()));
      const isReward = String(queryType) === '1';
      return {
        title: isReward ? '奖励明细' : '处罚明细',
        time: `${first.format('MM月DD日')}-${last.format('MM月DD日')}`,
        header: isReward ? {} : tip,
        taskList: (isReward ? rewards : penalties).map(({ title, amount }, place) => ({
          title,
          tips: place ? '' : '最近',
          subtitles: [
            `任务单 PS${dayjs(dayOf(place, first, last)).format('YYYYMMDD')}1`,
            dayOf(place, first, last),
          ],
          value: `${isReward ? '+' : '-'}${amount.toFixed(2)}`,
          ...(isReward
            ? { action_type: 'toast', action_content: '奖励随月度收入发放' }
            : { action_type: 'page', action_content: detailLink }),
        })),
      };
    },

    getAppealDetail: ({ appealNumber }) => {
      const { stand } = appeal;
      const step = (title: string, action_name = '') => ({
        title,
        opDate: dayjs().format('YYYY-MM-DD HH:mm'),
        action_name,
        action_type: 'page',
        action_content: appealLink,
      });
      return {
        header:
          stand === 'open' ? { title: '请尽快处理', content: '逾期未申诉，将默认为认可本次处罚。' } : {},
        appealList: [
          { name: '处罚编号', value: appealNumber },
          { name: '处罚原因', value: '配送迟到：比约定时间晚到42分钟，客户已投诉' },
          { name: '处罚金额', value: '30.00元' },
        ],
        details: { name: '处罚依据', content: '客户提供的照片', imagelist: photos },
        nodeList: [
          step('系统判罚'),
          ...(stand === 'appealed' ? [step('司机已申诉，等待审核', '查看申诉')] : []),
          ...(stand === 'accepted' ? [step('司机已认罚')] : []),
        ],
        countDown: stand === 'open' ? deadline : 0,
        opInfo: {
          data: [
            {
              name: '放弃申诉',
              buttonType: 'ghost-primary',
              action_type: 'noAppeal',
              action_content: JSON.stringify({ appealNumber, nodeId: 2, giveUp: 1 }),
            },
            { name: '我要申诉', buttonType: 'primary', action_type: 'page', action_content: appealLink },
          ],
        },
      };
    },

    getAppealNodeDetail: () => ({
      appealUrls: appeal.picurls,
      content: appeal.content,
      contentName: '请说明情况，例如堵车路段和时间',
      status: appeal.stand === 'open' ? '1' : '0',
    }),

    getAppeal: ({ giveUp, content = '', picurls = [] }) => {
      if (appeal.stand !== 'open') throw new Refusal('该处罚已处理');
      Object.assign(appeal, giveUp ? { stand: 'accepted' } : { stand: 'appealed', content, picurls });
    },
  });
};

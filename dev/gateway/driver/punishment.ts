import dayjs from 'dayjs';
import { operations } from '#/features/driver/punishment/operations';
import config from '#config';
import { earningsOf, penalties, yuan } from '#dev/samples/earnings';
import { pageUrl } from '#dev/samples/links';
import { companyIdOf } from '#dev/samples/merchants';
import { answersTo, pageOf, Refusal, type SampleRun } from '../sample';

const [{ appealNumber }] = penalties;
export const sampleParams = {
  ViewPunishmentDetails: { appealNumber },
  ViewEditComplaint: { appealNumber, nodeId: '2', childrenNodeId: '1' },
};

const HOURS_TO_APPEAL = 48;
const tip = {
  content: `对处罚有异议，请在${HOURS_TO_APPEAL}小时内申诉`,
  imageUrl: `${config.IMG_PREFIX}/home/medal.png`,
};

const page = (link: string) => ({ action_type: 'page', action_content: pageUrl(link) });

type Penalty = (typeof penalties)[number];

const tabList = [
  { name: '待处理', type: 1 },
  { name: '已处理', type: 2 },
];

const stands = {
  open: { operationType: '待申诉', colorType: '#FF9500', step: '' },
  appealed: { operationType: '申诉中', colorType: '#1989FA', step: '司机已申诉，等待审核' },
  accepted: { operationType: '已认罚', colorType: '#999999', step: '司机已认罚' },
  expired: { operationType: '已认罚', colorType: '#999999', step: '逾期未申诉，视为认罚' },
};

interface Reply {
  stand: keyof typeof stands;
  /** As YYYY-MM-DD HH:mm. */
  time: string;
  content?: string;
  picurls?: string[];
}

export default ({ doneTasks }: SampleRun) => {
  /** What the driver has said to penalties, by their numbers. */
  const replies = new Map<string, Reply>();

  function penaltyOf(number: unknown) {
    const penalty = penalties.find(({ appealNumber }) => appealNumber === number);
    if (!penalty) throw new Refusal('处罚不存在');
    return penalty;
  }

  const deadlineOf = ({ judgedAt }: Penalty) => dayjs(judgedAt).add(HOURS_TO_APPEAL, 'hour');

  function replyTo(penalty: Penalty): Reply {
    const { appealNumber, acceptedAt } = penalty;
    if (acceptedAt) return { stand: 'accepted', time: acceptedAt };
    const deadline = deadlineOf(penalty);
    const silence = { stand: deadline.isAfter(dayjs()) ? 'open' : 'expired' } as const;
    return replies.get(appealNumber) ?? { ...silence, time: deadline.format('YYYY-MM-DD HH:mm') };
  }

  const linkTo = ({ appealNumber }: Penalty) => page(`ViewPunishmentDetails?appealNumber=${appealNumber}`);

  function rowOf(penalty: Penalty) {
    const { stand } = replyTo(penalty);
    const { step: _, ...shown } = stands[stand];
    return {
      titleName: penalty.title,
      subTitle: `${penalty.day} 罚款${yuan(penalty.amount)}元`,
      ...shown,
      tips: stand === 'open' ? `剩余${deadlineOf(penalty).diff(dayjs(), 'hour')}小时` : '',
      ...linkTo(penalty),
    };
  }

  return answersTo(operations, {
    getPunishmentQuotas: ({ queryTime }) => {
      const month = dayjs.unix(queryTime);
      const { rewards, penalties, sums } = earningsOf(doneTasks, month, month.endOf('month'));
      const list = (queryType: number) =>
        page(
          `ViewPunishmentRewards?queryType=${queryType}&beginTime=${queryTime}&endTime=${month.endOf('month').unix()}`,
        );
      return {
        dateMode: 'month' as const,
        title: '奖惩明细',
        times: month.format('YYYY年MM月'),
        header: tip,
        quotas: {
          title: `${month.month() + 1}月奖惩`,
          data: [
            { name: '奖励金额(元)', total: yuan(sums.rewards), change: `${rewards.length}笔`, ...list(1) },
            {
              name: '处罚金额(元)',
              total: yuan(sums.penalties),
              change: `${penalties.length}笔`,
              ...list(2),
            },
          ],
        },
      };
    },

    getPunishmentList: ({ queryType = 1, queryTime, ...query }) => {
      const month = dayjs.unix(queryTime);
      const isWaiting = (penalty: Penalty) => ['open', 'appealed'].includes(replyTo(penalty).stand);
      const found = earningsOf(doneTasks, month, month.endOf('month')).penalties.filter(
        penalty => isWaiting(penalty) === (String(queryType) === '1'),
      );
      return { title: '处罚记录', tabList, taskList: pageOf(found, query).map(rowOf) };
    },

    getPunishmentRewardsList: ({ beginTime, endTime, queryType }) => {
      const [first, last] = [beginTime, endTime].map(time => (time ? dayjs.unix(Number(time)) : dayjs()));
      const { rewards, penalties } = earningsOf(doneTasks, first, last);
      const days = { time: `${first.format('MM月DD日')}-${last.format('MM月DD日')}` };
      if (String(queryType) === '1') {
        return {
          ...days,
          title: '奖励明细',
          taskList: rewards.map(({ title, amount, day, merchant }) => ({
            title,
            subtitles: merchant ? [merchant, day] : [day],
            value: `+${yuan(amount)}`,
            action_type: 'toast',
            action_content: '奖励随月度收入发放',
          })),
        };
      }
      return {
        ...days,
        title: '处罚明细',
        header: tip,
        taskList: penalties.map(penalty => ({
          title: penalty.title,
          subtitles: [`任务单 ${penalty.taskbillNo}`, penalty.day],
          value: yuan(-penalty.amount),
          ...linkTo(penalty),
        })),
      };
    },

    getAppealDetail: ({ appealNumber }) => {
      const penalty = penaltyOf(appealNumber);
      const { stand, time } = replyTo(penalty);
      const appeal = page(`ViewEditComplaint?appealNumber=${appealNumber}&nodeId=2&childrenNodeId=1`);
      const reply = {
        title: stands[stand].step,
        opDate: time,
        action_name: stand === 'appealed' ? '查看申诉' : '',
        ...appeal,
      };
      const isOpen = stand === 'open';
      return {
        header: isOpen ? { title: '请尽快处理', content: '逾期未申诉，将默认为认可本次处罚。' } : {},
        appealList: [
          { name: '处罚编号', value: penalty.appealNumber },
          { name: '处罚原因', value: `${penalty.title}：${penalty.reason}` },
          { name: '处罚金额', value: `${yuan(penalty.amount)}元` },
          { name: '任务单', value: penalty.taskbillNo },
          { name: '商户', value: penalty.merchant },
        ],
        details: {
          name: '处罚依据',
          content: '商户提供的照片',
          imagelist: [`${config.IMG_PREFIX}/store_${companyIdOf(penalty.merchant)}.png`],
        },
        nodeList: [{ title: '系统判罚', opDate: penalty.judgedAt }, ...(isOpen ? [] : [reply])],
        countDown: isOpen ? deadlineOf(penalty).unix() : 0,
        opInfo: {
          data: [
            {
              name: '放弃申诉',
              buttonType: 'ghost-primary',
              action_type: 'noAppeal',
              action_content: JSON.stringify({ appealNumber, nodeId: 2, giveUp: 1 }),
            },
            { name: '我要申诉', buttonType: 'primary', ...appeal },
          ],
        },
      };
    },

    getAppealNodeDetail: ({ appealNumber }) => {
      const { stand, content, picurls } = replyTo(penaltyOf(appealNumber));
      return {
        appealUrls: picurls,
        content,
        contentName: '请说明情况，例如堵车路段和时间',
        status: stand === 'open' ? '1' : '0',
      };
    },

    getAppeal: ({ appealNumber, giveUp, content, picurls }) => {
      const penalty = penaltyOf(appealNumber);
      if (replyTo(penalty).stand !== 'open') throw new Refusal('该处罚已处理');
      const time = dayjs().format('YYYY-MM-DD HH:mm');
      replies.set(
        penalty.appealNumber,
        giveUp ? { stand: 'accepted', time } : { stand: 'appealed', time, content, picurls },
      );
    },
  });
};

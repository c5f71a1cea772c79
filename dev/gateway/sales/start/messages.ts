import dayjs from 'dayjs';
import {
  type Message,
  type MessageDays,
  messageOperations,
} from '#/features/sales/start/messages/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';

const texts: Message[] = [
  {
    title: '您有一项拜访任务待完成',
    alert: '望京小腰已经7天没有下单，请在今天18:00前上门拜访，了解未下单的原因并填写拜访记录。',
    push_type: 3,
    page: 'ViewTaskToday',
    params: { companyId: 800100 },
  },
  { title: '商户申诉已通过', alert: '您提交的商户申诉已由主管审核通过。', push_type: 1 },
  {
    title: '退货申请待处理',
    alert: '商户提交了一笔退货申请，请联系商户核实。',
    push_type: 3,
    page: 'ViewReturnGoodsDetail',
    params: { company_id: 800100, return_id: 2800100 },
  },
];

/** How many there are of each kind, and how many of the latest are unread. */
const kinds: Record<number, { all: number; unread: number }> = {
  1: { all: 5, unread: 3 },
  2: { all: 40, unread: 12 },
  3: { all: 0, unread: 0 },
};
const PER_DAY = 2;
const idsOf = (category: number) =>
  Array.from({ length: kinds[category].all }, (_, index) => category * 1000 + index);

export const sampleParams = {
  MsgDetail: { item: { ...texts[0], msg_id: 1000, timestamp: dayjs().startOf('day').hour(9).unix() } },
};

export default ({ readMessages }: SampleRun): Handlers => {
  const isUnread = (id: number) => id % 1000 < kinds[Math.floor(id / 1000)].unread && !readMessages.has(id);

  const messageOf = (id: number): Message => ({
    ...texts[id % texts.length],
    msg_id: id,
    timestamp: dayjs()
      .startOf('day')
      .subtract(Math.floor((id % 1000) / PER_DAY), 'day')
      .hour(9)
      .unix(),
    has_read: isUnread(id) ? 0 : 1,
  });

  return salesAnswersTo(messageOperations, {
    messageGetUnReadCount: () => ({
      items: [1, 2, 3].map(category => ({ category, count: idsOf(category).filter(isUnread).length })),
    }),
    messageGetListByUserId({ category, size, since }) {
      const later = idsOf(Number(category))
        .map(messageOf)
        .filter(({ timestamp }) => !since || Number(timestamp) < Number(since));
      const days: NonNullable<MessageDays['msg_list']> = [];
      for (const message of later) {
        const date = dayjs.unix(Number(message.timestamp)).format('YYYYMMDD');
        const day = days.find(known => known.date === date);
        if (day) day.content?.push(message);
        else days.push({ date, content: [message] });
      }
      const given = days.slice(0, size);
      return { msg_list: given, last_stamp: given.at(-1)?.content?.at(-1)?.timestamp ?? since };
    },
  });
};

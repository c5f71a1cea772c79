/*
 * Works out a person's messages anew on each request from the sample run instead of storing them.
 * Both operations go through messagesOf, which gathers one category, sorts it newest first and
 * adds the read flag; one then counts the unread and the other groups by day. To-dos depend on the
 * role: salespeople get lost merchants and returns, managers get open status requests. Read marks
 * are looked up in the run and not written here.
 */
import dayjs from 'dayjs';
import {
  type Message,
  type MessageDays,
  messageOperations,
} from '#/features/sales/start/messages/operations';
import { auditOperations } from '#/features/sales/teams/audits/operations';
import { caseStates } from '#dev/samples/cases';
import { isLost, type SampleCompany, sampleCompanies } from '#dev/samples/companies';
import { pastMoment } from '#dev/samples/dates';
import { isOwn, performanceOf } from '#dev/samples/performance';
import { SALES, type SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/** What a message says, and when it was sent. Its id begins with what it is about. */
interface SampleMessage extends Message {
  msg_id: number;
  sentAt: string;
}

const morning = (daysAgo: number) => pastMoment(dayjs().subtract(daysAgo, 'day'), '09:00');

/**
 * Dated to the morning on which the seventh idle day was reached: a merchant idle for 10 days has
 * a message from 3 days ago.
 */
const lostMessage = ({ id, name, idleDays }: SampleCompany): SampleMessage => ({
  msg_id: 1_000_000 + id,
  sentAt: morning(idleDays - 7),
  title: '您有一项拜访任务待完成',
  alert: `${name}已经7天没有下单，请上门拜访，了解未下单的原因并填写拜访记录。`,
  push_type: 3,
  page: 'ViewTaskToday',
  params: { companyId: id },
});

/**
 * Takes sentAt out of the message and sends the same moment as a timestamp in whole seconds.
 */
const toMessage = ({ sentAt, ...message }: SampleMessage): Message => ({
  ...message,
  timestamp: dayjs(sentAt).unix(),
});

/**
 * Slicing before mapping leaves item undefined when no merchant is lost; taking the first one
 * straight away would make lostMessage fail.
 */
export const sampleParams = {
  MsgDetail: { item: sampleCompanies().filter(isLost).slice(0, 1).map(lostMessage).map(toMessage)[0] },
};

const TO_DOS = 1;
const NOTICES = 2;
/** Who hasn't read a message by then has seen what it is about. */
const UNREAD_DAYS = 7;
const RETURN = 2;

export default (run: SampleRun): Handlers => {
  /** What salespeople have to do with their merchants. */
  const toDosOfSeller = (own: SampleCompany[]): SampleMessage[] => [
    ...own.filter(isLost).map(lostMessage),
    ...run.cases
      .filter(
        ({ company, business_type, state }) =>
          business_type === RETURN && state === caseStates.inReview && own.includes(company),
      )
      .map(({ return_id, company, goods, appliedAt }) => ({
        msg_id: return_id,
        sentAt: appliedAt,
        title: '退货申请待处理',
        alert: `${company.name}申请退货：${goods.name}，请联系商户核实。`,
        push_type: 3,
        page: 'ViewReturnGoodsDetail',
        params: { company_id: company.id, return_id },
      })),
  ];

  /** What managers have to decide. */
  async function toDosOfManager(body: RequestBody, person: SampleSalesperson): Promise<SampleMessage[]> {
    // Written after the body so that these values win over the paging of the message list. At most
    // 100 requests become messages.
    const open = { ...body, op_status: 0, offset: 0, limit: 100 };
    // Asking the audit operation, rather than reading the requests here, keeps these messages in
    // step with the manager's own list.
    const changes = await run.ask(auditOperations, 'managerStatusCheckList', open, person);
    return changes.map(({ id, company_name, crm_type_name, apply_name, apply_date }) => ({
      msg_id: 4_000_000 + Number(id),
      sentAt: String(apply_date),
      title: '商户状态待审核',
      alert: `${apply_name}申请更改${company_name}的状态：${crm_type_name}。`,
      push_type: 3,
      page: 'StatusCheck',
      params: { title: '商户状态审核' },
    }));
  }

  async function messagesOf(category: number, body: RequestBody, person: SampleSalesperson) {
    const sellers = sellersFor(body, person);
    const isManager = Number(body.roleCode) !== SALES;
    // Stays empty for a category other than the two below, so category 3 is counted as 0.
    let found: SampleMessage[] = [];
    if (category === TO_DOS)
      found = isManager
        ? await toDosOfManager(body, person)
        : toDosOfSeller(run.companies.filter(isOwn(sellers)));
    if (category === NOTICES) {
      const { opened, orders } = performanceOf(run, sellers, dayjs().subtract(30, 'day'), dayjs());
      found = opened.map(company => {
        // The last match is the first order provided that performanceOf lists orders from newest
        // to oldest.
        const first = orders.findLast(order => order.company === company);
        const seller = sellers.find(({ position_id }) => position_id === company.positionId);
        return {
          msg_id: 3_000_000 + company.id,
          sentAt: String(first?.date),
          title: '新商户已下首单',
          alert: `${isManager ? `${seller?.sales_name}的` : ''}新商户${company.name}下了第一单，金额¥${first?.amount}。`,
          push_type: 1,
        };
      });
    }
    const since = dayjs().subtract(UNREAD_DAYS, 'day');
    const isRead = ({ msg_id }: SampleMessage) => run.readMessages.has(`${person.sales_id}:${msg_id}`);
    // The times are compared as text, which gives the order in time as long as they share one
    // format that starts with the year.
    return found
      .toSorted((one, other) => other.sentAt.localeCompare(one.sentAt))
      .map(message => {
        // A message from 8 days ago counts as read without a mark. One from 2 days ago stays
        // unread until the run holds the person's id and the message's id joined by a colon.
        const isUnread = since.isBefore(message.sentAt) && !isRead(message);
        return { ...toMessage(message), has_read: isUnread ? 0 : 1 };
      });
  }

  return salesAnswersTo(messageOperations, {
    async messageGetUnReadCount(body, person) {
      const countOf = async (category: number) =>
        (await messagesOf(category, body, person)).filter(({ has_read }) => !has_read).length;
      return {
        items: await Promise.all(
          [TO_DOS, NOTICES, 3].map(async category => ({ category, count: await countOf(category) })),
        ),
      };
    },
    // The caller pages by sending last_stamp back as since. These three are taken out of the body,
    // so messagesOf gets just the rest.
    async messageGetListByUserId({ category, size, since, ...body }, person) {
      const days: NonNullable<MessageDays['msg_list']> = [];
      for (const message of await messagesOf(Number(category), body, person)) {
        // Skips what earlier pages have given. Pages end with a whole day, so messages sharing the
        // second of the last stamp have been given too.
        if (since && Number(message.timestamp) >= Number(since)) continue;
        // Messages come newest first, so the days, and the messages within each, end up in that
        // order without sorting again.
        const date = dayjs.unix(Number(message.timestamp)).format('YYYYMMDD');
        const day = days.find(known => known.date === date);
        if (day) day.content?.push(message);
        else days.push({ date, content: [message] });
      }
      // The size counts days, not messages.
      const given = days.slice(0, size);
      // An empty page gives since back, so the caller's place in the list isn't lost.
      return { msg_list: given, last_stamp: given.at(-1)?.content?.at(-1)?.timestamp ?? since };
    },
  });
};

/*
 * Picks merchants of the first of the salespeople and builds chat rooms, push messages and chat
 * cards from them. As all draw on one list, their ids and names agree. Everything is worked out
 * once, as the module loads, so times and idle days stay as they were then.
 */
import dayjs from 'dayjs';
import { sampleCompanies } from './companies';
import { salespeople } from './salespeople';

/**
 * Clues drop out, as they have no owner. These objects are built anew, so changes to another list
 * of companies don't show here.
 */
const own = sampleCompanies().filter(({ ownerId }) => ownerId === salespeople[0].sales_id);
/**
 * Both must exist, or reading their ids below throws while the module loads.
 */
const [first, second] = own;
/** Who hasn't ordered for the longest time. */
const [lost] = own.toSorted((one, other) => other.idleDays - one.idleDays);

/** The chat group of a merchant. */
export const groupOf = ({ id, name }: { id: number; name: string }) => `crm_${id}_${name}`;

/**
 * The last messages came 1, 21 and 41 hours before loading. Texts and unread counts go by index,
 * so more rooms need more of both.
 */
export const sampleRooms = own.slice(0, 3).map((company, index) => ({
  groupid: groupOf(company),
  shortName: company.name.slice(0, 2),
  displayName: company.name,
  roomLastMessageText: ['明天的鸡蛋能早点送吗？', '收到，谢谢', '胡萝卜还有货吗'][index],
  roomLastMessageDateStr: dayjs()
    .subtract(1 + 20 * index, 'hour')
    .format('YYYY-MM-DD HH:mm:ss'),
  unread: [2, 0, 1][index],
}));

/**
 * Both push messages share this one array, so a change to it shows in each.
 */
const buttons = [
  { content: '我知道了', color: '#666666', bg_color: '#FFFFFF', type: 'cancel' },
  { content: '去处理', color: '#FFFFFF', bg_color: '#3072F6', type: 'confirm' },
];

/** Push messages to salespeople, by what they are about. */
export const pushMessages = {
  拜访提醒: {
    msg_id: 9001,
    module: 'KZDetail',
    page: 'ViewVisitHome',
    params: { companyId: lost.id },
    panel: {
      header: { title: '拜访提醒', icon: '/gateway/images/icon/notice.png', color: '#3072F6' },
      body: { title: lost.name, content: `已有 ${lost.idleDays} 天没有下单，请尽快安排拜访` },
      bottom: { button: buttons },
    },
  },
  售后提醒: {
    msg_id: 9002,
    module: 'KZDetail',
    page: 'ViewReturnGoodsDetail',
    params: {
      company_id: second.id,
      company_name: second.name,
      return_id: 2_000_000 + second.id,
      special_jump: 'afs_detail',
      push_type: 1,
      afs_type: 'tuihuotuikuan_shouhoudanclose',
    },
    panel: {
      header: { title: '售后提醒', icon: '/gateway/images/icon/notice.png', color: '#FF711D' },
      body: { title: second.name, content: '退货退款售后单已被关闭，请与商户沟通原因' },
      bottom: { button: buttons },
    },
  },
};

/** What a chat tells of its cards. */
export const chatCards = {
  商品卡片: { type: 'type-product', info: { companyId: first.id } },
  订单卡片: { type: 'type-order', info: { companyId: first.id, id: 77001 } },
};

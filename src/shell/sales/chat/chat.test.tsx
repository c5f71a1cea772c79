import type { ComponentProps } from 'react';
import { expect, test, vi } from 'vitest';
import { on } from '#/platform/events';
import { router } from '#/platform/router';
import { salesPhone } from '#dev/salesApp';
import { chatCards } from '#dev/samples/messages';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { screen } from '#dev/testing';
import { sessionInfo } from '../session';
import { addIMSelectOrderOrProductObserver, jumpToIMVC } from './chat';
import { type ImContact, ImContactBar } from './ImContactBar';

test('a card in a chat opens its merchant or order, once however often the home page has loaded', async () => {
  const { phone, open } = await salesPhone();
  open('ViewPage404');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  sessionInfo.app.manageModel.display_im = 1;
  addIMSelectOrderOrProductObserver();
  addIMSelectOrderOrProductObserver();

  const [room] = hostSimulator.state().rooms;
  jumpToIMVC(room.groupid);
  await expect.element(phone.getByText(room.displayName)).toBeVisible();
  hostSimulator.pressCard(chatCards.商品卡片);
  expect(router.entries).toHaveLength(2);
  expect(router.entries[1].params).toMatchObject({ page: 'StoreDetail', ...chatCards.商品卡片.info });

  hostSimulator.pressCard({ type: 'type-order' });
  expect(router.entries[2].params).toMatchObject({ page: 'ViewOrderDetail', orderId: '', companyId: '' });
});

test('pages hear of every message in a chat', async () => {
  await salesPhone();
  const heard = vi.fn();
  const stop = on('IM_NEW_MESSAGE', heard);
  hostSimulator.receiveChat('在吗');
  stop();
  const dataList = [{ roomLastMessageText: '在吗', unread: 3 }, {}, {}];
  expect(heard.mock.calls).toMatchObject([[{ param: { dataList } }]]);
});

test.each([
  ['crm_12_老张川菜馆', '老张川菜馆'],
  ['12_老张川菜馆', ''],
  ['crm_12_老张_川菜馆', ''],
])('the chat room of the group %s is named "%s"', async (groupId, name) => {
  sessionInfo.app.manageModel.display_im = 1;
  await jumpToIMVC(groupId);
  expect(hostSimulator.calls('im.openRoom')).toMatchObject([{ args: [groupId, name] }]);
});

const merchant: ImContact = { display_im: 1, groupId: 'a_1_b', person_name: '张建国', phone: '13900030001' };

test.each<[string, Partial<ComponentProps<typeof ImContactBar>> & { noChat?: boolean }, string]>([
  ['with new messages', { unreadCount: 120 }, '聊天99+拨打电话'],
  ['with nothing new', { unreadCount: 0 }, '聊天拨打电话'],
  [
    'who must not be called',
    { info: { ...merchant, company_mainType: [{ code: '10804' }], comp_type: 3 } },
    '聊天',
  ],
  ['on a phone without chat', { noChat: true }, '张建国139****0001'],
])('a merchant %s is reached by his buttons', async (_, { noChat = false, ...props }, text) => {
  hostSimulator.set('chat', !noChat);
  const view = await screen(<ImContactBar info={merchant} {...props} />);
  await vi.waitFor(() => expect(view.element().textContent).toBe(text));
});

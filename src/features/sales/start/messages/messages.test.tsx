import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { dayText } from '#/ui/common/calendar/dates';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';
import { chatTime } from './ChatRow';

test('a message counts as read once it was opened', async () => {
  const { phone, open, sent } = await salesPhone();
  open('Message');
  const [room] = hostSimulator.state().rooms;
  await expect.element(phone.getByText(room.displayName)).toBeVisible();
  await phone.getByText('待办消息').click();
  const toDos = phone.getByRole('tab', { name: '待办' });
  await expect.element(toDos).toHaveTextContent(/待办\d/);
  const unread = Number(toDos.element().textContent?.slice(2));
  await phone.getByText('您有一项拜访任务待完成').first().click();
  await expect.element(phone.getByText('去查看')).toBeVisible();
  await pressBack();
  await expect.element(toDos).toHaveTextContent(`待办${unread - 1 || ''}`);
  expect(sent('messageMarkRead')).toHaveLength(1);
});

test('counts that can not be had are told of, and asked for again once the network is back', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  const error = { code: 7, msg: '消息统计中' };
  gateway.next({ path: 'messageGetUnReadCount', answer: { ret: 0, error } });
  open('Message');
  await expect.element(phone.getByText('消息统计中')).toBeVisible();
  hostSimulator.answerDialog('');
  hostSimulator.set('network', 'none');
  await Promise.resolve();
  hostSimulator.set('network', '4g');
  await vi.waitFor(() => expect(sent('messageGetUnReadCount')).toHaveLength(2));
});

test('a pushed message leads to the page that it names', async () => {
  const { phone, open } = await salesPhone();
  open('ViewPage404');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  const params = { title: '新的制度', push_type: 3, page: 'ViewKnowledge', params: {} };
  hostSimulator.push({ page: 'MsgDetail', msg_id: 7, params }, 'open');
  await expect.element(phone.getByText('新的制度')).toBeVisible();
  await phone.getByText('去查看').click();
  await expect.element(phone.getByText('最新消息')).toBeVisible();
});

test('a day goes on with the next page, and the other kinds begin anew', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  const day = (date: string, title: string) => ({ date, content: [{ msg_id: title, title, has_read: 1 }] });
  const next = (last_stamp: number, ...msg_list: ReturnType<typeof day>[]) =>
    gateway.next({ path: 'messageGetListByUserId', answer: { ret: 1, data: { msg_list, last_stamp } } });
  next(50, day('20240106', '甲'), day('20240105', '乙'));
  next(40, day('20240105', '丙'));
  next(40);
  open('MsgList', { selectIndex: 2 });
  await expect.element(phone.getByText('丙')).toBeVisible();
  await expect.element(phone.getByText('2024年01月05日')).toBeVisible();
  next(30, day('20240105', '丁'));
  next(30);
  await phone.getByRole('tab', { name: '通知' }).click();
  await expect.element(phone.getByText('丁')).toBeVisible();
  await expect.element(phone.getByText('2024年01月05日')).toBeVisible();
  const asked = sent('messageGetListByUserId').map(({ category, since }) => [category, since]);
  expect(asked.slice(0, 2)).toEqual([
    [3, ''],
    [3, 50],
  ]);
  expect(asked).toContainEqual([2, '']);
});

test('chats tell the hour of today, and the day before', () => {
  const at = (days: number, time: string) => `${dayText(dayjs().subtract(days, 'day'))} ${time}`;
  expect(chatTime(at(0, '09:05:00'))).toBe('09:05');
  expect(chatTime(at(1, '23:59:00'))).toBe('昨天');
  expect(chatTime('2020-03-03 10:00:00')).toBe('03-03');
});

test('a district manager sees the latest message of each kind, and how many are unread', async () => {
  const { phone, gateway, open } = await salesPhone({ person: salespeople[2] });
  const items = [
    { category: '2', count: 120 },
    { category: 1, count: '5' },
  ];
  gateway.next({ path: 'messageGetUnReadCount', answer: { ret: 1, data: { items } } });
  open('DistrictBottomTabNavigator', {}, 'DISTRICT');
  const tab = phone.getByRole('tab', { name: '消息' });
  await tab.click();
  await expect.element(tab).toHaveTextContent('125');
  await expect
    .element(phone.getByRole('button', { name: '公告通知' }))
    .toHaveTextContent('公告通知暂无任何消息');
  await expect.element(phone.getByRole('button', { name: '待办消息' })).toHaveTextContent('5待办消息');
  await phone.getByText('通知消息').click();
  await expect.element(phone.getByRole('tab', { name: '通知' })).toHaveAttribute('aria-selected', 'true');
});

import { expect, test, vi } from 'vitest';
import { router } from '#/platform/router';
import { getText } from '#/platform/storage';
import { salesPhone } from '#dev/salesApp';
import { pushMessages } from '#dev/samples/messages';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { signInSales } from '#dev/simulator/services/storage';
import { pressAgain, pressBack } from '#dev/testing';
import { isLogin, logout } from '../session';
import { removeThenAddNotificationObservers } from './notifications';

const { 售后提醒: afterSale } = pushMessages;
const visit = { ...pushMessages.拜访提醒, page: 'ViewPage404' };

async function onSomePage() {
  const run = await salesPhone();
  run.open('ViewPage404');
  await expect.element(run.phone.getByText('页面加载错误')).toBeVisible();
  return run;
}

/** The parameters of the page that lies over the first one. */
const opened = () => vi.waitUntil(() => router.entries[1]?.params);

test.each([
  ['a record', visit.params],
  ['a text', JSON.stringify(visit.params)],
])(
  'an arriving message drops its panel, whose button opens the page; parameters as %s',
  async (_, params) => {
    const { phone, sent } = await onSomePage();
    hostSimulator.push({ ...visit, panel: undefined });
    hostSimulator.push({ ...visit, params });
    await expect.element(phone.getByText('去处理')).toBeVisible();
    expect(router.entries).toHaveLength(1);

    await phone.getByText('去处理').click();
    expect(await opened()).toMatchObject({ ...visit.params, page: visit.page, fromAPNS: 1 });
    await vi.waitFor(() => expect(sent('messageMarkRead')).toMatchObject([{ msg_id: visit.msg_id }]));
    await expect.element(phone.getByText('去处理')).not.toBeInTheDocument();
  },
);

test('an after-sale message opens with its case; while that is not found, it stays', async () => {
  const { phone, gateway, sent } = await onSomePage();
  hostSimulator.push(afterSale);
  gateway.next({ path: 'afterSaleListMiddlePlan', answer: { ret: 0, error: { msg: '没有找到该售后单' } } });
  await phone.getByText('去处理').click();
  await phone.getByText('确定').click();
  expect(sent('messageMarkRead')).toEqual([]);

  await phone.getByText('去处理').click();
  const params = await opened();
  expect(params).toMatchObject({
    page: 'ViewReturnGoodsDetail',
    companyId: afterSale.params.company_id,
    item: { return_id: afterSale.params.return_id, reserve_format: '' },
    itemDict: { format: expect.stringMatching(/^\d+\S+ \/ ¥\d+\.\d\d$/) },
  });
  expect(params).not.toHaveProperty('fromAPNS');
});

test('an after-sale message opens once, also when somebody presses on while its case is looked up', async () => {
  const { phone, gateway, sent } = await onSomePage();
  hostSimulator.push(afterSale);
  gateway.next({ path: 'afterSaleListMiddlePlan', delay: 500 });
  gateway.next({ path: 'messageMarkRead', delay: 500 });
  const deal = phone.getByText('去处理');
  // Once it has slid in.
  await deal.hover();
  await pressAgain(deal, { times: 4, every: 300 });
  await opened();
  expect(sent('afterSaleListMiddlePlan')).toHaveLength(1);
});

/** Services write what they lack as null. */
const sparse = { header: null, bottom: { button: [{ content: '我知道了', type: null }] } };

test.each([visit.panel, sparse])('a dismissed message stays unread (%#)', async panel => {
  const { phone, sent } = await onSomePage();
  hostSimulator.push({ ...visit, panel });
  await phone.getByText('我知道了').click();
  await expect.element(phone.getByText('我知道了')).not.toBeInTheDocument();
  expect(sent('messageMarkRead')).toEqual([]);
});

test('the message that started the app opens over the home tabs', async () => {
  const { phone } = await salesPhone();
  hostSimulator.push({}, 'launch');
  hostSimulator.push(visit, 'launch');
  removeThenAddNotificationObservers();
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
  await pressBack();
  await expect.element(phone.getByLabelText('商户')).toBeVisible();
});

test('messages for somebody who has signed out wait until he is back', async () => {
  const { phone, sent } = await salesPhone();
  await isLogin();
  await logout();
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByPlaceholder('请输入密码')).toBeVisible();
  hostSimulator.push(visit);
  // Nor does one sign anybody in.
  hostSimulator.push({ ...visit, params: { autoAuth: { clientId: 'ticket-60102' } } }, 'open');
  expect(phone.getByText('去处理').elements()).toEqual([]);
  expect([router.entries.length, sent('messageMarkRead').length]).toEqual([1, 0]);
  signInSales(salespeople[0]);
  hostSimulator.start('V-IRE');
  await expect.element(phone.getByText('页面加载错误')).toBeVisible();
});

test('each start binds the phone to who works there, until that has worked, and keeps failures to itself', async () => {
  const { phone, gateway, sent } = await salesPhone();
  const start = async (bindings: number) => {
    hostSimulator.start('V-IRE');
    await expect.element(phone.getByLabelText('商户').last()).toBeVisible();
    await vi.waitFor(() => expect(sent('messageDeviceBind')).toHaveLength(bindings));
  };
  gateway.next({ path: 'messageDeviceBind', answer: { ret: 0, error: { msg: '设备绑定失败' } } });
  await start(1);
  gateway.next({ path: 'messageDeviceBind', status: 502 });
  await start(2);
  await start(3);
  await vi.waitFor(async () => expect(await getText('pushBoundTo')).not.toBe(''));
  await start(3);
  expect(hostSimulator.state()).toMatchObject({ dialogs: [], toast: null });
});

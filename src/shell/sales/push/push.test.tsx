import { expect, test, vi } from 'vitest';
import { router } from '#/platform/router';
import { salesPhone } from '#dev/salesApp';
import { pushMessages } from '#dev/samples/messages';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { removeThenAddNotificationObservers } from './notifications';

const { 拜访提醒: visit, 售后提醒: afterSale } = pushMessages;

async function onSomePage() {
  const run = await salesPhone();
  run.open('ViewSettings');
  await expect.element(run.phone.getByText('ViewSettings')).toBeVisible();
  return run;
}

const opened = () => router.entries.at(-1)?.params;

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
    expect(opened()).toMatchObject({ page: 'ViewSettings' });

    await phone.getByText('去处理').click();
    await expect.element(phone.getByText('ViewVisitHome')).toBeVisible();
    expect(opened()).toMatchObject({ ...visit.params, fromAPNS: 1 });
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
  await expect.element(phone.getByText('ViewReturnGoodsDetail')).toBeVisible();
  const { company_id } = afterSale.params;
  expect(opened()).toMatchObject({ companyId: company_id, item: { return_id: 501, reserve_format: '' } });
  expect(opened()?.itemDict.format).toMatch(/^2\S+ \/ ¥\d+\.\d\d$/);
  expect(opened()).not.toHaveProperty('fromAPNS');
});

test('a dismissed message stays unread', async () => {
  const { phone, sent } = await onSomePage();
  hostSimulator.push(visit);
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
  await expect.element(phone.getByText('ViewVisitHome')).toBeVisible();
  hostSimulator.back();
  await expect.element(phone.getByLabelText('商户')).toBeVisible();
});

/*
 * Drives the growth pages in a simulated phone and checks both what is shown and which requests
 * went out. The first test walks from the celebration through the ladder and the points to the
 * complaints; the second makes answers arrive out of order. Steps build on the page that the step
 * before opened, so their order matters.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a new level is celebrated once, and its points lead to what has cost some', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewGrowthArea');
  await expect.element(phone.getByLabelText('恭喜晋级')).toBeVisible();
  await phone.getByLabelText('关闭').click();
  await expect.element(phone.getByLabelText('恭喜晋级')).not.toBeInTheDocument();
  // Matching a whole array also checks its length, so a second notice for the level would fail
  // here.
  expect(sent('levelHasNotice')).toMatchObject([{ promote_level_id: 3101 }]);

  await phone.getByLabelText('成长明细').click();
  await phone.getByLabelText('P2-1').click();
  await expect.element(phone.getByText('晋升时间(拟定)：-')).toBeVisible();
  await phone.getByText('投诉违规').click();
  await phone.getByText('查看详情').first().click();
  await expect.element(phone.getByText('客服投诉详情')).toBeVisible();
  await expect.element(phone.getByText('投诉原因').first()).toBeVisible();
  // The month is taken from the request itself, so the check below holds in whatever month the
  // test runs.
  const [{ month }] = sent('getPointList');
  expect(sent('getPointList')).toMatchObject([{ tag_key: 4, offset: 0, limit: 10 }]);
  expect(sent('listComplaintDetail')[0]).toMatchObject({ month, enum_key: '1', offset: 0, limit: 10 });
});

test('points of another category never stand under the chosen one', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewIntegralDetailed', { tag: '2' });
  await expect.element(phone.getByText('上月佣金折算').first()).toBeVisible();
  // This has to precede the click, since the delay is meant for the request that 过程管理 sends.
  gateway.next({ path: 'getPointList', delay: 1500 });
  await phone.getByRole('tab', { name: '过程管理' }).click();
  await phone.getByRole('tab', { name: '学习任务' }).click();
  await expect.element(phone.getByText('商品知识考试满分').first()).toBeVisible();
  // No figure of his points leads to this kind.
  await expect.element(phone.getByRole('tab', { name: '额外积分' })).toBeInTheDocument();
  // One request from opening and one from each of the two clicks: the category in between was
  // asked for too.
  expect(sent('getPointList')).toHaveLength(3);
  // The answer for the category in between comes last.
  await vi.waitUntil(() => !hostSimulator.state().loading);
  expect(phone.getByText('漏拜访').elements()).toHaveLength(0);
});

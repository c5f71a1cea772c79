/*
 * Runs the points pages in a simulated app, from the press on a figure to the request it causes,
 * and checks the page for an answer without a rank.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('the points lead to the rewards and penalties behind them, each with its own', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewScoreCenter');
  await phone.getByLabelText('惩罚积分明细').click();
  await expect.element(phone.getByText('上月惩罚积分').last()).toBeVisible();
  await expect.element(phone.getByText('商户投诉')).toBeVisible();

  await phone.getByRole('tab', { name: '奖励积分' }).click();
  // The penalty has to go, as both kinds share one list.
  await expect.element(phone.getByText('商户投诉')).not.toBeInTheDocument();
  await expect.element(phone.getByText('月度新开冠军')).toBeVisible();
  await phone.getByRole('tab', { name: '成长规则' }).click();
  await expect.element(phone.getByLabelText('成长规则')).toBeVisible();
  // Two requests for three tabs: the rules ask for nothing.
  expect(sent('getBdObtainScore')).toMatchObject([{ score_type: 2 }, { score_type: 1 }]);
});

test('without a rank there are no points to show', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Has points but no rank, to show that the rank decides.
  gateway.next({ path: 'getBdScoreV2', answer: { ret: 1, data: { last_month: { score_nums: 7 } } } });
  open('ViewScoreCenter');
  await expect.element(phone.getByText('没有更多数据啦~')).toBeVisible();
  await vi.waitFor(() => expect(phone.getByText('上月积分').query()).toBeNull());
});

import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('the user sees the best and himself, in the ranking and the period that he chooses', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewRankList', { rankingId: '3' });
  await expect.element(phone.getByText('拜访(次)', { exact: true })).toBeVisible();
  await phone.getByRole('tab', { name: '周榜' }).click();
  await phone.getByText('拜访', { exact: true }).click();
  await phone.getByText('新开商户', { exact: true }).click();
  await expect.element(phone.getByText('新开(家)', { exact: true })).toBeVisible();
  await expect.element(phone.getByText('月榜')).toBeVisible();
  expect(phone.getByText('周榜').elements()).toHaveLength(0);
  expect(sent('rankingList')).toMatchObject([
    { ranking_id: 3, time_dim: 1 },
    { ranking_id: 3, time_dim: 2 },
    { ranking_id: 2, time_dim: 3 },
  ]);
  expect(sent('getRankingListButton')).toHaveLength(1);
});

test.each([
  { prev_rank_diff: 3, shown: '3名' },
  { prev_rank_diff: '新上榜', shown: '新上榜' },
])(
  'a change of $prev_rank_diff reads $shown; fewer than three have no podium',
  async ({ prev_rank_diff, shown }) => {
    const { phone, gateway, open } = await salesPhone();
    const entry = { rank_no: 1, user_name: '周海燕', org_name: '望京组', prev_rank_diff };
    gateway.next({
      path: '/app/rankingList',
      answer: { ret: 1, data: { top_3_list: [entry], top_list: [entry] } },
    });
    open('ViewRankList');
    await expect.element(phone.getByText(shown, { exact: true })).toBeVisible();
    await expect.element(phone.getByText('以下榜单为你的前后五名')).toBeVisible();
    expect(phone.getByText('周海燕').elements()).toHaveLength(1);
  },
);

test('a ranking that opens again shows what it held last, and nobody waits for the new answer', async () => {
  const { phone, gateway, open } = await salesPhone();
  open('ViewRankList');
  await expect.element(phone.getByText('以下榜单为你的前后五名')).toBeVisible();
  await phone.getByRole('button', { name: '返回' }).click();
  gateway.next({ path: 'rankingList', delay: 60_000 });
  open('ViewRankList');
  await expect.element(phone.getByText('以下榜单为你的前后五名')).toBeVisible();
  // The loading indicator would have come by now.
  await new Promise(resolve => setTimeout(resolve, 500));
  expect(hostSimulator.state().loading).toBeNull();
});

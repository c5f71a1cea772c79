import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('from the Mine tab a salesperson reaches the ranking of a scene, and changes the scene', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  // An average of "10" is above a target of "9".
  const phases = [
    { phases_id: 1, phases_name: '第一赛段', status: 3, phases_active_nums_avg: '10', phases_target: '9' },
    { phases_id: 2, phases_name: '第二赛段', status: 2 },
    { phases_id: 3, phases_name: '第三赛段', status: 1 },
  ];
  gateway.next({ path: 'getPhasesList', answer: { ret: 1, data: { rank_info: phases } } });
  open('Mine');
  await phone.getByText('联赛—S5赛季').click();
  await expect.element(phone.getByText('日活目标已达成')).toBeVisible();
  await phone.getByText('第三赛段').click();
  await phone.getByText('第二赛段').click();
  await expect.element(phone.getByText(/^第\d名$/)).toBeVisible();
  await phone.getByRole('button', { name: '第二场' }).click();
  await phone.getByText('第三场').click();
  await expect.element(phone.getByText(/^第\d名$/)).toBeVisible();
  expect(sent('getSceneByPhasesId')).toMatchObject([{ phases_id: 2 }]);
  expect(sent('getRankInTeamBySceneId')).toMatchObject([{ scene_id: 22 }, { scene_id: 23 }]);
  await phone.getByLabelText('过程指标').click();
  await vi.waitFor(() => expect(sent('getProcessQuota')).toMatchObject([{ scene_id: 23 }]));
});

test('a manager sees the figures behind a scene, but none behind the whole season', async () => {
  const { phone, sent, open } = await salesPhone({ person: salespeople[1] });
  open('ViewTeamLeagueCoin');
  await phone.getByLabelText('展开').first().click();
  await expect.element(phone.getByText('有效拜访')).toBeVisible();
  await phone.getByRole('button', { name: '第二场' }).click();
  await phone.getByRole('button', { name: 'S5赛季' }).click();
  await vi.waitFor(() => expect(sent('getRankInSeasonForManagerByScene')).toHaveLength(2));
  await expect.element(phone.getByText('有效拜访')).not.toBeInTheDocument();
});

test('the BBA contest shows who leads by month and by medals, and how the own value comes about', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewBBALeague');
  await phone.getByLabelText('关闭').click();
  await phone.getByRole('tab', { name: '勋章榜' }).click();
  await expect.element(phone.getByText(/^\d+ CAR值$/).first()).toBeVisible();
  await phone.getByRole('tab', { name: '日活增长' }).click();
  await phone.getByRole('tab', { name: '月' }).first().click();
  await vi.waitFor(() => expect(sent('getBBAList').map(({ type }) => type)).toEqual([1, 2, 2]));

  await phone.getByRole('tab', { name: 'GMV增长' }).click();
  await phone.getByRole('button', { name: '赵敏' }).click();
  await phone.getByText('勋章门槛').click();
  await expect.element(phone.getByText('钻石')).toBeVisible();
  const [{ key }] = sent('getBBAList').slice(-1);
  expect(sent('getMedalSill')).toMatchObject([{ scene_id: key }]);
});

test('a contest without months still shows what medals take', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({ path: 'getBBASearchButton', answer: { ret: 1, data: '' } });
  open('ViewMyBBA', { scene_id: 1 });
  await phone.getByText('勋章门槛').click();
  await expect.element(phone.getByText('钻石')).toBeVisible();
});

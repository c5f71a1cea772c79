import { expect, test } from 'vitest';
import { getText } from '#/platform/storage';
import { salesPhone } from '#dev/salesApp';

const league = { event_name_en: 'spring_league' };

test('a salesperson is told once how his last contest ended, and looks at how the season went', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewMatchCenter');
  await phone.getByLabelText('四季联赛').click();
  await phone.getByText('查看我的战绩').click();
  await phone.getByText('查看队员战绩').click();
  await expect.element(phone.getByText('孙鹏').last()).toBeVisible();
  await expect.element(phone.getByText('中关村组')).toBeVisible();
  expect(sent('getRecordInfo')).toMatchObject([{ ...league, pk_scene_id: 803 }]);
  expect(await getText('PKALERT_SHOW')).toBe('803');

  open('ViewPKLeagueMsgDisplay', league);
  await phone.getByText('我的战绩').last().click();
  await expect.element(phone.getByText('场次结果调整：我方有两笔订单退货')).toBeVisible();
  expect(sent('getRecordListBySeasonId')).toMatchObject([{ ...league, season_id: '8' }]);
  await expect.element(phone.getByText('查看我的战绩')).not.toBeInTheDocument();

  // A link that names no league.
  open('ViewPKChoseScene');
  await expect.poll(() => sent('getPKSceneList')).toMatchObject([league]);
});

test('whoever looks for a team applies once, and sees it when he comes back', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewPKLeagueRoomLevel', league);
  await phone.getByText('钻石房间').click();
  const free = () => phone.getByText('组团', { exact: true });
  await expect.element(free().first()).toBeVisible();
  gateway.next({ path: 'addJoinTeamMsg', delay: 300 });
  await free().first().dblClick();
  await expect.element(phone.getByText('申请已发送')).toBeVisible();
  await expect.element(phone.getByText('已申请')).toBeVisible();
  expect(sent('addJoinTeamMsg')).toMatchObject([{ ...league, team_id: 2313 }]);
  await phone.getByLabelText('返回').last().click();
  await phone.getByText('钻石房间').click();
  await expect.poll(() => sent('getPKRoom')).toHaveLength(2);
  await expect.element(phone.getByText('已申请')).toBeVisible();
});

test('a captain lets a member in and completes his team', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewGroupDetail', league);
  await phone.getByText('接受', { exact: true }).first().click();
  await phone.getByText('再想想').click();
  expect(sent('setInvitedStatus')).toEqual([]);
  await phone.getByText('接受', { exact: true }).first().click();
  await phone.getByText('接受加入').click();
  await phone.getByText('立即成团', { exact: true }).click();
  await expect.element(phone.getByText('确定立即成团？')).toBeVisible();
  await phone.getByText('立即成团', { exact: true }).last().click();
  await expect.element(phone.getByText('成团成功')).toBeVisible();
  await expect.element(phone.getByText('邀请队员')).not.toBeInTheDocument();
  expect(sent('setInvitedStatus')).toMatchObject([{ ...league, invited_id: 21, type: 1 }]);
});

test('a league in which the salesperson has no part says why it stays closed', async () => {
  const { phone, open } = await salesPhone();
  open('ViewMatchCenter');
  await phone.getByLabelText('明星争霸赛').click();
  await expect.element(phone.getByText('您所在的团队未参加该赛事')).toBeVisible();
});

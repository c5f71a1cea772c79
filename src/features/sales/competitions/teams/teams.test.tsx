import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

const league = { event_name_en: 'spring_league' };

test('a captain creates a team once, invites somebody and changes its name, and comes back to the league', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewGroupEntry', league);
  await phone.getByText('我要当队长').click();
  await phone.getByPlaceholder('请输入不超过8字符').fill('朝阳先锋队永远第一');
  await phone.getByPlaceholder('请输入不超过15字符').fill('每天多跑一家店');
  await phone.getByText('立即创建').click();
  await expect.element(phone.getByText('确定作为队长加入团队？')).toBeVisible();
  gateway.next({ path: 'createTeam', delay: 300 });
  await phone.getByText('立即创建').last().dblClick();
  await phone.getByText('邀请队员').click();
  await phone.getByText('邀请', { exact: true }).first().click();
  await expect.element(phone.getByText('邀请已发送')).toBeVisible();
  expect(sent('createTeam')).toMatchObject([
    { ...league, team_name: '朝阳先锋队永远第', team_desc: '每天多跑一家店', team_key: 'captain-3' },
  ]);
  expect(sent('addInvitedMemberMsg')).toMatchObject([{ ...league, team_id: 5, object_id: 60105 }]);

  await pressBack();
  await phone.getByText('编辑').click();
  await phone.getByPlaceholder('请输入不超过8字符').fill('飞虎队');
  await phone.getByText('保存').click();
  await phone.getByText('确定修改', { exact: true }).click();
  await phone.getByText('编辑').click();
  await expect.element(phone.getByText('不可修改')).toBeVisible();
  await expect.element(phone.getByPlaceholder('请输入不超过8字符')).toHaveValue('飞虎队');
  await pressBack();
  await pressBack();
  await expect.element(phone.getByText('当前总积分值')).toBeVisible();
});

test('a salesperson refuses one team and joins another', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewAddGroup', league);
  await phone.getByText('拒绝', { exact: true }).first().click();
  await phone.getByText('拒绝邀请').click();
  await expect.element(phone.getByText('已拒绝').first()).toBeVisible();
  await phone.getByText('接受', { exact: true }).first().click();
  await phone.getByText('接受邀请').click();
  await expect.element(phone.getByText('快去通知队长')).toBeVisible();
  expect(sent('setInvitedStatus')).toMatchObject([
    { ...league, invited_id: 41, type: 2 },
    { ...league, invited_id: 42, type: 1 },
  ]);
});

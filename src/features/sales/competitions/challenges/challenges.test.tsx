import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { guardOpen } from '#dev/testing';

const league = { event_name_en: 'spring_league' };
const scene = { ...league, pk_scene_id: 805 };

test('a salesperson challenges two rivals of a scene, and no third', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewPKChoseScene', league);
  await phone.getByText('第四场').click();
  await expect.element(phone.getByText('该场次已开始，不能选择对手')).toBeVisible();
  // A link names the scene alone.
  open('ViewPKChoseOpponent', { pk_scene_id: scene.pk_scene_id });
  const challenge = () => phone.getByRole('button', { name: '发起挑战' });
  await challenge().click();
  for (const [rival, way] of [
    ['国贸组', '完成'],
    ['三里屯组', '返回主页'],
  ]) {
    await expect.element(phone.getByText(rival).last()).toBeVisible();
    await guardOpen();
    await challenge().first().click();
    gateway.next({ path: 'initiatePK', delay: 200 });
    await phone.getByText('确定', { exact: true }).dblClick();
    await expect.element(phone.getByText(`${rival}已收到挑战邀请，请耐心等待对方回应`)).toBeVisible();
    await guardOpen();
    await phone.getByText(way).click();
  }
  await expect.element(phone.getByText('选择PK对手')).toBeVisible();
  await guardOpen();
  await challenge().click();
  await expect.element(phone.getByText('中关村组')).toBeVisible();
  await challenge().first().click();
  await expect.element(phone.getByText('已达挑战邀请上限')).toBeVisible();
  expect(sent('initiatePK')).toMatchObject([
    { ...scene, rival_id: 312 },
    { ...scene, rival_id: 313 },
  ]);
});

test('whoever waits for a rival is told once whom he meets, wherever he is, and leaves the scene with it', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewPKChoseScene', league);
  await phone.getByText('第五场').click();
  await phone.getByText('查看全部').click();
  await phone.getByText('我发起的').last().click();
  await expect.element(phone.getByText('对方已拒绝').last()).toBeVisible();
  expect(sent('getSuccessPkGamesByOrgId')).toHaveLength(1);
  const list = [
    { self: 0, object_name: '国贸组' },
    { self: 1, object_name: '望京组' },
  ];
  gateway.next({ path: 'getSuccessPkGamesByOrgId', answer: { ret: 1, data: { list } } });
  vi.advanceTimersByTime(30_000);
  await expect.element(phone.getByText('对方', { exact: true })).toBeVisible();
  vi.advanceTimersByTime(60_000);
  await phone.getByLabelText('关闭').click();
  await expect.element(phone.getByText('第四场')).toBeVisible();
  expect(sent('getSuccessPkGamesByOrgId')).toHaveLength(2);
});

test('an accepted challenge settles whom both meet; a refused one only goes', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewPKChoseOpponent', scene);
  await phone.getByText('拒绝', { exact: true }).first().click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('国贸组')).not.toBeInTheDocument();
  await phone.getByText('查看全部').click();
  await expect.element(phone.getByText('已拒绝', { exact: true })).toBeVisible();
  await phone.getByText('接受', { exact: true }).last().click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByText('对手已确定，加油！')).toBeVisible();
  expect(sent('refusePK')).toMatchObject([{ ...scene, pk_games_id: 71 }]);
  expect(sent('receivePK')).toMatchObject([{ ...scene, pk_games_id: 72 }]);
});

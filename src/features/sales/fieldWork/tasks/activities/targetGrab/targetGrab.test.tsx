import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { remainingPart } from './targets';

test('a salesperson takes a target, receives its reward and keeps the poster', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewGrabTask');
  await phone.getByText('马上抢').first().click();
  await expect.element(phone.getByText('确定要抢该项任务吗？')).toBeVisible();
  await phone.getByText('马上抢').last().click();

  await expect.element(phone.getByText('恭喜您达成目标')).toBeVisible();
  await phone.getByText('领取奖励').last().click();
  await phone.getByText('保存到本地').click();
  await expect
    .poll(() => hostSimulator.calls('share.saveToAlbum').at(-1)?.args)
    .toEqual([expect.stringMatching(/^data:image\/jpeg;base64,.{1000}/)]);
  expect(sent('grabTake')).toMatchObject([{ target_ident: 'level_0' }]);
  expect(sent('grabReceive')).toMatchObject([{ target_id: 80 }]);
  expect(sent('grabShare')).toMatchObject([{ target_id: 80 }]);
});

test('a missed target is told of once a day', async () => {
  const { phone, gateway, open, answered } = await salesPhone();
  const current = [{ target_id: 1, status: 2, target_name: '铜牌目标' }];
  // The first page may load again when the second one opens.
  gateway.next({ path: 'grabTakeList', answer: { ret: 1, data: { page_status: 2, current } }, times: 9 });
  open('ViewGrabTask');
  const result = phone.getByText('很遗憾您未能达成目标');
  await phone.getByText('知道了').click();
  await expect.element(result).not.toBeInTheDocument();
  open('ViewGrabTask');
  await expect.element(phone.getByText('铜牌目标 GMV')).toBeVisible();
  await answered('grabTakeList');
  expect(result.query()).toBeNull();
});

test.each([
  [0, 100, 0],
  [1, 100, 0.16],
  [100, 100, 1],
  [2, 1, 0.16],
])('%i of %i places left fill %f of the bar', (remain, volume, part) => {
  expect(remainingPart(remain, volume)).toBe(part);
});

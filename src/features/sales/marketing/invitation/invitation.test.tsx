import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

const lastShare = () => hostSimulator.calls('share.shareWeChat').at(-1)?.args;
const cardPath = 'packageAccount/pages/entrance/authLogin/index?iv=K60101_xs_60101';
const picture = expect.stringMatching(/^data:image\/jpeg;base64,.{1000}/);

test('a salesperson sends a card and a poster that invite merchants', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewRegisterShare');
  await expect.element(phone.getByText('K60101')).toBeVisible();
  await phone.getByText('邀请微信好友').click();
  await expect.poll(lastShare).toMatchObject([{ shareType: 5, path: cardPath }, 0]);

  await phone.getByText('生成海报').click();
  await phone.getByText('朋友圈').click();
  await expect.poll(lastShare).toEqual([{ shareType: 2, image: picture }, 1]);
  await pressBack();
  await phone.getByText('面对面扫码邀请').click();
  await expect.element(phone.getByText('打开微信扫一扫')).toBeVisible();
  expect(sent('getweixinInviteQRCodeUrl')).toHaveLength(1);
});

test('a code that could not be loaded, or came empty, is asked for again before it is copied', async () => {
  const { phone, gateway, open, sent, answered } = await salesPhone();
  gateway.next({ path: 'getInviterCode', answer: { ret: 0, error: { code: 7, msg: '系统繁忙' } } });
  open('ViewRegisterShare');
  await phone.getByText('确定').click();
  gateway.next({ path: 'getInviterCode', answer: { ret: 1, data: {} } });
  await phone.getByText('复制我的邀请码').click();
  await expect.poll(() => sent('getInviterCode')).toHaveLength(2);
  await answered('getInviterCode');
  await phone.getByText('复制我的邀请码').click();
  await expect.element(phone.getByText('邀请码已复制')).toBeVisible();
  expect(phone.getByText('K60101').query()).not.toBeNull();
  expect(sent('getInviterCode')).toHaveLength(3);
});

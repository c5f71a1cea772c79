import { expect, onTestFinished, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressAgain } from '#dev/testing';
import { shareToWeChat, WXSceneSession } from './shareImg';

test('a share that WeChat refuses is reported as such', async () => {
  const { phone } = await salesPhone();
  hostSimulator.set('sharingFails', true);
  onTestFinished(() => hostSimulator.set('sharingFails', false));
  await shareToWeChat({ shareType: 2, image: 'data:image/jpeg;base64,' }, WXSceneSession);
  await expect.element(phone.getByText('分享失败')).toBeVisible();
});

test('an impatient press saves one picture, a later one another', async () => {
  const { phone, open } = await salesPhone();
  const saved = () => hostSimulator.calls('share.saveToAlbum').length;
  open('ViewCommonPosterPage', {});
  const save = phone.getByText('保存到本地');
  await pressAgain(save, { times: 4, every: 350 });
  await expect.element(phone.getByText('保存成功')).toBeVisible();
  expect(saved()).toBe(1);
  await save.click();
  await expect.poll(saved).toBe(2);
});

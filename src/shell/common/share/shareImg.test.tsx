import { expect, onTestFinished, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { shareToWeChat, WXSceneSession } from './shareImg';

test('a share that WeChat refuses is reported as such', async () => {
  const { phone } = await salesPhone();
  hostSimulator.set('sharingFails', true);
  onTestFinished(() => hostSimulator.set('sharingFails', false));
  await shareToWeChat({ shareType: 2, image: 'data:image/jpeg;base64,' }, WXSceneSession);
  await expect.element(phone.getByText('分享失败')).toBeVisible();
});

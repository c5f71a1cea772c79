import { createRef, useContext } from 'react';
import { Text, type View } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { AwaitedPictures } from '#/ui/common/primitives/FastImage';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressAgain, screen } from '#dev/testing';
import { Poster } from './Poster';
import { shareImg, shareToWeChat, WXSceneSession } from './shareImg';

let pictures: Set<string> | undefined;
function SlowPicture() {
  pictures = useContext(AwaitedPictures);
  return null;
}

test('a share that WeChat refuses is reported as such', async () => {
  const { phone } = await salesPhone();
  hostSimulator.set('sharingFails', true);
  onTestFinished(() => hostSimulator.set('sharingFails', false));
  await shareToWeChat({ shareType: 2, image: 'data:image/jpeg;base64,' }, WXSceneSession);
  await expect.element(phone.getByText('分享失败')).toBeVisible();
});

test('a poster is captured when its pictures have come', async () => {
  const poster = createRef<View>();
  const view = await screen(
    <Poster ref={poster}>
      <Text>战报</Text>
      <SlowPicture />
    </Poster>,
  );
  await expect.element(view.getByText('战报')).toBeVisible();
  const saved = () => hostSimulator.calls('share.saveToAlbum').length;
  const before = saved();
  pictures?.add('slow');
  const sharing = shareImg(poster);
  await vi.waitFor(() => expect(hostSimulator.state().loading).not.toBeNull());
  expect(saved()).toBe(before);
  pictures?.delete('slow');
  await sharing;
  expect(saved()).toBe(before + 1);
});

test('an impatient press saves one picture, a later one another', async () => {
  const { phone, open } = await salesPhone();
  const saved = () => hostSimulator.calls('share.saveToAlbum').length;
  open('ViewCommonPosterPage', {});
  const save = phone.getByText('保存到本地');
  await pressAgain(save, { times: 4, every: 350 });
  await expect.poll(saved).toBe(1);
  await save.click();
  await expect.poll(saved).toBe(2);
});

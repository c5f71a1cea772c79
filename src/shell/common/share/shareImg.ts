import type { RefObject } from 'react';
import type { View } from 'react-native';
import { host } from '#/platform/host';
import type { WeChatShare } from '#/platform/host/contract';
import { screenChanged } from '#/platform/presses';
import { type CaptureOptions, captureView } from '#/platform/ui/viewCapture';
import { showToast } from '../hostDialogs';
import { loading } from '../loading';

export type ViewRef = RefObject<View | null>;

/** Where WeChat shows what it gets. */
export const WXSceneSession = 0;
const WXSceneTimeline = 1;

/** Saves a picture to the photo album and says how it went. */
export async function DownloadLocalImage(uri: string) {
  if (!uri) return undefined;
  try {
    await host.share.saveToAlbum(uri);
  } catch (failure) {
    console.log(failure);
    showToast('保存失败');
    return undefined;
  }
  showToast('保存成功');
  return { statusCode: 200 };
}

/** Says when the phone couldn't hand it over, as without WeChat. */
const sent = (sharing: Promise<unknown>) =>
  sharing.catch(failure => {
    console.log(failure);
    showToast('分享失败');
  });

export const shareToWeChat = (content: WeChatShare, scene: number) =>
  sent(host.share.shareWeChat(content, scene));

const channels: Record<string, (image: string, options: Partial<WeChatShare>) => unknown> = {
  local: DownloadLocalImage,
  // Who stays in the other app may never come back with its answer.
  'wechat-friend': (image, options) =>
    void shareToWeChat({ image, shareType: 2, ...options }, WXSceneSession),
  'wechat-moments': (image, options) =>
    void shareToWeChat({ image, shareType: 2, ...options }, WXSceneTimeline),
  'dingding-friend': image => void sent(host.share.shareDingTalk({ image })),
};

/** The pictures in posters that haven't come yet. */
export const awaited = new WeakMap<ViewRef, ReadonlySet<string>>();

const PATIENCE_MS = 10_000;
/** Android lets a picture that has come shine through at first. */
const FADING_MS = 300;

const pause = (milliseconds: number) => new Promise<void>(resolve => setTimeout(resolve, milliseconds));

async function picturesComing(pictures: ReadonlySet<string>) {
  const end = Date.now() + PATIENCE_MS;
  while (pictures.size > 0 && Date.now() < end) await pause(100);
  await pause(FADING_MS);
}

/** Where a picture is on its way to. */
const underWay = new Set<string>();

/** Captures a `Poster` and hands the picture to a channel, once however often that is pressed meanwhile. */
export async function shareImg(
  viewRef: ViewRef,
  key = 'local',
  shareOptions: Partial<WeChatShare> = {},
  captureOptions: Partial<CaptureOptions> = {},
) {
  const channel = String(key).toLowerCase();
  const share = channels[channel];
  if (!share || underWay.has(channel)) return;
  underWay.add(channel);
  try {
    const pictures = awaited.get(viewRef);
    if (pictures?.size) await loading.during(picturesComing(pictures));
    const image = await captureView(viewRef, { format: 'jpg', quality: 0.8, ...captureOptions }).catch(
      cause => {
        throw new Error('截图失败', { cause });
      },
    );
    await share(image, shareOptions);
  } finally {
    underWay.delete(channel);
    screenChanged();
  }
}

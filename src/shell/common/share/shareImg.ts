import type { RefObject } from 'react';
import type { View } from 'react-native';
import { host } from '#/platform/host';
import type { WeChatShare } from '#/platform/host/contract';
import { type CaptureOptions, captureView } from '#/platform/ui/viewCapture';
import { showToast } from '../hostDialogs';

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
  local: image => {
    DownloadLocalImage(image);
  },
  'wechat-friend': (image, options) => shareToWeChat({ image, shareType: 2, ...options }, WXSceneSession),
  'wechat-moments': (image, options) => shareToWeChat({ image, shareType: 2, ...options }, WXSceneTimeline),
  'dingding-friend': image => sent(host.share.shareDingTalk({ image })),
};

/** Captures a view and hands the picture to a channel. On Android the view needs `collapsable={false}`. */
export async function shareImg(
  viewRef: ViewRef,
  key = 'local',
  shareOptions: Partial<WeChatShare> = {},
  captureOptions: Partial<CaptureOptions> = {},
) {
  const share = channels[String(key).toLowerCase()];
  if (!share) return undefined;
  const image = await captureView(viewRef, { format: 'jpg', quality: 0.8, ...captureOptions }).catch(
    cause => {
      throw new Error('截图失败', { cause });
    },
  );
  return share(image, shareOptions);
}

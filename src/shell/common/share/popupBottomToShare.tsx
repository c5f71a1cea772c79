import { KZModal } from '#/ui/common/KZModal';
import { View } from '#/ui/common/primitives';
import { reportFault } from '../reportFault';
import { BottomShareWay, type ShareItem } from './BottomShareWay';
import { shareImg, type ViewRef } from './shareImg';

type SharePress = (viewRef: ViewRef, item: ShareItem, index: number) => void;

export const items: readonly ShareItem[] = [
  { name: '保存到本地', img: 'icon/icon_down_load2', key: 'local' },
  { name: '微信好友', img: 'icon/icon_weixin_friend2', key: 'wechat-friend' },
  { name: '朋友圈', img: 'icon/icon_weixin_pyq2', key: 'wechat-moments' },
];

export const onPress = (viewRef: ViewRef, { key }: ShareItem) => {
  shareImg(viewRef, key).catch(reportFault);
};

/** Opens a sheet that shares a picture of the view. It stays open, so that one picture can go to several places. */
export function popupBottomToShare(
  viewRef: ViewRef,
  title = '分享到',
  targets = items,
  share: SharePress = onPress,
) {
  const content = (
    <BottomShareWay title={title} items={targets} onPress={(item, index) => share(viewRef, item, index)} />
  );
  KZModal.popup({ header: <View />, content });
}

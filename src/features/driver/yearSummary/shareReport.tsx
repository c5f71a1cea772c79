/*
 * Opens a dialog with the ways to share and sends the poster the way that is picked.
 */
import { throttle } from '#/platform/functions';
import { reportFault } from '#/shell/common/reportFault';
import { BottomShareWay } from '#/shell/common/share/BottomShareWay';
import { shareImg, type ViewRef } from '#/shell/common/share/shareImg';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { KZModal } from '#/ui/common/KZModal';

/**
 * The `key` is what `shareImg` gets to tell the ways apart.
 */
const items = [
  { name: '保存到本地', img: 'share/down_load', key: 'local' },
  { name: '微信好友', img: 'share/weixin_friend', key: 'wechat-friend' },
  { name: '朋友圈', img: 'share/weixin_pyq', key: 'wechat-moments' },
];

/** Asks where the poster shall go. */
export function shareReport(poster: ViewRef) {
  // Quick presses count once per dialog. A failure is reported here, as nobody awaits the result.
  const share = throttle((key: string) => shareImg(poster, key).catch(reportFault), 1000);
  KZModal.popup({
    title: '分享到',
    right: <CommonIcon name="ic_close" size={16} color="$text_color_sub" />,
    content: <BottomShareWay items={items} onPress={({ key }) => share(key)} />,
  });
}

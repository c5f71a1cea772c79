export {
  BottomShareWay,
  type BottomShareWayProps,
  Item,
  type ItemProps,
  type ShareItem,
} from './BottomShareWay';
export { items, onPress, popupBottomToShare } from './popupBottomToShare';
export { DownloadLocalImage, shareImg, type ViewRef, WXSceneSession } from './shareImg';

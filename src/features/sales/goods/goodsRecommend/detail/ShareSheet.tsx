import { sendShopCard } from '#/features/sales/blocks/poster/sendShopCard';
import { imageURL } from '#/platform/images';
import { ShareModal } from '#/shell/common/share/ShareModal';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import type { DetailUnit, GoodsDetail } from '../records';

const { shareApplet, sharePosterPage } = salesClickIds.ViewGoodDetail;

const ways = [
  {
    name: '微信好友',
    img: 'icon/icon_weixin_friend',
    key: 'card',
    offered: 'share_card_switch',
    click: shareApplet,
  },
  {
    name: '生成海报',
    img: 'icon/icon_poster',
    key: 'poster',
    offered: 'share_poster_switch',
    click: sharePosterPage,
  },
] as const;

/** How these goods can be shared. */
export const shareWays = (goods: GoodsDetail) => ways.filter(({ offered }) => Number(goods[offered]) === 1);

interface Props {
  goods: GoodsDetail;
  /** The chosen one. */
  unit?: DetailUnit;
  isOpen: boolean;
  onClose: () => void;
  report: (click: number) => void;
}

/** Sends goods to a merchant, as a card of the shop or as a poster. */
export function ShareSheet({ goods, unit, isOpen, onClose, report }: Props) {
  const { goPage } = usePageMoves();
  const { sku_name: title = '', sku_img = '' } = goods;
  const ssuId = unit?.ssu_id ?? '';

  const share = ({ key, click }: (typeof ways)[number]) => {
    onClose();
    report(click);
    // The shop knows its goods by their sale units.
    const path = `pages/goods/detail/index?id=${ssuId}&ssu_id=${ssuId}`;
    if (key === 'card') sendShopCard({ title, image: imageURL(sku_img), path });
    else goPage('ViewGoodPosterPage', { ssuId, goods });
  };

  return <ShareModal visible={isOpen} items={shareWays(goods)} onPress={share} onClose={onClose} />;
}

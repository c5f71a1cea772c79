import type { OfferedGoods } from '#/features/sales/blocks/goods/records';
import { PosterPage } from '#/features/sales/blocks/poster/PosterPage';
import { ShareablePoster } from '#/features/sales/blocks/poster/ShareablePoster';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import { shareImg, type ViewRef } from '#/shell/common/share/shareImg';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { CopyBox } from './CopyBox';
import { GoodsPoster } from './GoodsPoster';
import { goodsPosterOperations } from './operations';

const { getGoodsShare } = callsOf(goodsPosterOperations);

const { saveLocal, shareHY, sharePYQ } = salesClickIds.ViewGoodPosterPage;
const ways = [
  { name: '保存本地', img: 'icon/icon_down_load', key: 'local', click: saveLocal },
  { name: '微信好友', img: 'icon/icon_weixin_friend', key: 'wechat-friend', click: shareHY },
  { name: '微信朋友圈', img: 'icon/icon_weixin_pyq', key: 'wechat-moments', click: sharePYQ },
];

interface Params {
  ssuId?: Id;
  goods?: OfferedGoods;
}

/** A poster of the goods that the page before hands over, in the sale unit chosen there. */
export default class GoodsPosterPage extends PageBase<Params> {
  private readonly ssuId = this.getParam('ssuId');

  override componentDidMount() {
    addPageTracer(this, { ssu_id: this.ssuId });
  }

  private readonly load = () => getGoodsShare({ ssu_id: this.ssuId });

  private readonly share = (poster: ViewRef, { key, click }: (typeof ways)[number]) => {
    const { position_id, sales_id } = sessionInfo.app;
    this.clickTrace(click, { position_id, sale_id: sales_id });
    shareImg(poster, key, {}, { quality: 0.9 }).catch(reportFault);
  };

  override render() {
    const goods: OfferedGoods = this.getParam('goods') || {};
    const unit = goods.ssu_list?.find(({ ssu_id }) => String(ssu_id) === String(this.ssuId));
    return (
      <PosterPage title="生成海报" color={colors.black} onClose={this.goBack}>
        <AnswerView isLasting load={this.load}>
          {share => (
            <ShareablePoster
              ways={ways}
              share={this.share}
              heading={<CopyBox texts={share.poster_share_copywriting_templates} />}
            >
              <GoodsPoster goods={goods} unit={unit} share={share} />
            </ShareablePoster>
          )}
        </AnswerView>
      </PosterPage>
    );
  }
}

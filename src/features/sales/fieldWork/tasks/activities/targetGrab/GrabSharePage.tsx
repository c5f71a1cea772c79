import { PosterPage } from '#/features/sales/blocks/poster/PosterPage';
import { ShareablePoster } from '#/features/sales/blocks/poster/ShareablePoster';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import { shareImg, type ViewRef } from '#/shell/common/share/shareImg';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { activityOperations } from '../operations';
import { Poster } from './Poster';
import { grabColors } from './targets';

const { grabShare } = callsOf(activityOperations);

const ways = [
  { name: '保存到本地', img: 'icon/icon_down_load2', key: 'local', share_type: 1 },
  { name: '微信好友', img: 'icon/icon_weixin_friend2', key: 'wechat-friend', share_type: 2 },
  { name: '朋友圈', img: 'icon/icon_weixin_pyq2', key: 'wechat-moments', share_type: 3 },
  { name: '钉钉同事', img: 'icon/ding_icon', key: 'dingding-friend', share_type: 4 },
];

interface Params {
  target_id?: Id;
}

/** The poster of a reached target. */
export default class GrabSharePage extends PageBase<Params> {
  private readonly share = (poster: ViewRef, { key, share_type }: (typeof ways)[number]) => {
    this.clickTrace(salesClickIds.ViewGrabTaskShare.shareButton, { share_type });
    shareImg(poster, key).catch(reportFault);
  };

  override render() {
    return (
      <PosterPage title="分享战绩" color={grabColors.poster} onClose={this.goBack}>
        <AnswerView load={() => grabShare({ target_id: this.getParam('target_id') })}>
          {result =>
            Boolean(result.start_at) && (
              <ShareablePoster ways={ways} share={this.share}>
                <Poster result={result} />
              </ShareablePoster>
            )
          }
        </AnswerView>
      </PosterPage>
    );
  }
}

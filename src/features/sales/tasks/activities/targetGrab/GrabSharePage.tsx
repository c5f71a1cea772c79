/*
 * Shows the poster of one target and, below it, a bar of ways to share it. The list on this page
 * is a means to load and draw a single answer: it yields one row or none, and the same test sets
 * `hasPoster`, so bar and poster go together. A press on the bar hands the ref of the drawn poster
 * to `shareImg`.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceWidth } from '#/common-components/sales/palette';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { NavigationBar } from '#/common-components/sales/titleBars';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { BottomShareWay, shareImg } from '#/shell/common/share';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { activityOperations } from '../operations';
import type { GrabShare } from '../records';
import { Poster } from './Poster';
import { colors, listStyles } from './targets';

const { grabShare } = callsOf(activityOperations);

/**
 * `key` tells `shareImg` which way to take, while `share_type` only goes into the click trace. The
 * bar gives each entry a quarter of the device width, so a fifth entry needs another width there.
 */
const ways = [
  { name: '保存到本地', img: 'icon/icon_down_load2', key: 'local', share_type: 1 },
  { name: '微信好友', img: 'icon/icon_weixin_friend2', key: 'wechat-friend', share_type: 2 },
  { name: '朋友圈', img: 'icon/icon_weixin_pyq2', key: 'wechat-moments', share_type: 3 },
  { name: '钉钉同事', img: 'icon/ding_icon', key: 'dingding-friend', share_type: 4 },
];

interface State {
  hasPoster: boolean;
}

/** The poster of a reached target, to keep or to send. */
export default class GrabSharePage extends PageBase<object, State> {
  override state: State = { hasPoster: false };

  /**
   * Filled by `renderItem` once the poster is drawn. One ref is enough because the list never has
   * more than one row.
   */
  private readonly poster = createRef<View>();
  private readonly list = new PagedList<GrabShare>({
    end: 'first answer',
    load: async () => {
      const result = await grabShare({ target_id: this.getParam('target_id') });
      // An answer without `start_at` counts as no poster: the list stays empty and the bar is not
      // drawn.
      const hasPoster = Boolean(result.start_at);
      return { rows: hasPoster ? [result] : [], apply: () => this.setState({ hasPoster }) };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly share = ({ key, share_type }: (typeof ways)[number]) => {
    this.clickTrace(salesClickIds.ViewGrabTaskShare.shareButton, { share_type });
    shareImg(this.poster, key).catch(reportFault);
  };

  override render() {
    return (
      <View style={styles.page}>
        <NavigationBar
          title="分享战绩"
          goBack={() => this.goBack()}
          LeftComponent={() => <StaticIcon icon="icon/new/icon_white_close" size={14} />}
        />
        <SalesList
          list={this.list}
          loadAllText=""
          styles={listStyles}
          renderItem={({ item }) => <Poster ref={this.poster} result={item} />}
        />
        {this.state.hasPoster && (
          <BottomShareWay
            title="分享到"
            items={ways}
            styles={{ itemWrapper: { width: deviceWidth / 4 } }}
            onPress={this.share}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.poster } });

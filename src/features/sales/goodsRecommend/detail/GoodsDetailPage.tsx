import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { Modal } from '#/common-components/popups';
import { IconButton } from '#/common-components/sales/IconButton';
import { Navigator } from '#/common-components/sales/Navigator';
import { bottomHeight, deviceWidth, topHeight } from '#/common-components/sales/palette';
import { AnswerView } from '#/features/sales/blocks/AnswerView';
import { sendShopCard } from '#/features/sales/blocks/poster/sendShopCard';
import { imageURL } from '#/platform/images';
import { BottomShareWay } from '#/shell/common/share';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { favouritesOf } from '../Favourites';
import { goodsRecommendOperations } from '../operations';
import type { GoodsDetail } from '../records';
import { BottomBar } from './BottomBar';
import { GoodsFacts } from './GoodsFacts';
import { GoodsOffer } from './GoodsOffer';
import { PurchaseTrend } from './PurchaseTrend';

const { getSkuDetail, getSkuStat } = callsOf(goodsRecommendOperations);
const clicks = salesClickIds.ViewGoodDetail;

/** How high the bar with the tabs is. */
const BAR = topHeight + 44;

const shareWays = [
  {
    name: '微信好友',
    img: 'icon/icon_weixin_friend',
    key: 'card',
    offered: 'share_card_switch',
    click: clicks.shareApplet,
  },
  {
    name: '生成海报',
    img: 'icon/icon_poster',
    key: 'poster',
    offered: 'share_poster_switch',
    click: clicks.sharePosterPage,
  },
] as const;

interface State {
  /** The place of the chosen sale unit. */
  unit: number;
  isSharing: boolean;
  /** The bar with the tabs shows in full, with the same buttons as float over the picture. */
  hasBar: boolean;
}

/** Goods as a merchant would buy them. */
export default class GoodsDetailPage extends PageBase<object, State> {
  override state: State = { unit: 0, isSharing: false, hasBar: false };

  private readonly companyId = this.getParam('companyId');
  private readonly skuId = this.getParam('skuId');
  private readonly ids = { company_id: this.companyId, sku_id: this.skuId };
  private readonly favourites = favouritesOf(this, this.companyId);
  /** The buttons over the picture go while the bar with the tabs comes. */
  private readonly scrolled = new Animated.Value(0);
  private readonly opacity = this.scrolled.interpolate({
    inputRange: [0, BAR],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  override componentDidMount() {
    addPageTracer(this, { comp_id: this.companyId, sku_id: this.skuId });
  }

  private readonly report = (click: number, params?: object) => {
    const { sales_id: sale_id, position_id } = sessionInfo.app;
    this.clickTrace(click, { comp_id: this.companyId, sku_id: this.skuId, sale_id, position_id, ...params });
  };

  private readonly follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    this.scrolled.setValue(y);
    if (y >= BAR !== this.state.hasBar) this.setState({ hasBar: y >= BAR });
  };

  private readonly close = () => this.goBack();
  private readonly share = () => {
    this.report(clicks.goodShareClick);
    this.setState({ isSharing: true });
  };
  private readonly stopSharing = () => this.setState({ isSharing: false });

  private shareBy({ key, click }: (typeof shareWays)[number], goods: GoodsDetail) {
    const { sku_name = '', sku_img = '', ssu_list = [] } = goods;
    const ssuId = ssu_list[this.state.unit]?.ssu_id ?? '';
    this.stopSharing();
    this.report(click);
    if (key === 'poster') this.goPage('ViewGoodPosterPage', { ssuId, skuId: this.skuId, goods });
    else
      sendShopCard({
        title: sku_name,
        image: imageURL(sku_img),
        // The shop knows its goods by their sale units.
        path: `pages/goods/detail/index?id=${ssuId}&ssu_id=${ssuId}`,
      });
  }

  private renderGoods(goods: GoodsDetail) {
    const { companyId, report } = this;
    const ways = shareWays.filter(({ offered }) => Number(goods[offered]) === 1);
    const tabLook = {
      left: <IconButton label="返回" icon="icon/new/icon_black_arrow_left" size={22} onPress={this.close} />,
      right: ways.length > 0 && (
        <IconButton label="分享" icon="icon/share_black" size={18} onPress={this.share} />
      ),
    };
    return (
      <>
        <Navigator
          animationType="opacity"
          tabProps={tabLook}
          tabsWrap={styles.bar}
          style={styles.goods}
          onScroll={this.follow}
        >
          <Navigator.Item label="商品">
            <GoodsOffer
              goods={goods}
              place={this.state.unit}
              choose={unit => this.setState({ unit })}
              report={report}
            />
          </Navigator.Item>
          <Navigator.Item label="详情" style={styles.section}>
            <GoodsFacts goods={goods} report={report} />
          </Navigator.Item>
          <Navigator.Item label="购买趋势" style={styles.section}>
            <AnswerView height={400} load={() => getSkuStat(this.ids)}>
              {points => <PurchaseTrend points={points} report={report} />}
            </AnswerView>
          </Navigator.Item>
        </Navigator>
        <BottomBar goods={goods} companyId={companyId} favourites={this.favourites} report={report} />
        {!this.state.hasBar && ways.length > 0 && (
          <Animated.View style={[styles.float, styles.right, { opacity: this.opacity }]}>
            <IconButton label="分享" icon="icon/share_white" size={18} onPress={this.share} />
          </Animated.View>
        )}
        <Modal popup visible={this.state.isSharing} maskClosable onClose={this.stopSharing}>
          <BottomShareWay title="分享到" items={ways} onPress={way => this.shareBy(way, goods)} />
          <Text accessibilityRole="button" style={styles.cancel} onPress={this.stopSharing}>
            取消
          </Text>
        </Modal>
      </>
    );
  }

  override render() {
    return (
      <View style={styles.page}>
        <AnswerView height={deviceWidth} load={() => getSkuDetail(this.ids)}>
          {goods => this.renderGoods(goods)}
        </AnswerView>
        {!this.state.hasBar && (
          <Animated.View style={[styles.float, styles.left, { opacity: this.opacity }]}>
            <IconButton label="返回" icon="icon/back_white" size={22} onPress={this.close} />
          </Animated.View>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  goods: { flex: 1, backgroundColor: '#F5F5F5' },
  bar: { paddingTop: topHeight, paddingHorizontal: 12, backgroundColor: '#FFFFFF' },
  section: { marginTop: 12 },
  float: {
    position: 'absolute',
    top: topHeight + 7,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  cancel: {
    paddingBottom: bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#DDDDDD',
    fontSize: 16,
    lineHeight: 48,
    textAlign: 'center',
    color: '#333333',
  },
  left: { left: 7 },
  right: { right: 7 },
});

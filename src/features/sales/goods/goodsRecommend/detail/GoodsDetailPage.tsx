import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Navigator } from '#/ui/common/tabs/Navigator';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth, topHeight } from '#/ui/common/theme/palette';
import { IconButton } from '#/ui/sales/IconButton';
import { favouritesOf } from '../Favourites';
import { goodsRecommendOperations } from '../operations';
import type { GoodsDetail } from '../records';
import { BottomBar } from './BottomBar';
import { GoodsFacts } from './GoodsFacts';
import { GoodsOffer } from './GoodsOffer';
import { PurchaseTrend } from './PurchaseTrend';
import { ShareSheet, shareWays } from './ShareSheet';

const { getSkuDetail, getSkuStat } = callsOf(goodsRecommendOperations);
const clicks = salesClickIds.ViewGoodDetail;

/** How high the bar with the tabs is. */
const BAR = topHeight + 44;

interface Params {
  /** Without a merchant the goods are only shown. */
  companyId?: Id;
  skuId?: Id;
}

interface State {
  /** The place of the chosen sale unit. */
  unit: number;
  isSharing: boolean;
  /** The bar with the tabs shows in full, with the same buttons as float over the picture. */
  hasBar: boolean;
}

/** Goods as a merchant would buy them. */
export default class GoodsDetailPage extends PageBase<Params, State> {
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

  private renderGoods(goods: GoodsDetail) {
    const { companyId, report } = this;
    const { unit } = this.state;
    const canShare = shareWays(goods).length > 0;
    const tabLook = {
      autoWidth: true,
      styles: tabStyles,
      left: <IconButton label="返回" icon="icon/new/icon_black_arrow_left" size={22} onPress={this.close} />,
      right: canShare ? (
        <IconButton label="分享" icon="icon/share_black" size={18} onPress={this.share} />
      ) : (
        <View />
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
              place={unit}
              choose={place => this.setState({ unit: place })}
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
        {!isEmpty(companyId) && (
          <BottomBar goods={goods} companyId={companyId} favourites={this.favourites} report={report} />
        )}
        {!this.state.hasBar && canShare && (
          <Animated.View style={[styles.float, styles.right, { opacity: this.opacity }]}>
            <IconButton label="分享" icon="icon/share_white" size={18} onPress={this.share} />
          </Animated.View>
        )}
        <ShareSheet
          goods={goods}
          unit={goods.ssu_list?.[unit]}
          isOpen={this.state.isSharing}
          onClose={() => this.setState({ isSharing: false })}
          report={report}
        />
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

/** The tabs stand together, midway between the buttons. */
const tabStyles = {
  container: { justifyContent: 'space-between' },
  tabs: { flex: undefined },
} as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  goods: { flex: 1, backgroundColor: colors.ground },
  bar: { paddingTop: topHeight, paddingHorizontal: 12, backgroundColor: colors.white },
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
  left: { left: 7 },
  right: { right: 7 },
});

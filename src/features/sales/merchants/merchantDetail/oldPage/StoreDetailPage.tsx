import { Animated, StyleSheet, View } from 'react-native';
import { merchantTasks } from '#/features/sales/fieldWork/tasks/shared/MerchantTasks';
import { isSkuGroup } from '#/features/sales/fieldWork/tasks/shared/taskTypes';
import { TaskChoiceMask } from '#/features/sales/fieldWork/visits/shared/tasks/TaskChoiceMask';
import { merchantVisits } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { on } from '#/platform/events';
import type { ImRooms } from '#/platform/host/contract';
import type { Id, PageParams } from '#/platform/navigation';
import { storage } from '#/platform/storage';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { DETAIL_ROUTE_KEY, goPage } from '#/shell/sales/openPage';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import type { RouteName } from '#/shell/sales/routeNames';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { GuideMask } from '#/ui/common/guide/GuideMask';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { Alert } from '#/ui/sales/Alert';
import { commonStyles } from '#/ui/sales/commonStyles';
import { AnalysisEntryCard } from '../cards/AnalysisEntryCard';
import { ServiceEvaluationCard } from '../cards/ServiceEvaluationCard';
import { StoreDynamicsCard } from '../cards/StoreDynamicsCard';
import { type DetailPage, DetailPageContext } from '../detailPage';
import { readRooms, unreadIn } from '../pageActions/chatRoom';
import type { MerchantPage } from '../pageActions/MerchantPage';
import { leaveMerchant, openVisitForm } from '../pageActions/visits';
import { followLoads } from '../shared/followLoads';
import { MerchantContext, merchantOf } from '../shared/merchants';
import { StoreDetailScaffold } from '../shared/StoreDetailScaffold';
import { mayVisit } from '../shared/visitGate';
import { ContactArea } from './ContactArea';
import { guideScreens } from './guide';
import { KeyPointRecommend } from './KeyPointRecommend';
import { StoreDetailActivityCard } from './StoreDetailActivityCard';
import { StoreDetailHeader } from './StoreDetailHeader';
import { StoreDetailOrderCard } from './StoreDetailOrderCard';
import { StoreDetailRecommendCard } from './StoreDetailRecommendCard';
import { StoreInfo } from './StoreInfo';
import { SwitchFloat } from './SwitchFloat';
import { merchantTools } from './tools';

const clicks = salesClickIds.StoreDetail;
const tabClicks = [
  clicks.navigationBasic,
  clicks.navigationRecommend,
  clicks.navigationSku,
  clicks.navigationDiscount,
  clicks.navigationOrder,
];

interface Params {
  companyId: Id;
  saleId?: Id;
  positionId?: Id;
}

interface State {
  isChoosingTasks: boolean;
  /** Messages in the merchant's chat. */
  unreadCount: number;
}

/** A merchant, as salespeople know him from before the new page. */
export default class StoreDetailPage extends PageBase<Params, State> implements DetailPage, MerchantPage {
  override state: State = { isChoosingTasks: false, unreadCount: 0 };

  readonly merchant = merchantOf(this, this.getParam('companyId'));
  private readonly visit = merchantVisits.of(this, this.merchant.companyId);
  private readonly tasks = merchantTasks.of(this, this.merchant.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      const { saleId, positionId } = this.params ?? {};
      if (saleId !== undefined) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
      storage.save({ key: DETAIL_ROUTE_KEY, data: 'StoreDetail' });
      this.keepFresh(...this.tasks.answers);
      this.whenBackPressed(this.leave);
      this.whenShown(() => readRooms(this.countUnread));
      this.untilUnmount(on('IM_NEW_MESSAGE', this.countUnread));
      this.load();
    });
  }

  readonly load = () => {
    this.merchant.quota.refresh();
    this.merchant.orderList.refresh();
    return this.reload();
  };

  /** Loads the merchant's record and his tasks anew. */
  readonly reload = async () => {
    const { merchant, tasks } = this;
    const loaded = Promise.all([merchant.fetchInfo(merchant.detail), tasks.reGetTask()]);
    this.recordAsked();
    this.tasksAsked();
    await loaded;
  };

  private readonly recordAsked = followLoads(this, [this.merchant.detail], () => readRooms(this.countUnread));
  private readonly tasksAsked = followLoads(this, [this.merchant.detail, this.tasks.tasks], () => {
    if (this.props.navigation.isFocused()) this.warnOfReview();
  });

  private readonly countUnread = (rooms: ImRooms) => {
    const unreadCount = unreadIn(this.merchant.groupId, rooms);
    if (unreadCount !== undefined) this.setState({ unreadCount });
  };

  readonly clickCommon: DetailPage['clickCommon'] = (id, params) =>
    this.clickTrace(id, { comp_id: this.merchant.companyId, ...params });

  readonly open = (name: RouteName, params?: PageParams) => {
    const { companyId, name: companyName, info } = this.merchant;
    goPage(this.props.navigation, name, { companyId, companyName, comp_type: info.comp_type, ...params });
  };
  readonly onPressActions: DetailPage['onPressActions'] = (name, params) =>
    this.open(name as RouteName, params);
  readonly onMenuSelect = this.jumpTo;

  /** Tells which reviews must be done before a visit; says whether there are any. */
  private readonly warnOfReview = () => {
    const { reviewWarning } = this.tasks;
    if (!reviewWarning || sessionInfo.app.isManager) return false;
    nativeBridge.alert({ title: '任务未完成', msg: reviewWarning });
    return true;
  };

  private readonly visitMerchant = submitOnce(async () => {
    const { isPrivate } = this.merchant;
    if (isPrivate) this.clickCommon(clicks.visit);
    if (isPrivate && this.warnOfReview()) return;
    if (!(await mayVisit())) return;
    const openTasks = isPrivate ? this.tasks.tasksToDo : [];
    if (openTasks.some(isSkuGroup)) this.askForSkuTasks();
    else if (openTasks.length > 0) this.setState({ isChoosingTasks: true });
    else openVisitForm(this);
  });

  private async askForSkuTasks() {
    if (await confirm('您还有未完成的SKU任务', { title: '', yes: '去完成' })) this.open('ViewTaskToday');
  }

  private readonly closeTasks = () => this.setState({ isChoosingTasks: false });
  private readonly visitWithTasks = () => {
    this.closeTasks();
    this.open('ViewVisitHome');
  };

  private readonly leave = () =>
    leaveMerchant(this.merchant, this.visit, { leave: () => this.goBack(), goOn: this.visitMerchant });

  private readonly switchPage = () => {
    const { saleId, positionId } = this.params ?? {};
    const { companyId } = this.merchant;
    this.props.navigation.replace('ViewNewStoreDetail', { companyId, saleId, positionId });
  };

  /** While the page moves, the invitation to the new page keeps out of the way. */
  private readonly aside = new Animated.Value(0);
  private moveAside(toValue: number) {
    Animated.timing(this.aside, { toValue, duration: 250, useNativeDriver: true }).start();
  }

  private renderSections() {
    const { Item } = StoreDetailScaffold;
    return (
      <StoreDetailScaffold
        header={<StoreDetailHeader tools={merchantTools(this)} onClose={this.leave} />}
        onRefresh={this.load}
        onTab={index => this.clickCommon(tabClicks[index])}
        onScrollBeginDrag={() => this.moveAside(148)}
        onRest={() => this.moveAside(0)}
      >
        <Item label="基本" style={styles.section}>
          <StoreInfo />
          <StoreDynamicsCard tasks={this.tasks} />
          <KeyPointRecommend
            content="重点商品推荐"
            onPress={() => this.goPage('ViewShoppingCartList', { company_id: this.merchant.companyId })}
          />
        </Item>
        <Item label="商品推荐" style={styles.section}>
          <StoreDetailRecommendCard />
        </Item>
        <Item label="购买SKU" style={styles.section}>
          <AnalysisEntryCard />
        </Item>
        <Item label="优惠活动" style={styles.section}>
          <StoreDetailActivityCard />
        </Item>
        <Item label="订单记录" style={styles.section}>
          <StoreDetailOrderCard />
        </Item>
        <ServiceEvaluationCard />
        <View style={styles.end} />
      </StoreDetailScaffold>
    );
  }

  override render() {
    const { merchant, visit, tasks } = this;
    const { will_drop_date, new_page_use_percent } = merchant.info;
    return (
      <MerchantContext value={merchant}>
        <DetailPageContext value={this}>
          <View style={commonStyles.page}>
            {this.renderSections()}
            {Boolean(will_drop_date) && <Alert type="important" msg={will_drop_date} />}
            <ContactArea visit={visit} unreadCount={this.state.unreadCount} onVisit={this.visitMerchant} />
            {merchant.detail.isKnown && (
              <SwitchFloat percent={new_page_use_percent} aside={this.aside} onPress={this.switchPage} />
            )}
            {this.state.isChoosingTasks && (
              <TaskChoiceMask tasks={tasks} onClose={this.closeTasks} onConfirm={this.visitWithTasks} />
            )}
            <GuideMask viewArr={guideScreens} maskKey="maskKey" />
          </View>
        </DetailPageContext>
      </MerchantContext>
    );
  }
}

const styles = StyleSheet.create({
  section: { marginBottom: 12, backgroundColor: colors.white },
  // The invitation to the new page lies over it.
  end: { height: 110 },
});

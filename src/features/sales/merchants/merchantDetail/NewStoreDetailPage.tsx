import { createRef } from 'react';
import { Animated, View } from 'react-native';
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import type { ImRooms } from '#/platform/host/contract';
import type { Id, PageParams } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { storage } from '#/platform/storage';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { submitOnce, submitOnceFor } from '#/shell/common/submitOnce';
import { jumpToIMVC } from '#/shell/sales/chat/chat';
import { showContactPopup } from '#/shell/sales/contactPopup';
import { jumpTo } from '#/shell/sales/jumpTo';
import { DETAIL_ROUTE_KEY, goPage } from '#/shell/sales/openPage';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import type { RouteName } from '#/shell/sales/routeNames';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import type { NavigatorHandle } from '#/ui/common/tabs/Navigator';
import { commonStyles } from '#/ui/sales/commonStyles';
import { merchantCalls } from '../../fieldWork/visits/shared/phone/PhoneCall';
import { PhoneVisitPanel } from '../../fieldWork/visits/shared/phone/PhoneVisitPanel';
import { merchantVisits } from '../../fieldWork/visits/shared/VisitStore';
import { BottomArea } from './bottom/BottomArea';
import { FloatingButtons } from './bottom/FloatingButtons';
import { SectionTabs } from './cards/SectionTabs';
import { type DetailPage, DetailPageContext } from './detailPage';
import { showDropAlert } from './dropAlert';
import { Guide } from './Guide';
import { Header } from './header/Header';
import { StoreHeader } from './header/StoreHeader';
import { readRooms, unreadIn } from './pageActions/chatRoom';
import type { MerchantPage } from './pageActions/MerchantPage';
import { newPageActions, type PageActions } from './pageActions/newPageActions';
import { leaveMerchant, startVisit } from './pageActions/visits';
import { followLoads } from './shared/followLoads';
import { MerchantContext, merchantOf } from './shared/merchants';

const clicks = salesClickIds.ViewNewStoreDetail;

interface Params {
  companyId: Id;
  saleId?: Id;
  positionId?: Id;
}

interface State {
  /** Messages in the merchant's chat. */
  unreadCount: number;
}

/** A merchant, in the sections that the service chose. */
export default class NewStoreDetailPage extends PageBase<Params, State> implements DetailPage, MerchantPage {
  override state: State = { unreadCount: 0 };

  readonly merchant = merchantOf(this, this.getParam('companyId'));
  private readonly visit = merchantVisits.of(this, this.merchant.companyId);
  private readonly call = merchantCalls.of(this, this.merchant.companyId);
  private readonly guideTargets = [createRef<View>(), createRef<View>(), createRef<View>()] as const;
  private navigator: NavigatorHandle | undefined;
  private hasDropAlert = false;
  private closeDropAlert = () => {};

  override componentDidMount() {
    this.checkParams(['companyId'], this.begin);
  }

  private readonly begin = () => {
    const { saleId, positionId } = this.params ?? {};
    if (saleId !== undefined) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
    addPageTracer(this, { comp_id: this.merchant.companyId });
    storage.save({ key: DETAIL_ROUTE_KEY, data: 'ViewNewStoreDetail' });
    const { sections, categorySpread, profitPoint, activityNum } = this.merchant;
    this.keepFresh(sections, categorySpread, profitPoint, activityNum);
    this.whenBackPressed(this.leave);
    this.whenShown(() => {
      readRooms(this.countUnread);
      this.showDropAlert();
    });
    this.untilUnmount(
      on('IM_NEW_MESSAGE', this.countUnread),
      () => this.closeDropAlert(),
      () => clearTimeout(this.stillTimer),
    );
    this.load();
  };

  /** Each part shows when it is here. */
  readonly load = () => {
    const { merchant } = this;
    merchant.userLocation.refresh();
    merchant.record.refresh();
    merchant.quota.refresh();
    merchant.fetchSections();
    this.sectionsAsked();
  };

  private readonly sectionsAsked = followLoads(this, [this.merchant.sections], () => {
    readRooms(this.countUnread);
    this.hasDropAlert = true;
    this.showDropAlert();
  });

  /** Above another page it would seem to be about the merchant there. */
  private showDropAlert() {
    if (!this.hasDropAlert || !this.props.navigation.isFocused()) return;
    this.hasDropAlert = false;
    this.closeDropAlert();
    const { brannock_drop_alert: notice } = this.merchant.config;
    if (notice?.title) this.closeDropAlert = showDropAlert(notice);
  }

  private readonly countUnread = (rooms: ImRooms) => {
    const { groupId } = this.merchant;
    if (groupId) this.setState({ unreadCount: unreadIn(groupId, rooms) ?? 0 });
  };

  readonly clickCommon: DetailPage['clickCommon'] = (id, params) =>
    this.clickTrace(id, { ...params, crm_role: sessionInfo.app.role_name });

  readonly open = (name: RouteName, params?: PageParams) => {
    const { companyId, name: companyName } = this.merchant;
    goPage(this.props.navigation, name, { company_id: companyId, companyId, companyName, ...params });
  };

  private readonly visitMerchant = submitOnce(() => startVisit(this));
  private readonly leave = () =>
    leaveMerchant(this.merchant, this.visit, { leave: () => this.goBack(), goOn: this.visitMerchant });

  private readonly callMerchant = () =>
    showContactPopup({
      title: '联系商家',
      data: this.merchant.storeInfo.merge_contact_list ?? [],
      onCall: ({ phone, list = [] }) => {
        this.call.begin({ name: list[0]?.name, phone });
        this.clickTrace(clicks.phone, {
          comp_id: this.merchant.companyId,
          sale_id: sessionInfo.app.sales_id,
        });
      },
      onCancel: this.call.giveUp,
    });

  private readonly actions: PageActions = {
    ...newPageActions(this),
    tel_visit: this.callMerchant,
    only_phone: this.callMerchant,
  };
  private readonly act = submitOnceFor(
    name => name,
    async (name: string, params?: PageParams) => this.actions[name]?.(params ?? {}),
  );

  readonly onPressActions = (name: string, params?: PageParams) => {
    if (this.actions[name]) this.act(name, params);
    else if (name === 'StoreDetail') {
      const { saleId, positionId } = this.params ?? {};
      this.props.navigation.replace(name, { companyId: this.merchant.companyId, saleId, positionId });
    } else this.open(name as RouteName, params);
  };

  readonly onMenuSelect: DetailPage['onMenuSelect'] = entry => {
    const { name_en = '', group_id } = entry;
    if (this.actions[name_en]) this.act(name_en);
    else if (name_en === 'im_message') jumpToIMVC(group_id);
    else if (!isEmpty(entry.jump_content))
      jumpTo({ ...entry, params: { companyId: this.merchant.companyId } }, this.onPressActions);
  };

  /** While the page moves, what floats above it keeps out of the way. */
  private readonly aside = new Animated.Value(0);
  private stillTimer: ReturnType<typeof setTimeout> | undefined;
  private readonly moveAside = () => {
    const moveTo = (toValue: number) =>
      Animated.timing(this.aside, { toValue, duration: 250, useNativeDriver: true }).start();
    if (!this.stillTimer) moveTo(22);
    clearTimeout(this.stillTimer);
    this.stillTimer = setTimeout(() => {
      this.stillTimer = undefined;
      moveTo(0);
    }, 200);
  };

  private renderHeader() {
    const { config, name, storeInfo } = this.merchant;
    const { top_nav_bar = [], is_new_info_submit } = config;
    return (
      <Header
        info={{ company_name: name, ...storeInfo.base_info }}
        option={top_nav_bar.map(entry => ({
          text: entry.name ?? '',
          onSelect: () => {
            this.onMenuSelect(entry);
            this.clickCommon(clicks.menu, { button_name: entry.name });
          },
        }))}
        onClose={this.leave}
        onPress={() => this.open(isYes(is_new_info_submit) ? 'ViewNewStoreInfo' : 'ViewStoreInfo')}
      />
    );
  }

  private renderSections() {
    const { sections } = this.merchant;
    return (
      <SectionTabs
        header={
          <>
            <StoreHeader parts={this.guideTargets} />
            {sections.hasFailed && !sections.isKnown && <LoadFailure onRetry={this.load} />}
          </>
        }
        onRefresh={this.load}
        onRef={navigator => {
          this.navigator = navigator;
        }}
        onScroll={this.moveAside}
      />
    );
  }

  override render() {
    const { config, storeInfo } = this.merchant;
    return (
      <MerchantContext value={this.merchant}>
        <DetailPageContext value={this}>
          <View style={commonStyles.page}>
            {this.renderHeader()}
            {this.renderSections()}
            <BottomArea
              visit={this.visit}
              unreadCount={this.state.unreadCount}
              onVisit={this.visitMerchant}
            />
            <FloatingButtons
              visit={this.visit}
              aside={this.aside}
              onVisit={() => {
                this.clickCommon(clicks.floatingWindow);
                this.visitMerchant();
              }}
              onComplain={() => this.goPage('ViewDebunk', { title: '商户详情页', pageSign: 'detail' })}
            />
            <PhoneVisitPanel merchant={this.merchant} call={this.call} />
            <Guide
              isReady={Boolean(storeInfo.base_info && config.module_conf)}
              targets={this.guideTargets}
              scrollTo={y => this.navigator?.scrollTo({ y, animated: false })}
            />
          </View>
        </DetailPageContext>
      </MerchantContext>
    );
  }
}

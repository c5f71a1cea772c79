/*
 * Shows one merchant as a page of tabs, whose order and content come from the service's
 * configuration. Mounting sets up tracing and the merchant store, then load fills that store;
 * render reads the same store and, as an observer, draws again when what it read changes. The
 * cards and headers get the merchant and the page itself through two contexts, so they navigate
 * and trace clicks by the page's own methods.
 */
import { observer } from 'mobx-react';
import { type ComponentType, Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RefreshControl } from '#/common-components/primitives';
import { Navigator } from '#/common-components/sales/Navigator';
import type { PageParams } from '#/platform/navigation';
import { storage } from '#/platform/storage';
import { jumpTo } from '#/shell/sales/jumpTo';
import { DETAIL_ROUTE_KEY, goPage } from '#/shell/sales/openPage';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Activity } from './cards/Activity';
import { GoodRecommend } from './cards/GoodRecommend';
import { Order } from './cards/Order';
import { type DetailPage, DetailPageContext } from './detailPage';
import { Header } from './header/Header';
import { StoreHeader } from './header/StoreHeader';
import { MerchantContext, merchantOf } from './shared/merchants';

const clicks = salesClickIds.ViewNewStoreDetail;

/** The cards of the page by the names that the service gives to its sections. */
const sections: Record<string, ComponentType | undefined> = {
  demand: GoodRecommend,
  activity: Activity,
  order: Order,
};

/** A merchant, in the sections that the service chose. */
class NewStoreDetailPage extends PageBase implements DetailPage {
  /**
   * Looked up once, when the page is created. A companyId that changes later in the route does not
   * exchange the merchant.
   */
  private readonly merchant = merchantOf(this, this.getParam('companyId'));

  override componentDidMount() {
    const { saleId, positionId } = this.params ?? {};
    if (saleId !== undefined) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
    addPageTracer(this, { comp_id: this.merchant.companyId });
    storage.save({ key: DETAIL_ROUTE_KEY, data: 'ViewNewStoreDetail' });
    // Comes before load, so the version is already set when the first requests start.
    this.merchant.setDetailVersion('new');
    this.load();
  }

  /** Each part shows when it is here. */
  private readonly load = async () => {
    const { merchant } = this;
    // None of these three is awaited, so a slow answer holds up neither the others nor the
    // configuration.
    merchant.getLocation();
    merchant.fetchStoreInfo();
    merchant.getCustomerQuotaById();
    const config = await merchant.fetchConfig();
    // What follows depends on the configuration, so without one the page keeps to the requests
    // already started.
    if (!config) return;
    merchant.getCategorySpread();
    // The flags are typed loosely by the service, hence Number: 1 and '1' both pass, while a
    // missing flag becomes NaN and does not.
    if (Number(config.class_new_open?.is_show) === 1) merchant.getCategoryOpen();
    // Leaves early without the income tab. A request that does not belong to that tab has to stand
    // above this line.
    if (Number(config.income_tab_config?.is_tab_show) !== 1) return;
    merchant.getProfitPoint();
    merchant.getActivityNum();
  };

  /**
   * The role is spread last, so it wins over a crm_role that a caller puts into params.
   */
  readonly clickCommon: DetailPage['clickCommon'] = (id, params) =>
    this.clickTrace(id, { ...params, crm_role: sessionInfo.app.role_name });

  /**
   * Sends the merchant's id under both company_id and companyId. The caller's params come last and
   * can replace any of these. It is an arrow function in a field because the cards take it out of
   * the page object and call it on its own, where a plain method would lose this.
   */
  readonly onPressActions = (name: string, params?: PageParams) => {
    const { companyId, name: companyName } = this.merchant;
    goPage(this.props.navigation, name, { company_id: companyId, companyId, companyName, ...params });
  };

  /**
   * Params that the entry brought are replaced, not merged: only companyId goes along.
   */
  readonly onMenuSelect: DetailPage['onMenuSelect'] = entry =>
    jumpTo({ ...entry, params: { companyId: this.merchant.companyId } }, this.onPressActions);

  /**
   * The index is a place in module_conf, the list that the tabs are drawn from too, so a marker
   * lands on the tab of its own section.
   */
  private renderTabMarker(index: number) {
    const { corner_marker } = this.merchant.config.module_conf?.[index] ?? {};
    return corner_marker ? <Text style={styles.marker}>{corner_marker}</Text> : null;
  }

  override render() {
    const { config, storeInfo } = this.merchant;
    // The empty lists let the page draw before the configuration has arrived; config itself has to
    // be an object from the start.
    const { top_nav_bar = [], module_conf = [] } = config;
    // base_info is spread last: the name in the store stands in until the service's company_name
    // replaces it.
    const info = { company_name: this.merchant.name, ...storeInfo.base_info };
    return (
      <MerchantContext value={this.merchant}>
        <DetailPageContext value={this}>
          <View style={styles.page}>
            <Header
              info={info}
              option={top_nav_bar.map(entry => ({
                text: entry.name ?? '',
                onSelect: () => {
                  this.onMenuSelect(entry);
                  this.clickCommon(clicks.menu, { button_name: entry.name });
                },
              }))}
              onClose={() => this.goBack()}
              onPress={() =>
                this.onPressActions(
                  Number(config.is_new_info_submit) === 1 ? 'ViewNewStoreInfo' : 'ViewStoreInfo',
                )
              }
            />
            <Navigator
              animationType="scroll"
              header={<StoreHeader />}
              refreshControl={<RefreshControl refreshing={false} onRefresh={this.load} />}
              tabProps={{
                visibleTabsCount: Math.min(module_conf.length || 4, 4),
                showSeperator: module_conf.length > 0,
                renderExtra: index => this.renderTabMarker(index),
              }}
              onPress={({ label }) =>
                this.clickCommon(clicks.tab, {
                  button_name: label,
                  is_company_need: sessionInfo.app.isCompanyNeed ? 1 : 0,
                })
              }
            >
              {module_conf.map(({ name, name_en = '' }) => {
                // A section whose name is not in the map becomes an empty Fragment, so its tab
                // stays and the tabs after it keep their places.
                const Section = sections[name_en] ?? Fragment;
                return (
                  <Navigator.Item key={name_en} label={name} style={styles.section}>
                    <Section />
                  </Navigator.Item>
                );
              })}
            </Navigator>
          </View>
        </DetailPageContext>
      </MerchantContext>
    );
  }
}

export default observer(NewStoreDetailPage);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F5F5' },
  section: { minHeight: 44, backgroundColor: '#FFFFFF' },
  marker: {
    position: 'absolute',
    top: 4,
    left: '100%',
    paddingHorizontal: 4,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 8,
    lineHeight: 14,
    color: '#FFFFFF',
    backgroundColor: '#FD615B',
  },
});

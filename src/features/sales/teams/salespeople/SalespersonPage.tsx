import { ImageBackground, StyleSheet, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { shellOperations } from '#/shell/sales/operations';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { Blue } from '#/ui/sales/Blue';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { RoleTag } from '#/ui/sales/cards/storeFields/RoleTag';
import { commonStyles } from '#/ui/sales/commonStyles';
import { ScrollTabBar } from '#/ui/sales/filterMenus/ScrollTabBar';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { CountLine } from '../../blocks/CountLine';
import { historyMenu } from '../../blocks/dayHistory/openHistory';
import { type EnterpriseRecord, EnterpriseRow } from '../../blocks/EnterpriseRow';
import { enterpriseList } from '../../blocks/enterpriseList';
import { FILTER_TYPES, MerchantFilterBar } from '../../blocks/merchantFilter/MerchantFilterBar';
import type { MenuKey } from '../../blocks/merchantFilter/menus';
import { merchantPool, Pool } from '../../blocks/merchantPool';
import { AchievementCard, type FigureMenu } from './AchievementCard';
import { Achievements } from './Achievements';
import type { FigureKey } from './achievementList';

const { getUserConfig } = callsOf(shellOperations);
const clicks = salesClickIds.SaleDetail;

const views = [
  { key: 'stores', title: '门店' },
  { key: 'enterprises', title: '企业' },
];
const menus = Object.values(FILTER_TYPES);

/** What the history shows for a figure, and how its press is reported. */
const histories: { [Key in FigureKey]?: { dataType: number; click: number } } = {
  new_sum: { dataType: 1, click: clicks.newlyOpened },
  relive_sum: { dataType: 2, click: clicks.resurrection },
  day_live: { dataType: 3, click: clicks.dau },
};
const menuClicks: { [Key in MenuKey]?: number } = {
  base_filter: clicks.basicFilt,
  task_filter: clicks.taskFilt,
  common_use_filter: clicks.advanceFilt,
};
const openingClicks = { pool_type: clicks.typeSwitch, date_type: clicks.dateSwitch };
const choiceClicks: Record<FigureMenu, Record<number, number | undefined>> = {
  pool_type: { 0: clicks.all, 1: clicks.ordinary, 3: clicks.core },
  date_type: {
    0: clicks.today,
    1: clicks.week,
    2: clicks.yesterday,
    3: clicks.month,
    4: clicks.lastMonth,
  },
};

const HEADER_HEIGHT = 44;
const TABS_HEIGHT = 36;

interface Params {
  saleId?: Id;
  positionId?: Id;
  saleName?: string;
  roleCode?: Id;
}

interface State {
  view: string;
}

/** A salesperson as his manager sees him: his figures, his merchants and enterprises. */
export default class SalespersonPage extends PageBase<Params, State> {
  override state: State = { view: 'stores' };

  private readonly saleId = this.getParam('saleId');
  private readonly positionId = this.getParam('positionId');
  private readonly achievements = new Achievements({
    bd_id: this.saleId,
    mock_position_id: this.positionId || -1,
  });
  private readonly merchants = merchantPool(Pool.private, {
    salesId: this.saleId,
    worksWithoutPosition: true,
  });
  private readonly config = new Answer(() => getUserConfig(), true);
  private readonly enterprises = enterpriseList({ sales_id: this.saleId });

  override componentDidMount() {
    this.untilUnmount(updateMockBdIdIfNeeded(this.saleId, this.positionId));
    this.keepFresh(this.config);
    this.config.refresh();
    this.reload();
  }

  /** They belong to some business lines only. */
  private get hasEnterprises() {
    return isYes(this.config.value?.manage_model?.business_line?.platform);
  }

  private readonly reload = () => {
    this.achievements.performance.refresh();
    if (this.state.view === 'enterprises') this.enterprises.refresh();
    else this.merchants.open();
  };

  private readonly chooseView = (view: string) => {
    if (view !== this.state.view) this.setState({ view }, this.reload);
  };

  private readonly openFigure = (figure: FigureKey) => {
    const { saleId, positionId } = this;
    const history = histories[figure];
    if (history) {
      const { query, pools } = this.achievements;
      this.goPage('StoreHistory', {
        dataType: history.dataType,
        dateType: query.date_type,
        poolType: query.pool_type,
        vipMenuList: historyMenu(pools),
      });
      this.clickTrace(history.click);
    } else if (figure === 'visit_sum') {
      this.goPage('SaleVisitList', { saleId, saleName: this.getParam('saleName'), positionId });
      this.clickTrace(clicks.visit);
    } else if (figure === 'day_live_rel') nativeBridge.showToast('根据订单门槛统计日活');
  };

  private readonly reportChoice = (menu: FigureMenu, value: number) => {
    const click = choiceClicks[menu][value];
    if (click) this.clickTrace(click);
  };

  private readonly reportMenu = (menu: MenuKey) => {
    const click = menuClicks[menu];
    if (click) this.clickTrace(click);
  };

  private readonly openEnterprise = ({ corp_id, name }: EnterpriseRecord) => {
    const { saleId, positionId } = this;
    this.goPage('KeyStoreDetail', { corp_id, name, saleId, positionId });
  };

  private readonly leave = () => {
    this.clickTrace(clicks.back);
    this.goBack();
  };

  private renderMerchants() {
    const { hasEnterprises } = this;
    return (
      <SalesList
        key="stores"
        list={this.merchants.list}
        emptyText="未搜到对应结果，换个搜索条件试试"
        onRefresh={this.reload}
        renderItem={({ item }) => (
          <StoreCardItem data={item} saleId={this.saleId} positionId={this.positionId} />
        )}
        ListHeaderComponent={
          <>
            <View>
              <Blue />
              <AchievementCard
                source={this.achievements}
                onPress={this.openFigure}
                onOpen={menu => this.clickTrace(openingClicks[menu])}
                onChoose={this.reportChoice}
              />
            </View>
            <View style={styles.filter}>
              <MerchantFilterBar
                source={this.merchants}
                menus={menus}
                onOpen={this.reportMenu}
                top={HEADER_HEIGHT + (hasEnterprises ? TABS_HEIGHT : 0)}
              />
            </View>
            <CountLine showsNone source={this.merchants} poolName="私海数" />
          </>
        }
      />
    );
  }

  override render() {
    const { hasEnterprises } = this;
    const { view } = this.state;
    return (
      <View style={commonStyles.page}>
        <ImageBackground source={blueGradient}>
          <NavigationBar title={this.getParam('saleName')} onBack={this.leave}>
            <RoleTag roleCode={this.getParam('roleCode')} style={styles.role} />
          </NavigationBar>
          {hasEnterprises && (
            <View style={styles.tabs}>
              <ScrollTabBar
                tabs={views}
                activeTab={view}
                updateTab={this.chooseView}
                barColor={colors.white}
                textStyle={styles.tab}
                selectedTextStyle={styles.tab}
              />
            </View>
          )}
        </ImageBackground>
        {view === 'stores' ? (
          this.renderMerchants()
        ) : (
          <SalesList
            key="enterprises"
            list={this.enterprises}
            emptyText="未搜到对应结果，换个搜索条件试试"
            onRefresh={this.reload}
            ItemSeparatorComponent={null}
            contentContainerStyle={styles.enterprises}
            renderItem={({ item }) => <EnterpriseRow info={item} onPress={this.openEnterprise} />}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  role: { marginLeft: 6, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  tabs: { height: TABS_HEIGHT, alignItems: 'center' },
  tab: { color: colors.white },
  filter: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.silver },
  enterprises: { paddingTop: 12 },
});

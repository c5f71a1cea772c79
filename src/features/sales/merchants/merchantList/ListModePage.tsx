import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { on } from '#/platform/events';
import { isYes } from '#/platform/numbers';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient, topHeight } from '#/ui/common/theme/palette';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { commonStyles } from '#/ui/sales/commonStyles';
import { ScrollTabBar } from '#/ui/sales/filterMenus/ScrollTabBar';
import { IconButton } from '#/ui/sales/IconButton';
import { UnderlineTabs } from '#/ui/sales/Tabs';
import { CountLine } from '../../blocks/CountLine';
import { type EnterpriseRecord, EnterpriseRow } from '../../blocks/EnterpriseRow';
import { enterpriseList } from '../../blocks/enterpriseList';
import { MerchantListView } from '../../blocks/MerchantListView';
import { FILTER_TYPES } from '../../blocks/merchantFilter/MerchantFilterBar';
import { merchantPool, Pool } from '../../blocks/merchantPool';
import { ListModeMap } from './ListModeMap';
import { clueList, type Tab } from './merchantLists';
import { type ClueScope, merchantListOperations } from './operations';
import { PillSwitch } from './PillSwitch';
import { RunningVisit } from './RunningVisit';

const { getVisitStatus } = callsOf(merchantListOperations);

/** `reported` is what the analytics call the tab. */
const tabs: { key: Tab; title: string; reported: number }[] = [
  { key: 'private', title: '私海', reported: 1 },
  { key: 'public', title: '公海', reported: 3 },
  { key: 'clues', title: '线索', reported: 4 },
];
const views = [
  { key: 'stores', title: '门店' },
  { key: 'enterprises', title: '企业' },
] as const;
const clueScopes: { key: ClueScope; title: string }[] = [
  { key: 1, title: '全部线索' },
  { key: 2, title: '我创建的' },
];

const { base_filter, task_filter, common_use_filter, sort } = FILTER_TYPES;
const menus = {
  private: [base_filter, task_filter, common_use_filter, sort],
  public: [base_filter, common_use_filter, sort],
};

const HEADER_HEIGHT = 44;
const SWITCH_HEIGHT = 42;

interface State {
  tab: Tab;
  /** What the private pool shows: merchants, or the enterprises that own several. */
  view: 'stores' | 'enterprises';
  clueScope: ClueScope;
  /** Missing until the map was opened for the first time; from then on it stays. */
  showsMap?: boolean;
}

/** A salesperson's merchants, those that nobody looks after yet, and places that may become some. */
export default class ListModePage extends PageBase<object, State> {
  override state: State = { tab: 'private', view: 'stores', clueScope: 1 };

  private readonly pools = {
    private: merchantPool(Pool.private),
    public: merchantPool(Pool.public),
  };
  private readonly clues = { 1: clueList(1), 2: clueList(2) };
  private readonly enterprises = enterpriseList();

  /** Which merchant is being visited, if any. */
  private readonly visit = new Answer(() => getVisitStatus());

  override componentDidMount() {
    this.load(this.state);
    this.keepFresh(this.visit);
    this.visit.refresh();
    this.untilUnmount(on('visitStatus', ({ ret }) => ret === 1 && this.visit.reload()));
  }

  private load({ tab, view, clueScope }: State) {
    if (tab === 'clues') return this.clues[clueScope].open();
    if (tab === 'private' && view === 'enterprises') return this.enterprises.refresh();
    return this.pools[tab].open();
  }

  private choose(change: Partial<State>) {
    const state = { ...this.state, ...change };
    this.setState(state);
    if (!state.showsMap) this.load(state);
  }

  private readonly chooseTab = (key: string) => {
    const tab = tabs.find(({ key: known }) => known === key);
    if (!tab || key === this.state.tab) return;
    this.choose({ tab: tab.key, view: 'stores' });
    const { isCompanyNeed } = sessionInfo.app;
    this.clickTrace(salesClickIds.ListMode.tab, {
      comp_type: tab.reported,
      is_company_need: isCompanyNeed ? 1 : 0,
    });
  };

  private readonly openEnterprise = ({ corp_id, name }: EnterpriseRecord) =>
    this.goPage('KeyStoreDetail', { corp_id, name });

  private readonly openClue = ({ base_info }: StoreCardData) =>
    this.goPage('OpenStore', { poi_id: base_info?.assist_info?.poi_id });

  private renderVisit() {
    const { company_id: companyId } = this.visit.value ?? {};
    if (!Number(companyId)) return null;
    return <RunningVisit onPress={() => this.goPage('StoreDetail', { companyId })} />;
  }

  private renderPool(tab: 'private' | 'public', top: number) {
    const source = this.pools[tab];
    return (
      <MerchantListView
        key={tab}
        source={source}
        menus={menus[tab]}
        top={top}
        style={styles.list}
        renderItem={({ item }) => <StoreCardItem data={item} />}
        ListHeaderComponent={
          <>
            {this.renderVisit()}
            <CountLine source={source} poolName={tab === 'private' ? '私海数' : undefined} />
          </>
        }
      />
    );
  }

  private renderPrivate() {
    const { view } = this.state;
    const hasEnterprises = isYes(sessionInfo.app.manageModel.business_line?.platform);
    return (
      <>
        {hasEnterprises && (
          <PillSwitch
            pills={views}
            chosen={view}
            onChoose={key => key !== view && this.choose({ view: key })}
          />
        )}
        {view === 'stores' ? (
          this.renderPool('private', HEADER_HEIGHT + (hasEnterprises ? SWITCH_HEIGHT : 0))
        ) : (
          <SalesList
            list={this.enterprises}
            ItemSeparatorComponent={null}
            renderItem={({ item }) => <EnterpriseRow info={item} onPress={this.openEnterprise} />}
            ListHeaderComponent={<Text style={styles.today}>今日</Text>}
          />
        )}
      </>
    );
  }

  private renderClues() {
    const { clueScope } = this.state;
    const source = this.clues[clueScope];
    return (
      <>
        <UnderlineTabs
          tabs={clueScopes}
          activeTab={clueScopes.findIndex(({ key }) => key === clueScope)}
          onChange={({ key }) => this.choose({ clueScope: key })}
        />
        <MerchantListView
          key={clueScope}
          source={source}
          style={styles.list}
          renderItem={({ item }) => <StoreCardItem data={item} onPress={() => this.openClue(item)} />}
          ListHeaderComponent={
            <>
              {this.renderVisit()}
              <CountLine source={source} />
            </>
          }
        />
        <TouchableOpacity style={styles.addClue} onPress={() => this.goPage('ViewAddClues')}>
          <Text style={styles.addClueText}>增加线索</Text>
        </TouchableOpacity>
      </>
    );
  }

  override render() {
    const { tab, showsMap } = this.state;
    const isPublicOpen = isYes(sessionInfo.app.manageModel.show_public);
    return (
      <View style={commonStyles.page}>
        <ImageBackground source={blueGradient} style={styles.header}>
          <LightStatusBar />
          <IconButton
            label={showsMap ? '列表' : '地图'}
            icon={showsMap ? 'icon/store_list_mode' : 'icon/map_mode'}
            size={26}
            hitSlop={0}
            style={styles.headerButton}
            onPress={() => this.choose({ showsMap: !showsMap })}
          />
          <View style={styles.tabs}>
            <ScrollTabBar
              tabs={tabs.filter(({ key }) => key !== 'public' || isPublicOpen)}
              activeTab={tab}
              updateTab={this.chooseTab}
              textStyle={styles.tab}
              barColor={colors.white}
            />
          </View>
          <IconButton
            label="搜索"
            icon="icon/icon_search"
            size={22}
            hitSlop={0}
            style={styles.headerButton}
            onPress={() => this.goPage('SearchAll')}
          />
        </ImageBackground>
        {showsMap !== undefined && (
          // An iPhone takes down what isn't displayed, and its map would begin anew: it stays behind the list.
          <View collapsable={false} style={[styles.map, !showsMap && styles.invisible]}>
            <ListModeMap tab={tab} isShown={showsMap} />
          </View>
        )}
        <View style={showsMap ? styles.hidden : styles.fill}>
          {tab === 'private' && this.renderPrivate()}
          {tab === 'public' && this.renderPool('public', HEADER_HEIGHT)}
          {tab === 'clues' && this.renderClues()}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  map: { position: 'absolute', top: topHeight + HEADER_HEIGHT, right: 0, bottom: 0, left: 0 },
  invisible: { opacity: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: topHeight + HEADER_HEIGHT,
    paddingTop: topHeight,
  },
  tabs: { flex: 1, alignItems: 'center' },
  tab: { color: colors.white },
  headerButton: { width: 54, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  list: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.silver },
  today: {
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    fontSize: 14,
    fontWeight: 'bold',
    color: colors.ink,
  },
  addClue: {
    position: 'absolute',
    right: 16,
    bottom: 24,
    width: 88,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.blue,
  },
  addClueText: { fontSize: 14, color: colors.white },
});

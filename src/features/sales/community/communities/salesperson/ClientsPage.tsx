/*
 * Shows either the communities or the clues of a salesperson, with the clues split over three
 * tabs. The state holds the choice: show changes it and, once it is applied, load opens or
 * refreshes the list that belongs to it. The lists live in fields of the page, so they outlast the
 * views that are mounted and unmounted as the user switches. Deleting goes through askToDelete,
 * and the list is reloaded only when that tells of success.
 */
import { observer } from 'mobx-react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { CountLine } from '#/features/sales/blocks/CountLine';
import { MerchantListView } from '#/features/sales/blocks/MerchantListView';
import { MerchantFilterBar } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import type { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SwipeAction } from '#/ui/common/swipeAction/SwipeAction';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient, topHeight } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';
import { IconButton } from '#/ui/sales/IconButton';
import { Menu, type WithMenu } from '#/ui/sales/Menu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tabs } from '#/ui/sales/Tabs';
import { clueList, communityList, leaderList, listMenus, placeList } from '../lists';
import { ClueCard } from '../shared/ClueCard';
import { CommunityCard } from '../shared/CommunityCard';
import { type Clue, type ClueKind, type Community, isReviewed } from '../shared/records';
import { askToDelete } from './deleteClue';

/**
 * The page finds the active tab by its kind and turns a pressed place back into a kind through
 * this array, so the order here can change without touching other code. As it stands, place 1
 * gives 'KP'.
 */
const clueTabs: readonly { label: string; kind: ClueKind }[] = [
  { label: '全部线索', kind: 'KP+POI' },
  { label: '团长线索', kind: 'KP' },
  { label: '社区线索', kind: 'POI' },
];

/**
 * Leaves out the space of the status bar, which the head style adds as topHeight. The filter bars
 * take their top from these heights: 44 for the communities, and 44 + 44 = 88 for the clues, where
 * the tabs stand in between.
 */
const HEAD_HEIGHT = 44;
const TABS_HEIGHT = 44;

/**
 * The two fields are independent: kind is kept while the communities show, so coming back to the
 * clues opens the tab that was left.
 */
interface State {
  isClue: boolean;
  /** Which clues show. */
  kind: ClueKind;
}

/** The tab of a community salesperson's communities, and of the clues to new ones. */
class ClientsPage extends PageBase<object, State, WithMenu> {
  override state: State = { isClue: false, kind: 'KP+POI' };

  private readonly communities = communityList();
  private readonly clues = clueList();
  /**
   * Keyed by kind, so that load, remove and renderClues pick the same list. The 'KP+POI' entry is
   * the list inside this.clues, which makes the filter bar and the count work on the rows that are
   * shown.
   */
  private readonly clueLists = {
    'KP+POI': this.clues.list,
    KP: leaderList(),
    POI: placeList(),
  };

  override componentDidMount() {
    this.load();
  }

  /**
   * Reads the state, so it must run after a change has been applied. The two sources that can be
   * filtered are opened, while the plain leader and place lists are refreshed.
   */
  private readonly load = () => {
    const { isClue, kind } = this.state;
    if (!isClue) this.communities.open();
    else if (kind === 'KP+POI') this.clues.open();
    else this.clueLists[kind].refresh();
  };

  /**
   * Loading is the callback of setState because this.state still holds the old choice right after
   * the call. It runs whatever the change was, so pressing the side that already shows loads its
   * list again.
   */
  private readonly show = (change: Partial<State>) => this.setState({ ...this.state, ...change }, this.load);

  /**
   * The kind is read before the waiting starts. The keys and the reloaded list therefore belong to
   * the tab where the deletion began, even if the user changes tabs meanwhile. A refusal, a
   * cancelled question or a failed call leaves the list as it is.
   */
  private readonly remove = submitOnce(async (clue: Clue) => {
    const { kind } = this.state;
    if (await askToDelete(clue, kind)) this.clueLists[kind].reload();
  });

  private renderHead() {
    const { isClue } = this.state;
    // The side that shows has its longer name and the other a short one: the pair reads 我的社群 and
    // 线索 for communities, 我的 and 社群线索 for clues. The names also serve as keys, so the two must
    // differ in both cases.
    const sides = [
      { name: isClue ? '我的' : '我的社群', isActive: !isClue, open: () => this.show({ isClue: false }) },
      { name: isClue ? '社群线索' : '线索', isActive: isClue, open: () => this.show({ isClue: true }) },
    ];
    const options = [
      { text: '开通社群', onSelect: () => this.goPage('ViewAddAssociation') },
      { text: '新增线索', onSelect: () => this.goPage('ViewKpPoiClue') },
    ];
    return (
      <ImageBackground source={blueGradient} resizeMode="stretch" style={styles.head}>
        <LightStatusBar />
        {sides.map(({ name, isActive, open }) => (
          <Text
            key={name}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            style={[styles.side, isActive && styles.active]}
            onPress={open}
          >
            {name}
          </Text>
        ))}
        <View style={styles.gap} />
        <IconButton label="搜索" icon="icon/search" size={20} onPress={() => this.goPage('ViewSearch')} />
        <View style={commonStyles.diverLine} />
        {this.props.menu.getMenuDecorator({ options })(
          <View accessibilityLabel="更多" style={styles.more}>
            <StaticIcon icon="icon/titlebar_more_white" size={20} />
          </View>,
        )}
      </ImageBackground>
    );
  }

  private readonly renderCommunity = ({ item }: { item: Community }) => (
    <CommunityCard
      community={item}
      onPress={() => this.goPage('AssociationDetail', { community_id: item.community_id })}
    />
  );

  /**
   * Takes the kind from the state and not from the row. It goes into the card, into the listType
   * that the detail page reads, and into the keys used for deleting.
   */
  private readonly renderClue = ({ item }: { item: Clue }) => {
    const { kind } = this.state;
    // The icon only hints at the outcome. The button can still be pressed for a reviewed clue, and
    // askToDelete then answers with a toast.
    const icon = isReviewed(item) ? 'icon/delete_disable_icon' : 'icon/delete_red_icon';
    return (
      <SwipeAction
        actionWidth={64}
        right={[
          {
            text: '删除',
            icon: <StaticIcon icon={icon} size={24} />,
            onPress: () => void this.remove(item),
          },
        ]}
      >
        <ClueCard
          clue={item}
          kind={kind}
          onPress={() => this.goPage('ViewClueDetail', { tempInfo: { ...item, listType: kind } })}
        />
      </SwipeAction>
    );
  };

  /**
   * The key on SalesList mounts a new list view for each kind, so neither scroll position nor rows
   * drawn for the former kind carry over. The cast brings the lists of the three kinds to one row
   * type for the shared renderer.
   */
  private renderClues() {
    const { kind } = this.state;
    // Only they can be filtered, and are counted.
    const isWhole = kind === 'KP+POI';
    return (
      <>
        <ImageBackground source={blueGradient} resizeMode="stretch">
          <Tabs
            tabs={clueTabs}
            activeTab={clueTabs.findIndex(tab => tab.kind === kind)}
            visibleTabsCount={clueTabs.length}
            backgroundColor="transparent"
            styles={tabStyles}
            onChange={(_, place) => this.show({ kind: clueTabs[place].kind })}
          />
        </ImageBackground>
        {isWhole && (
          <MerchantFilterBar source={this.clues} menus={listMenus} top={HEAD_HEIGHT + TABS_HEIGHT} />
        )}
        <SalesList
          key={kind}
          list={this.clueLists[kind] as PagedList<Clue>}
          emptyText="暂无线索"
          ItemSeparatorComponent={null}
          renderItem={this.renderClue}
          ListHeaderComponent={isWhole ? <CountLine showsNone source={this.clues} name="当前线索数" /> : null}
        />
      </>
    );
  }

  override render() {
    return (
      <View style={commonStyles.page}>
        {this.renderHead()}
        {this.state.isClue ? (
          this.renderClues()
        ) : (
          <MerchantListView
            key="communities"
            source={this.communities}
            menus={listMenus}
            top={HEAD_HEIGHT}
            emptyText="暂无社群"
            renderItem={this.renderCommunity}
            ListHeaderComponent={<CountLine showsNone source={this.communities} name="当前社群数" />}
          />
        )}
      </View>
    );
  }
}

/**
 * Menu provides the menu prop that renderHead uses for its popup, and observer redraws the page
 * when observable data read in render changes.
 */
export default Menu(observer(ClientsPage));

const tabStyles = {
  activeTextStyle: { color: colors.white },
  inActiveTextStyle: { color: '#C2D3F7' },
  underline: { backgroundColor: colors.white },
};

/**
 * The head is topHeight + 44 high with topHeight as padding, which leaves 44 for its content, the
 * same as the line height of the side names.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: topHeight + HEAD_HEIGHT,
    paddingTop: topHeight,
    paddingHorizontal: 16,
  },
  side: { fontSize: 14, lineHeight: 44, color: 'rgba(255, 255, 255, 0.7)' },
  active: { fontSize: 16, fontWeight: 'bold', color: colors.white },
  gap: { flex: 1 },
  more: { width: 32, height: 44, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Shows two lists under one head, the communities and the clues to new ones, and switches between
 * them without leaving the page. Each side has its own list, filter groups and chosen options, and
 * the current side is the key that picks among them. Loading reads side, tab and filter from the
 * state, so each change of these is applied first and the list is asked for in the callback of
 * setState. Opening the filter panel changes nothing until options are selected there.
 */
import { observer } from 'mobx-react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { DropPanel } from '#/features/sales/blocks/DropPanel';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { Answer } from '#/shell/common/Answer';
import type { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SwipeAction } from '#/ui/common/swipeAction/SwipeAction';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient, topHeight } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';
import { FilterPanel } from '#/ui/sales/filterPanel/FilterPanel';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';
import { IconButton } from '#/ui/sales/IconButton';
import { Menu, type WithMenu } from '#/ui/sales/Menu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tabs } from '#/ui/sales/Tabs';
import { communityOperations } from '../operations';
import { ClueCard, CommunityCard } from '../shared/cards';
import { FilterRow } from '../shared/FilterRow';
import { type Clue, type ClueKind, isReviewed } from '../shared/records';
import { askToDelete } from './deleteClue';
import { clueList, communityList, filterOf } from './lists';

const { getCommunityFilter, getClueFilter } = callsOf(communityOperations);

/**
 * The place in this list is what the state keeps as the tab, so the first entry is the one shown
 * at the start. The kind is passed to the list, the cards, the deletion and the detail page.
 */
const clueTabs: readonly { label: string; kind: ClueKind }[] = [
  { label: '全部线索', kind: 'KP+POI' },
  { label: '团长线索', kind: 'KP' },
  { label: '社区线索', kind: 'POI' },
];

interface State {
  isClue: boolean;
  clueTab: number;
  /** What is chosen in the filter of each side. */
  chosen: { communities: ChosenOptions; clues: ChosenOptions };
  isFilterOpen: boolean;
}

/** The tab of a community salesperson's communities, and of the clues to new ones. */
class ClientsPage extends PageBase<object, State, WithMenu> {
  override state: State = {
    isClue: false,
    clueTab: 0,
    chosen: { communities: {}, clues: {} },
    isFilterOpen: false,
  };

  /**
   * Both lists live as long as the page, so the rows of the hidden side are still there on return.
   */
  private readonly communities = communityList();
  private readonly clues = clueList();
  private readonly filters = {
    communities: new Answer(() => getCommunityFilter(), true),
    clues: new Answer(() => getClueFilter(), true),
  };

  override componentDidMount() {
    this.keepFresh(this.filters.communities, this.filters.clues);
    this.filters.communities.refresh();
    this.filters.clues.refresh();
    // Doesn't wait for the filter groups: nothing is chosen yet, so the first list of communities
    // needs no filter. The clues are loaded when their side is first shown.
    this.load();
  }

  /**
   * The key into both the filter answers and the chosen options.
   */
  private get side() {
    return this.state.isClue ? 'clues' : 'communities';
  }
  private get groups(): OptionGroup[] {
    // Empty until the service has answered, which also keeps the filter row from being pressed.
    return this.filters[this.side].value ?? [];
  }
  private get kind() {
    return clueTabs[this.state.clueTab].kind;
  }

  /**
   * An arrow function, because it is handed to setState as a bare callback and would otherwise
   * lose its object. Calling it right after setState, outside the callback, could still read the
   * old side, tab or filter.
   */
  private readonly load = () => {
    const filter = filterOf(this.groups, this.state.chosen[this.side]);
    if (this.state.isClue) this.clues.show({ kind: this.kind, filter });
    else this.communities.show(filter);
  };

  /**
   * Closes the panel as well, since its groups belong to the side that is being left.
   */
  private readonly showSide = (isClue: boolean) =>
    this.setState({ isClue, isFilterOpen: false }, () => {
      // The lists hold different kinds of rows, which the cast sets aside; nothing but the number
      // of rows is read from it.
      const list: PagedList<never, never> = (isClue ? this.clues : this.communities) as never;
      // A side that has rows is shown as it is, without asking again. One that is empty is asked
      // for on each visit, also when an earlier answer had no rows.
      if (list.rows.length === 0) this.load();
    });

  private readonly remove = submitOnce(async (clue: Clue) => {
    // The row leaves the list only after askToDelete has resolved to something truthy. The kind is
    // read before that wait, so it is the one of the tab where the deletion began.
    if (await askToDelete(clue, this.kind)) this.clues.remove(clue);
  });

  private renderHead() {
    // The names depend on the side: beside the communities they read 我的社群 and 线索, beside the clues
    // 我的 and 社群线索. The active side has the longer name.
    const { isClue } = this.state;
    const sides = [
      { name: isClue ? '我的' : '我的社群', isActive: !isClue, open: () => this.showSide(false) },
      { name: isClue ? '社群线索' : '线索', isActive: isClue, open: () => this.showSide(true) },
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
        <IconButton
          label="搜索"
          icon="icon/icon_search"
          size={20}
          onPress={() => this.goPage('ViewSearch')}
        />
        {this.props.menu.getMenuDecorator({ options })(
          <View accessibilityLabel="更多" style={styles.more}>
            <StaticIcon icon="icon/titlebar_more_white" size={20} />
          </View>,
        )}
      </ImageBackground>
    );
  }

  private renderFilterRow() {
    const { isClue, isFilterOpen, chosen } = this.state;
    // Undefined while no total is known, and then shown as a dash; a total of 0 is shown as 0.
    const total = isClue ? this.clues.total : this.communities.total;
    // Built by the same function as the filter that is sent, so the row is marked as filtered only
    // when the request really carries a filter.
    const isFiltered = Object.keys(filterOf(this.groups, chosen[this.side])).length > 0;
    // Communities can be filtered as soon as their groups are there, clues only on the tab of all
    // kinds. Otherwise the row gets no handler.
    const canFilter = this.groups.length > 0 && (!isClue || this.kind === 'KP+POI');
    return (
      <FilterRow
        text={`${isClue ? '当前线索数' : '当前社群数'}：${total ?? '-'}`}
        isOpen={isFilterOpen}
        isFiltered={isFiltered}
        onPress={canFilter ? () => this.setState({ isFilterOpen: !isFilterOpen }) : undefined}
      />
    );
  }

  private renderClues() {
    // Taken once for the render, so the card and the detail page opened from it get the same kind.
    const { kind } = this;
    return (
      <SalesList
        key="clues"
        list={this.clues}
        emptyText="暂无线索"
        ItemSeparatorComponent={null}
        renderItem={({ item }) => (
          <SwipeAction
            actionWidth={64}
            right={[
              {
                text: '删除',
                icon: (
                  <StaticIcon
                    icon={isReviewed(item) ? 'icon/delete_disable_icon' : 'icon/delete_red_icon'}
                    size={24}
                  />
                ),
                // A reviewed clue has another icon but the same handler, so the press still
                // reaches askToDelete, and what happens to such a clue is decided there.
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
        )}
      />
    );
  }

  override render() {
    // Selecting in the panel replaces the options of the current side only, closes the panel and
    // then loads. Changing the tab closes it and loads too, as the kind is part of the request for
    // clues.
    const { isClue, clueTab, chosen, isFilterOpen } = this.state;
    return (
      <View style={commonStyles.page}>
        {this.renderHead()}
        {isClue && (
          <Tabs
            tabs={clueTabs}
            activeTab={clueTab}
            visibleTabsCount={clueTabs.length}
            onChange={(_, place) => this.setState({ clueTab: place, isFilterOpen: false }, this.load)}
          />
        )}
        {this.renderFilterRow()}
        <View style={styles.list}>
          {isClue ? (
            this.renderClues()
          ) : (
            <SalesList
              key="communities"
              list={this.communities}
              emptyText="暂无社群"
              ItemSeparatorComponent={null}
              renderItem={({ item }) => (
                <CommunityCard
                  community={item}
                  onPress={() => this.goPage('AssociationDetail', { community_id: item.community_id })}
                />
              )}
            />
          )}
          {isFilterOpen && (
            <DropPanel isTall onClose={() => this.setState({ isFilterOpen: false })}>
              <FilterPanel
                selectList={this.groups}
                activeSelect={chosen[this.side]}
                onSelect={next =>
                  this.setState({ chosen: { ...chosen, [this.side]: next }, isFilterOpen: false }, this.load)
                }
              />
            </DropPanel>
          )}
        </View>
      </View>
    );
  }
}

/**
 * The observer wraps the class itself, so that its render follows the lists and filter answers it
 * reads. Menu goes around it and supplies the menu prop that the head uses.
 */
export default Menu(observer(ClientsPage));

/**
 * The head's padding takes up topHeight again, which leaves 44 for the row: the line height of the
 * side names and the height of the menu button.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: topHeight + 44,
    paddingTop: topHeight,
    paddingHorizontal: 16,
  },
  side: { fontSize: 14, lineHeight: 44, color: 'rgba(255, 255, 255, 0.7)' },
  active: { fontSize: 16, fontWeight: 'bold', color: colors.white },
  gap: { flex: 1 },
  more: { width: 32, height: 44, alignItems: 'center', justifyContent: 'center' },
  list: { flex: 1 },
});

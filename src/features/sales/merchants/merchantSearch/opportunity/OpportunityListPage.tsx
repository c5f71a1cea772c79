import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { TabStrip } from '#/features/sales/blocks/TabStrip';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { Icon } from '#/ui/common/icons/Icon';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { commonStyles } from '#/ui/sales/commonStyles';
import { MultiSelectModal } from '#/ui/sales/multiSelect/MultiSelectModal';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { linkedMerchant, opportunityOperations, type PotentialStore } from './operations';
import { loadSortItems, type Sort, type SortItem } from './sortItems';

const { getOpportunityStoreList } = callsOf(opportunityOperations);

/** `type` is what the service calls the kind of shops. */
const kinds = {
  danger: { title: '危险商户', type: '1' },
  opportunity: { title: '商机商户', type: '2' },
};
type Kind = keyof typeof kinds;
const tabs = (Object.keys(kinds) as Kind[]).map(key => ({ key, title: kinds[key].title }));

/** Of the title bar, the tabs and the sort button; the sort menu opens below them. */
const HEAD_HEIGHT = 115;

const none = { total: 0, converted: 0 };

interface State {
  kind: Kind;
  sortItems: SortItem[];
  /** What the rows of each kind are sorted by. */
  sorts: Record<Kind, Sort>;
  totals: Record<Kind, typeof none>;
  isSorting: boolean;
}

/** Shops that may become merchants, and merchants that are about to leave. */
export default class OpportunityListPage extends PageBase<object, State> {
  override state: State = {
    kind: 'danger',
    sortItems: [],
    sorts: { danger: [0, 0], opportunity: [0, 0] },
    totals: { danger: none, opportunity: none },
    isSorting: false,
  };

  private readonly lists = { danger: this.listOf('danger'), opportunity: this.listOf('opportunity') };

  private listOf(kind: Kind) {
    return new PagedList<PotentialStore>({
      idOf: ({ id }) => id,
      load: async ({ pageNum }) => {
        if (this.state.sortItems.length === 0) await this.loadSorts();
        const { sortItems, sorts } = this.state;
        const [item, direction] = sorts[kind];
        if (sortItems.length === 0) return [];
        const {
          total = 0,
          totalv: converted = 0,
          companines,
        } = await getOpportunityStoreList({
          compete_type: kinds[kind].type,
          page: pageNum,
          sort_name: '9',
          sort_type: sortItems[item].menu[direction].value,
        });
        const apply = () =>
          this.setState(({ totals }) => ({ totals: { ...totals, [kind]: { total, converted } } }));
        return { rows: companines, apply };
      },
    });
  }

  private async loadSorts() {
    const { items, usual } = await loadSortItems();
    await new Promise<void>(resolve =>
      this.setState({ sortItems: items, sorts: { danger: usual, opportunity: usual } }, resolve),
    );
  }

  override componentDidMount() {
    this.lists.danger.refresh();
  }

  private readonly chooseKind = (key: string) => {
    const kind = key as Kind;
    this.setState({ kind });
    if (this.lists[kind].rows.length === 0) this.lists[kind].refresh();
  };

  private readonly chooseSort = (item: number, direction: number) => {
    const { kind, sorts } = this.state;
    const [oldItem, oldDirection] = sorts[kind];
    this.setState({ isSorting: false });
    if (item === oldItem && direction === oldDirection) return;
    this.setState({ sorts: { ...sorts, [kind]: [item, direction] } }, () => this.lists[kind].reload());
  };

  private readonly toggleSorts = () => this.setState(({ isSorting }) => ({ isSorting: !isSorting }));

  private renderSort() {
    const { kind, sortItems, sorts, isSorting } = this.state;
    if (sortItems.length === 0) return null;
    const [item, direction] = sorts[kind];
    const { name, menu } = sortItems[item];
    return (
      <>
        <TouchableOpacity accessibilityRole="button" style={styles.sort} onPress={this.toggleSorts}>
          <Text style={styles.sortText}>{`按${name}${menu[direction].name}`}</Text>
          <Icon
            name={isSorting ? 'crmIcon|ic_arrow_up' : 'crmIcon|ic_arrow_down'}
            size={12}
            color={colors.white}
          />
        </TouchableOpacity>
        <MultiSelectModal
          showModal={isSorting}
          top={HEAD_HEIGHT}
          selectList={sortItems}
          activeSelect={sorts[kind]}
          onSelect={this.chooseSort}
          onClose={this.toggleSorts}
        />
      </>
    );
  }

  override render() {
    const { kind, totals } = this.state;
    const { total, converted } = totals[kind];
    return (
      <View style={commonStyles.page}>
        <View style={styles.head}>
          <NavigationBar title="危险&商机" />
          <TabStrip styleType="dark" tabs={tabs} activeTab={kind} updateTab={this.chooseKind} />
          {this.renderSort()}
        </View>
        <SalesList
          key={kind}
          list={this.lists[kind]}
          loadAllText="没有更多内容了"
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <Text style={styles.count}>
              {`商户总数: ${total}${kind === 'danger' ? ` 商户转化数：${converted}` : ''}`}
            </Text>
          }
          renderItem={({ item }) => (
            <StoreListCard
              needShowCard={false}
              info={cardOf(item)}
              goDetail={() => this.goPage('PotentialStoreDetail', { compete_company_id: item.id })}
            />
          )}
        />
      </View>
    );
  }
}

const cardOf = ({ certify_status, ...store }: PotentialStore) => ({
  ...store,
  person_name: store.person,
  comp_name: store.name,
  comp_id: linkedMerchant(store),
});

const styles = StyleSheet.create({
  head: {
    minHeight: topHeight + HEAD_HEIGHT,
    justifyContent: 'space-between',
    backgroundColor: colors.slate,
  },
  sort: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    paddingHorizontal: 16,
  },
  sortText: { fontSize: 12, color: colors.white },
  list: { gap: 8, paddingHorizontal: 8, paddingBottom: 34 },
  count: { paddingTop: 12, paddingHorizontal: 8, fontSize: 12, color: colors.grey },
});

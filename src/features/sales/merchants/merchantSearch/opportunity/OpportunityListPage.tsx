import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { TabStrip } from '#/features/sales/blocks/TabStrip';
import { Answer } from '#/shell/common/Answer';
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
import { loadSortItems, type Sort } from './sortItems';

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

interface Totals {
  total?: number;
  converted?: number;
}

interface State {
  kind: Kind;
  isSorting: boolean;
}

/** Shops that may become merchants, and merchants that are about to leave. */
export default class OpportunityListPage extends PageBase<object, State> {
  override state: State = { kind: 'danger', isSorting: false };

  private readonly sorts = new Answer(loadSortItems);
  private readonly lists = { danger: this.listOf('danger'), opportunity: this.listOf('opportunity') };

  /** Its choice is the order; until there is one the usual order counts. */
  private listOf(kind: Kind) {
    return new PagedList<PotentialStore, Sort | undefined, Totals>({
      idOf: ({ id }) => id,
      load: async ({ pageNum }, chosen) => {
        const { items, usual } = await this.sorts.known();
        const choice = chosen ?? usual;
        const [item, direction] = choice;
        if (items.length === 0) return [];
        const {
          total,
          totalv: converted = 0,
          companines,
        } = await getOpportunityStoreList({
          compete_type: kinds[kind].type,
          page: pageNum,
          sort_name: '9',
          sort_type: items[item].menu[direction].value,
        });
        return { rows: companines, choice, rest: { total, converted } };
      },
    });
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
    const list = this.lists[this.state.kind];
    const [oldItem, oldDirection] = list.choice ?? [];
    this.setState({ isSorting: false });
    if (item !== oldItem || direction !== oldDirection) list.show([item, direction]);
  };

  private readonly toggleSorts = () => this.setState(({ isSorting }) => ({ isSorting: !isSorting }));

  private renderSort() {
    const { kind, isSorting } = this.state;
    const { items = [], usual } = this.sorts.value ?? {};
    const sort = this.lists[kind].choice ?? usual;
    if (items.length === 0 || !sort) return null;
    const [item, direction] = sort;
    const { name, menu } = items[item];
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
          selectList={items}
          activeSelect={sort}
          onSelect={this.chooseSort}
          onClose={this.toggleSorts}
        />
      </>
    );
  }

  override render() {
    const { kind } = this.state;
    const { total = '-', converted = '-' } = this.lists[kind].rest ?? {};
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

import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { TabStrip } from '#/features/sales/blocks/TabStrip';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { Icon } from '#/ui/common/icons/Icon';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { commonStyles } from '#/ui/sales/commonStyles';
import { MultiSelectModal } from '#/ui/sales/multiSelect/MultiSelectModal';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { linkedMerchant, type PotentialStore } from './operations';
import { type Kind, kinds, potentialStores } from './PotentialStores';

const tabs = (Object.keys(kinds) as Kind[]).map(key => ({ key, title: kinds[key].title }));

/** Of the title bar, the tabs and the sort button; the sort menu opens below them. */
const HEAD_HEIGHT = 115;

interface State {
  isSorting: boolean;
}

/** Shops that may become merchants, and merchants that are about to leave. */
export default class OpportunityListPage extends PageBase<object, State> {
  override state: State = { isSorting: false };

  private readonly stores = potentialStores.get();

  override componentDidMount() {
    this.stores.list.refresh();
  }

  private readonly chooseSort = (item: number, direction: number) => {
    const { list } = this.stores;
    const [oldItem, oldDirection] = list.choice ?? [];
    this.setState({ isSorting: false });
    if (item !== oldItem || direction !== oldDirection) list.show([item, direction]);
  };

  private readonly toggleSorts = () => this.setState(({ isSorting }) => ({ isSorting: !isSorting }));

  private renderSort() {
    const { isSorting } = this.state;
    const { items = [], usual } = this.stores.sorts.value ?? {};
    const sort = this.stores.list.choice ?? usual;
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

  private readonly renderStore = ({ item }: { item: PotentialStore }) => (
    <StoreListCard
      needShowCard={false}
      info={cardOf(item)}
      goDetail={() => this.goPage('PotentialStoreDetail', { compete_company_id: item.id })}
    />
  );

  override render() {
    const { kind, list, show } = this.stores;
    const { total = '-', converted = '-' } = list.rest ?? {};
    return (
      <View style={commonStyles.page}>
        <View style={styles.head}>
          <NavigationBar title="危险&商机" />
          <TabStrip styleType="dark" tabs={tabs} activeTab={kind} updateTab={key => show(key as Kind)} />
          {this.renderSort()}
        </View>
        <SalesList
          key={kind}
          list={list}
          loadAllText="没有更多内容了"
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <Text style={styles.count}>
              {`商户总数: ${total}${kind === 'danger' ? ` 商户转化数：${converted}` : ''}`}
            </Text>
          }
          renderItem={this.renderStore}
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

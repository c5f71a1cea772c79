import { StyleSheet, Text, View } from 'react-native';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { lockPriceOperations } from './operations';
import type { LockPriceStoreEntry } from './records';

const { getLockPriceRecord } = callsOf(lockPriceOperations);

interface Params {
  companyId: Id;
  store?: LockPriceStoreEntry;
}

const renderGoods = ({ item }: { item: GoodsSku }) => (
  <ProductItem type="store_report" data={item} showLine />
);

/** The goods that a merchant wishes to buy at a guaranteed price. Managers, who bring `store`, only look at them. */
export default class LockPricePage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly store: LockPriceStoreEntry | undefined = this.params?.store;
  private readonly reports = new PagedList<GoodsSku>({
    load: ({ offset, pageSize: limit }) => getLockPriceRecord({ company_id: this.companyId, limit, offset }),
  });

  override componentDidMount() {
    this.checkParams(['companyId'], () => this.reports.refresh());
  }

  private readonly report = () =>
    this.goPage('ViewRecommendSearch', {
      companyId: this.companyId,
      isReport: true,
    });

  private renderTitle({ company_name, company_id }: LockPriceStoreEntry) {
    return (
      <View style={styles.title}>
        <Text style={styles.name} numberOfLines={1}>
          {company_name}
        </Text>
        <Text style={styles.id}>{company_id}</Text>
      </View>
    );
  }

  private renderEmpty() {
    if (this.store) return <Text style={[styles.empty, styles.light]}>当前商户暂无记录</Text>;
    return (
      <View style={styles.invitation}>
        <Text style={styles.empty}>当前商户暂无记录</Text>
        <Text style={styles.hint}>如商户有期望的保价购商品，请尽快提报~</Text>
        <Button type="primary" width={160} height={44} onPress={this.report}>
          新增提报
        </Button>
      </View>
    );
  }

  override render() {
    const { store } = this;
    return (
      <SalesPage
        title={store ? this.renderTitle(store) : '保价购提报'}
        style={styles.white}
        right={!store && this.reports.rows.length > 0 ? '新增提报' : undefined}
        onPressRight={this.report}
      >
        <SalesList
          list={this.reports}
          style={styles.list}
          emptyText={this.renderEmpty()}
          ItemSeparatorComponent={null}
          renderItem={renderGoods}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  list: { flex: 1 },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  id: { fontSize: 12, color: colors.grey },
  invitation: { alignItems: 'center' },
  empty: { marginTop: 120, fontSize: 16, textAlign: 'center', color: colors.darkGrey },
  light: { color: colors.lightGrey },
  hint: { marginTop: 8, marginBottom: 24, fontSize: 12, color: colors.grey },
});

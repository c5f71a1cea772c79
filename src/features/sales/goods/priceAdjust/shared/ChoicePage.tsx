import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Answers } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { GoodsUnits } from './GoodsUnits';
import { PayerNote } from './PayerNote';
import { PricesPage } from './PricesPage';
import type { PricedUnit, PriceParams } from './prices';

interface Params extends PriceParams, Answers<object> {}

/** The goods whose price may be changed, for a request that asks for one, to begin one, or to raise many. */
export default class ChoicePage extends PricesPage<Params> {
  private readonly list = new PagedList<PricedUnit[], undefined, { isOffered: boolean }>({
    end: 'first answer',
    load: async () => {
      const rows = await this.prices.offered();
      return { rows, rest: { isOffered: rows !== undefined } };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly openSearch = async () => {
    const { routes, params } = this.prices;
    this.report('openSearch');
    if (this.isChooser) {
      const found = await this.askPage(routes.search, params);
      if (found) this.handBack(found);
    } else this.goPage(routes.search, params);
  };

  private readonly openBatch = () => {
    const { routes, params } = this.prices;
    const dataList = this.list.rows.flat().map(({ record }) => record);
    this.goPage(routes.batch, { ...params, dataList });
  };

  override render() {
    const isOffered = this.list.rest?.isOffered;
    return (
      <SalesPage title="选择调价商品">
        <PayerNote prices={this.prices} />
        <TouchableOpacity accessibilityRole="search" style={styles.search} onPress={this.openSearch}>
          <StaticIcon icon="icon/new/icon_search" size={14} />
          <Text style={styles.hint}>请输入想要搜索的商品名称</Text>
        </TouchableOpacity>
        {isOffered && !this.isChooser && (
          <View style={styles.batch}>
            <Text style={styles.note}>以下商品可尝试调高价格</Text>
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={12}
              style={styles.link}
              onPress={this.openBatch}
            >
              <Text style={styles.linkText}>批量调高</Text>
              <CommonIcon name="ic_arrow_right" size={12} color={colors.blue} />
            </TouchableOpacity>
          </View>
        )}
        {isOffered !== false && (
          <SalesList
            list={this.list}
            emptyText="暂无数据"
            ItemSeparatorComponent={null}
            renderItem={({ item }) => <GoodsUnits units={item} onAdjust={this.adjust} />}
          />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    marginVertical: 8,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: colors.white,
  },
  hint: { fontSize: 14, color: colors.hint },
  batch: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 16,
  },
  note: { fontSize: 12, color: colors.grey },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: { fontSize: 14, color: colors.blue },
});

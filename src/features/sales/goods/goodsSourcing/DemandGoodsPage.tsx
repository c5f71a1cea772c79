import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import type { GoodsSku } from '#/features/sales/blocks/goods/records';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PressWeight } from '#/platform/takingPresses';
import { PagedList } from '#/shell/common/PagedList';
import { useSubmission } from '#/shell/common/useSubmission';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { SearchBar } from '#/ui/sales/searchBars/SearchBar';
import { goodsSourcingOperations } from './operations';

const { listDemandSku, searchGoods, addDemandSku, delDemandSku } = callsOf(goodsSourcingOperations);

interface Params {
  poi_id: Id;
}

/** The goods that a place needs. A search finds more of them. */
export default class DemandGoodsPage extends PageBase<Params> {
  private readonly poi_id = this.getParam('poi_id');
  private readonly needed = new PagedList<GoodsSku>({
    end: 'first answer',
    idOf: ({ sku_id }) => sku_id,
    load: () => listDemandSku({ poi_id: this.poi_id }),
  });
  private readonly search = new KeywordSearch<GoodsSku>({
    scope: undefined,
    end: 'first answer',
    load: (_, { keyword }) => searchGoods({ poi_id: this.poi_id, keyword }),
  });

  override componentDidMount() {
    this.checkParams(['poi_id'], () => {
      // Its rows also tell what is needed of the goods that a search has found.
      this.keepFresh(this.needed);
      this.needed.refresh();
    });
  }

  private readonly toggle = async ({ sku_id = '' }: GoodsSku, isNeeded: boolean) => {
    const goods = { poi_id: this.poi_id, sku_ids: [sku_id] };
    await (isNeeded ? delDemandSku(goods) : addDemandSku(goods));
    nativeBridge.showToast(isNeeded ? '删除成功' : '添加成功', 'success');
    this.needed.reload();
  };

  private readonly renderGoods = ({ item }: { item: GoodsSku }) => (
    <DemandRow goods={item} needed={this.needed} onToggle={this.toggle} />
  );

  override render() {
    const { isBlank, list } = this.search;
    return (
      <SalesPage title="需求商品">
        <SearchBar
          style={styles.bar}
          placeholder="搜索要添加的商品"
          onChange={this.search.type}
          onSubmit={() => this.search.search()}
        />
        {isBlank ? (
          <SalesList list={this.needed} emptyText="暂无需求商品" renderItem={this.renderGoods} />
        ) : (
          <SalesList list={list} emptyText="没有找到相关商品" renderItem={this.renderGoods} />
        )}
      </SalesPage>
    );
  }
}

interface RowProps {
  goods: GoodsSku;
  needed: PagedList<GoodsSku>;
  onToggle: (goods: GoodsSku, isNeeded: boolean) => Promise<void>;
}

const DemandRow = observer(({ goods, needed, onToggle }: RowProps) => {
  // Other goods needn't wait for these.
  const { submit } = useSubmission(onToggle);
  const isNeeded = needed.rows.some(({ sku_id }) => same(sku_id, goods.sku_id));
  return (
    <View style={styles.row}>
      <GoodsLine
        image={goods.sku_img}
        size={48}
        name={goods.sku_name}
        right={
          // It has just added the goods, and must not take them out again.
          <PressWeight value={isNeeded ? 'final' : 'normal'}>
            <Button
              type={isNeeded ? 'default' : 'outlined'}
              size="small"
              width={64}
              height={28}
              style={isNeeded && styles.remove}
              onPress={() => submit(goods, isNeeded)}
            >
              {isNeeded ? '删除' : '添加'}
            </Button>
          </PressWeight>
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { marginBottom: 12, backgroundColor: colors.white },
  row: { padding: 16, backgroundColor: colors.white },
  remove: { borderWidth: 1, borderColor: colors.lightGrey },
});

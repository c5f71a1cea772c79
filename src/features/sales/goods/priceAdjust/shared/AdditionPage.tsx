import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import type { Answers } from '#/platform/navigation';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { SearchBar } from '#/ui/sales/searchBars/SearchBar';
import { GoodsUnits } from './GoodsUnits';
import { PayerNote } from './PayerNote';
import { PricesPage } from './PricesPage';
import type { PricedUnit, PriceParams } from './prices';
import { SummaryBar } from './SummaryBar';

interface Params extends PriceParams, Answers<object[]> {}

interface State {
  /** In the order in which they were ticked, whichever search found them. */
  ticked: readonly PricedUnit[];
}

/** Finds goods to raise together with others. */
export default class AdditionPage extends PricesPage<Params, State> {
  override state: State = { ticked: [] };

  private readonly search = new KeywordSearch<PricedUnit[]>({
    scope: undefined,
    end: 'first answer',
    emptyToast: '关键字不能为空',
    load: ({ pageSize: limit, offset }, { keyword: keywords }) =>
      this.prices.search({ limit, offset, keywords }),
  });

  private isTicked({ ssu_id }: PricedUnit) {
    return this.state.ticked.some(unit => unit.ssu_id === ssu_id);
  }

  private tick(unit: PricedUnit) {
    this.report('tick', { ssu_id: unit.ssu_id });
    this.setState(({ ticked }) => {
      const others = ticked.filter(({ ssu_id }) => ssu_id !== unit.ssu_id);
      return { ticked: others.length < ticked.length ? others : [...ticked, unit] };
    });
  }

  private readonly renderTick = (unit: PricedUnit) => {
    const isTicked = this.isTicked(unit);
    return (
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={unit.card.title}
        aria-checked={isTicked}
        hitSlop={{ right: 20 }}
        style={styles.tick}
        onPress={() => this.tick(unit)}
      >
        <CommonIcon name={isTicked ? 'ic_radio' : 'ic_radio_unchecked'} size={16} color={colors.blue} />
      </TouchableOpacity>
    );
  };

  private readonly take = () => {
    this.report('takeTicked');
    this.handBack(this.state.ticked.map(({ record }) => record));
  };

  override render() {
    const { ticked } = this.state;
    return (
      <SalesPage title="添加商品" style={{ backgroundColor: colors.white }} hasInput={ticked.length > 0}>
        <PayerNote prices={this.prices} />
        <SearchBar
          style={styles.bar}
          placeholder="请输入想要搜索的商品"
          inputProps={{ autoFocus: true }}
          onChange={this.search.type}
          onSubmit={() => {
            this.report('searchToAdd');
            this.search.search();
          }}
        />
        <View style={styles.found}>
          {!this.search.isBlank && (
            <SalesList
              list={this.search.list}
              emptyText="很抱歉，暂时没有相关内容"
              ItemSeparatorComponent={null}
              renderItem={({ item }) => <GoodsUnits units={item} before={this.renderTick} />}
            />
          )}
        </View>
        <SummaryBar button="添加商品" disabled={ticked.length === 0} onPress={this.take}>
          <Text>
            已选择 <Text style={styles.count}>{ticked.length}</Text> 件
          </Text>
        </SummaryBar>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  bar: { marginTop: 5, backgroundColor: colors.white },
  found: { flex: 1 },
  tick: { alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 16 },
  count: { color: colors.blue },
});

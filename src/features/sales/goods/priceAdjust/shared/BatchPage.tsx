import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PressWeight } from '#/platform/takingPresses';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { SalesPage } from '#/shell/sales/SalesPage';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { FlatList } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { askPercent } from './askPercent';
import { earningsOf, isChanged, problemOf, raisedBy, withUnits } from './batch';
import { PayerNote } from './PayerNote';
import { PricesPage } from './PricesPage';
import { inCents, money, type NewPrice, type PricedUnit, type PriceParams } from './prices';
import { RaiseCard } from './RaiseCard';
import { SummaryBar } from './SummaryBar';

/** What was typed for a unit, and which one it is if the page didn't begin with it. */
interface Typed {
  price: string;
  added?: object;
}

interface State {
  prices: readonly NewPrice[];
}

/** Raises the prices of many goods at once. */
export default class BatchPage extends PricesPage<PriceParams, State> {
  override state: State = { prices: [] };

  private readonly load = async () => {
    const units = await this.prices.batch();
    // A new login loads again, and must not take what was typed before.
    if (this.state.prices.length > 0) return;
    // All sizes of an item may be there at first.
    const [prices] = withUnits([], units, 'ssu_id');
    this.setState({ prices }, this.keepPrices);
  };

  private batchWith(units: readonly PricedUnit[]) {
    const [prices, repeated] = withUnits(this.state.prices, units, this.prices.key);
    const names = repeated.map(({ card }) => card.title);
    if (names.length > 0) nativeBridge.showToast(`不允许重复添加相同商品：${names.join('、')}`);
    return prices;
  }

  private readonly keepPrices = () => {
    const begun = new Set(this.state.prices.map(({ unit }) => unit));
    const typedFor = ({ unit, price }: NewPrice): Typed => ({
      price,
      added: begun.has(unit) ? undefined : unit.record,
    });
    this.keepInput<Record<Id, Typed>>(
      `raised prices for ${this.owner}`,
      () =>
        Object.fromEntries(this.state.prices.map(raised => [String(raised.unit.ssu_id), typedFor(raised)])),
      typed =>
        this.setState(({ prices }) => {
          const added = Object.values(typed).flatMap(entry => entry?.added ?? []);
          const [all] = withUnits(prices, added.map(this.prices.unitOf), this.prices.key);
          return {
            prices: all.map(({ unit, price }) => ({
              unit,
              price: typed[String(unit.ssu_id)]?.price ?? price,
            })),
          };
        }),
    );
  };

  private type({ ssu_id }: PricedUnit, price: string) {
    this.setState(({ prices }) => ({
      prices: prices.map(raised => (raised.unit.ssu_id === ssu_id ? { ...raised, price } : raised)),
    }));
  }

  private readonly add = async () => {
    const { routes, params, unitOf } = this.prices;
    this.report('addGoods');
    const records = await this.askPage(routes.addition, params);
    if (records) this.setState({ prices: this.batchWith(records.map(unitOf)) });
  };

  private readonly raiseAll = async () => {
    this.report('raiseAll');
    const percent = await askPercent(this.report);
    if (percent !== undefined) this.setState(({ prices }) => ({ prices: raisedBy(percent, prices) }));
  };

  private readonly submit = submitOnce(async () => {
    this.report('submitBatch');
    const prices = this.state.prices.map(raised => ({ ...raised, price: inCents(raised) }));
    await nativeBridge.showToast(await this.prices.raise(prices), 'success');
    this.finishPage();
  });

  private readonly renderPrice = ({ item }: { item: NewPrice }) => (
    <RaiseCard
      raised={item}
      report={click => this.report(click, { ssu_id: item.unit.ssu_id })}
      onType={price => this.type(item.unit, price)}
    />
  );

  private readonly renderBatch = () => {
    const { prices } = this.state;
    return (
      <>
        <FlatList
          data={prices}
          keyExtractor={({ unit }) => String(unit.ssu_id)}
          ListHeaderComponent={
            <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={this.add}>
              <CommonIcon name="ic_add" size={16} color={colors.blue} />
              <Text style={styles.link}>添加商品</Text>
            </TouchableOpacity>
          }
          ListEmptyComponent={<Text style={styles.empty}>很抱歉，暂时没有相关内容</Text>}
          renderItem={this.renderPrice}
        />
        <PressWeight value="final">
          <SummaryBar
            hint="修改需要上调的商品价格"
            button="提交申请"
            disabled={prices.some(problemOf) || !prices.some(isChanged)}
            onPress={this.submit}
          >
            <Text>
              预计收益：<Text style={styles.earnings}>{money(earningsOf(prices))}</Text>
            </Text>
          </SummaryBar>
        </PressWeight>
      </>
    );
  };

  override render() {
    return (
      <SalesPage
        title="批量调高"
        style={{ backgroundColor: colors.white }}
        hasInput={this.state.prices.some(isChanged)}
        right="全部上调%"
        onPressRight={this.raiseAll}
      >
        <PayerNote prices={this.prices} />
        <AnswerView isLasting load={this.load}>
          {this.renderBatch}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 48,
    marginBottom: 12,
    backgroundColor: colors.white,
  },
  link: { paddingVertical: 8, fontSize: 14, color: colors.blue },
  empty: { paddingVertical: 90, fontSize: 14, textAlign: 'center', color: colors.grey },
  earnings: { fontWeight: 'bold', color: colors.vermilion },
});

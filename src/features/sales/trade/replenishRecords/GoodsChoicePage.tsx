import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { ensureBankCard } from '#/features/sales/earnings/bankCards/shared/bankCard';
import type { Id } from '#/platform/navigation';
import { money } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { ClaimField } from './ClaimField';
import { type ClaimedLine, costOf, sumOf, typedFigure } from './claim';
import { GoodsRow } from './GoodsRow';
import { LineCard } from './LineCard';
import { type ReplenishOrderLine, replenishRecordOperations } from './operations';

const { fetchReplenishOrderDetailList } = callsOf(replenishRecordOperations);

interface ChoiceLine extends ClaimedLine {
  isChosen?: boolean;
}

interface Params {
  companyId: Id;
  orderId: Id;
}

interface State {
  lines: readonly ChoiceLine[];
}

const priceOf = ({ oi_price_for_replenish }: ReplenishOrderLine) =>
  Number(oi_price_for_replenish?.origin_price) || 0;
const dueOf = (line: ChoiceLine) => costOf(line.weight, priceOf(line));

/** Chooses which goods of an order the salesperson buys for the merchant, and how much of them. */
export default class GoodsChoicePage extends PageBase<Params, State> {
  override state: State = { lines: [] };

  private readonly isKnown = this.checkParams(['companyId', 'orderId']);
  private readonly keys = { companyId: this.getParam('companyId'), orderId: this.getParam('orderId') };

  private readonly load = async () => {
    const { companyId: company_id, orderId: order_id } = this.keys;
    const { order_item = [] } = await fetchReplenishOrderDetailList({ company_id, order_id });
    this.setState({ lines: order_item.map(line => ({ ...line, weight: '' })) }, this.keepLines);
  };

  private readonly keepLines = () =>
    this.keepInput<Record<Id, Pick<ChoiceLine, 'isChosen' | 'weight'>>>(
      `goods to buy for ${this.keys.orderId}`,
      () =>
        Object.fromEntries(
          this.state.lines.map(({ oi_id, isChosen, weight }) => [oi_id, { isChosen, weight }]),
        ),
      typed =>
        this.setState(({ lines }) => ({ lines: lines.map(line => ({ ...line, ...typed[line.oi_id] })) })),
    );

  private change(changed: ChoiceLine, by: Partial<ChoiceLine>) {
    this.setState(({ lines }) => ({
      lines: lines.map(line => (line.oi_id === changed.oi_id ? { ...line, ...by } : line)),
    }));
  }

  private choose(line: ChoiceLine) {
    if (priceOf(line) > 0) this.change(line, { isChosen: !line.isChosen });
    else nativeBridge.showToast('该商品为赠品，不能进行补货');
  }

  private type(line: ChoiceLine, text: string) {
    let weight = typedFigure(text);
    if (Number(weight) > Number(line.sku_total_num)) {
      nativeBridge.showToast('单商品补货量禁止大于订购量');
      weight = '';
    }
    this.change(line, { weight });
  }

  private get chosen() {
    return this.state.lines.filter(({ isChosen }) => isChosen);
  }

  private readonly goOn = async () => {
    const lines = this.chosen;
    if (lines.some(({ weight }) => !Number(weight))) nativeBridge.showToast('请补全补货量信息');
    else if (!(await ensureBankCard(this))) return;
    else if (await this.askPage('ViewFillReplenishInfo', { ...this.keys, lines })) this.finishPage();
  };

  private readonly renderLine = (line: ChoiceLine) => {
    const { oi_id, isChosen = false, sku_total_num = '', price_unit = '', sku_total = '' } = line;
    return (
      <LineCard key={oi_id}>
        <View style={styles.goods}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isChosen }}
            accessibilityLabel={line.sku_name}
            style={styles.tick}
            onPress={() => this.choose(line)}
          >
            <StaticIcon icon={isChosen ? 'icon/dot_sel' : 'icon/icon_dan'} size={18} />
          </TouchableOpacity>
          <View style={styles.texts}>
            <GoodsRow image={line.item_pic} name={line.sku_name} units={line.ssu}>
              <Text style={styles.text}>
                <Text style={styles.tag}> 订 </Text>
                {` ${sku_total_num}${price_unit}/${money(sku_total)}`}
              </Text>
            </GoodsRow>
          </View>
        </View>
        <View style={styles.entry}>
          <Text style={styles.text}>{`结算单价：￥${money(priceOf(line))}/${price_unit}`}</Text>
          <ClaimField
            label="补货量："
            unit={isChosen ? line.price_unit : undefined}
            value={line.weight}
            onChange={isChosen ? text => this.type(line, text) : undefined}
          />
        </View>
        <Text style={styles.due}>{`应收金额：￥${money(dueOf(line))}`}</Text>
      </LineCard>
    );
  };

  override render() {
    if (!this.isKnown) return null;
    const { chosen, state } = this;
    const { lines } = state;
    return (
      <FormPage
        title="申请补货"
        submitText={`应收总计金额￥${money(sumOf(chosen.map(dueOf)))}，去补货`}
        load={this.load}
        hasInput={chosen.length > 0}
        isComplete={chosen.length > 0}
        onSubmit={this.goOn}
      >
        {lines.length === 0 ? <EmptyPlaceholder /> : <View>{lines.map(this.renderLine)}</View>}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  goods: { flexDirection: 'row', alignItems: 'center' },
  tick: { margin: -16, padding: 16, marginRight: -4 },
  texts: { flex: 1 },
  text: { flexShrink: 1, fontSize: 12, color: colors.darkGrey },
  tag: { fontSize: 10, color: colors.white, backgroundColor: colors.orange },
  due: { fontSize: 14, color: colors.vermilion },
  entry: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});

import { StyleSheet, Text, View } from 'react-native';
import { FieldCard } from '#/features/sales/blocks/formRows/FieldCard';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { lastDigits, loadBankCard } from '#/features/sales/earnings/bankCards/shared/bankCard';
import { isEmpty, replaceAt } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { money } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { VisitPhotoPicker } from '#/shell/sales/photos/VisitPhotoPicker';
import { colors } from '#/ui/common/theme/colors';
import { Form } from '#/ui/sales/Form';
import { Item } from '#/ui/sales/formRows/Item';
import { openCashier } from '../afterSales/shared/collectPayment';
import { AmountRow } from './AmountRow';
import { ClaimField } from './ClaimField';
import { type ClaimedLine, costOf, ERRAND_FEE, sumOf, typedFigure } from './claim';
import { GoodsRow } from './GoodsRow';
import { LineCard } from './LineCard';
import { replenishRecordOperations } from './operations';

const { submitReplenishApply } = callsOf(replenishRecordOperations);

const SHORTEST_REMARK = 8;

interface Params extends Answers<true> {
  companyId: Id;
  orderId: Id;
  lines: readonly ClaimedLine[];
}

interface State {
  /** What the salesperson has paid for one unit of each line. */
  prices: readonly string[];
  images: string[];
  remark: string;
}

/** Claims what a salesperson has paid for goods that an order lacked. */
export default class ClaimPage extends PageBase<Params, State> {
  private readonly isKnown = this.checkParams(['companyId', 'orderId', 'lines']);
  private readonly lines: readonly ClaimedLine[] = this.getParam('lines') || [];
  private readonly keys = { companyId: this.getParam('companyId'), orderId: this.getParam('orderId') };

  override state: State = { prices: this.lines.map(() => ''), images: [], remark: '' };

  override componentDidMount() {
    this.keepState(`claim for goods ${this.keys.orderId}/${this.lines.map(({ oi_id }) => oi_id)}`);
  }

  private get costs() {
    return this.lines.map(({ weight }, index) => costOf(weight, this.state.prices[index]));
  }

  private get missing() {
    const { prices, images, remark } = this.state;
    if (prices.includes('')) return '请补全购买单价信息';
    if (images.length === 0) return '请上传购买凭证';
    return remark.trim().length < SHORTEST_REMARK ? '请填写问题描述且不少于8个字符' : undefined;
  }

  private readonly submit = async () => {
    const { missing } = this;
    if (missing) {
      nativeBridge.showToast(missing);
      return;
    }
    const { prices, images, remark } = this.state;
    const { companyId, orderId } = this.keys;
    const { url, replenish_order_id } = await submitReplenishApply({
      order_id: orderId,
      company_id: companyId,
      remark: remark.trim(),
      images,
      order_item_list: this.lines.map(({ oi_id, sku_name, weight, oi_price_for_replenish = {} }, index) => ({
        oi_id,
        sku_name,
        omc_order_id: oi_price_for_replenish.omc_order_id,
        omc_order_item_id: oi_price_for_replenish.omc_order_item_id,
        origin_price: oi_price_for_replenish.origin_price,
        weight: Number(weight),
        saler_price: Number(prices[index]),
      })),
    });
    this.tellAsker(true);
    this.finishPage('ViewReplenishRecordDetail', { ...this.keys, replenishOrderNo: replenish_order_id });
    if (url) await openCashier(this, url);
  };

  private readonly renderLine = (line: ClaimedLine, index: number) => {
    const { prices } = this.state;
    return (
      <LineCard key={line.oi_id}>
        <GoodsRow image={line.item_pic} name={line.sku_name} units={line.ssu} />
        <View style={styles.entry}>
          <Text style={styles.text}>{`补货量：${line.weight}${line.price_unit ?? ''}`}</Text>
          <ClaimField
            label="购买单价："
            sign="￥"
            value={prices[index]}
            onChange={text => this.setState({ prices: replaceAt(prices, index, typedFigure(text)) })}
          />
        </View>
        <Text style={styles.cost}>{`购买金额：￥${money(this.costs[index])}`}</Text>
      </LineCard>
    );
  };

  override render() {
    if (!this.isKnown) return null;
    const { prices, images, remark } = this.state;
    const cost = sumOf(this.costs);
    const total = cost > 0 ? cost + ERRAND_FEE : 0;
    return (
      <FormPage
        title="填写补货信息"
        submitText={`报销总计￥${money(total)}，提交报销单`}
        hasInput={![...prices, images, remark].every(isEmpty)}
        isComplete
        onSubmit={this.submit}
        footer={
          cost > 0 && (
            <View style={styles.costs}>
              <AmountRow label="购买金额" amount={cost} />
              <AmountRow label="跑腿费" amount={ERRAND_FEE} />
            </View>
          )
        }
      >
        <FieldCard title="请填写问题描述">
          <Form.TextArea
            showIcon={false}
            placeholder="请输入8-100个字的内容"
            maxLength={100}
            value={remark}
            onGetText={text => this.setState({ remark: text })}
          />
        </FieldCard>
        <FieldCard title="请上传购买凭证">
          <VisitPhotoPicker
            desc="需要补货商品照片及具有清晰价格的票据"
            descStyle={styles.hint}
            value={images}
            onChange={ids => this.setState({ images: ids })}
          />
        </FieldCard>
        <View>{this.lines.map(this.renderLine)}</View>
        <Text style={styles.notice}>报销总计不能超过应收总计1.5倍或30元</Text>
        <BankCardRow />
      </FormPage>
    );
  }
}

/** Where the money goes that is claimed. */
const BankCardRow = () => (
  <AnswerView height={52} load={() => loadBankCard()}>
    {card => (
      <Item
        title="报销方式"
        value={card?.depositBank && `${card.depositBank}储蓄卡(${lastDigits(card)})`}
        labelLines={2}
      />
    )}
  </AnswerView>
);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  text: { flexShrink: 1, fontSize: 12, color: colors.darkGrey },
  cost: { fontSize: 14, color: colors.vermilion },
  // The row of photos is as wide as its content: only a width lets the text wrap.
  hint: { width: 190, fontSize: 12, lineHeight: 18 },
  notice: { paddingHorizontal: 16, fontSize: 12, lineHeight: 18, color: colors.grey },
  costs: { gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: colors.white },
});

import { StyleSheet, Text } from 'react-native';
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { GoodsCard } from '#/features/sales/blocks/formRows/GoodsCard';
import { type Reason, ReasonRow } from '#/features/sales/blocks/formRows/ReasonRow';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { loading } from '#/shell/common/loading';
import { fixedPrice } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { addPageTracer, setPageName } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { goodsOf, subjectOf } from '../goods';
import { afterSalesOperations } from '../operations';
import { ProofRows } from '../ProofRows';
import type { AfterSaleApplyItem, AfterSaleOptions, ReasonAnswer } from '../records';
import { caseKinds } from '../shared/records';
import { NoticedForm } from './NoticedForm';
import { exchangeOperations } from './operations';
import { QuantityRow } from './QuantityRow';

const { getReturnReason, afsBeforeCreate, afsEdit } = callsOf(afterSalesOperations);
const { afsCreate, exchangeGoodsIfPick } = callsOf(exchangeOperations);

interface Params extends Answers<true> {
  item: AfterSaleApplyItem;
  from?: string;
}

interface State {
  reason: readonly Reason[];
  /** As it stands in its field; it counts once the keyboard has closed. */
  typed: string;
  quantity: string;
  way: readonly Id[];
  payment: readonly Id[];
  images: string[];
  remark: string;
}

/** Applies for an exchange or a replenishment that the salesperson carries out, or approves one that was asked for. */
export default class ExchangePage extends PageBase<Params, State> {
  override state: State = {
    reason: [],
    typed: '',
    quantity: '',
    way: [],
    payment: [],
    images: [],
    remark: '',
  };

  private readonly isKnown = this.checkParams(['item']);
  private readonly item: AfterSaleApplyItem = this.params?.item ?? {};
  private readonly isExchange = Number(this.item.business_type) === caseKinds.exchange;
  private readonly word = this.isExchange ? '换' : '补';
  private readonly pageName = this.isExchange ? 'ViewExchangeGoods' : 'ViewReplenishGoods';
  private readonly line = {
    order_id: this.item.order_id,
    company_id: this.item.company_id,
    business_type: this.item.business_type,
    order_item_id: this.item.oi_id,
  };
  private options: AfterSaleOptions = {};
  /** Whether the old goods are picked up follows from the quantity. */
  private readonly pickUp = new Answer((supply_num: string) => {
    const { order_id, company_id, order_item_id } = this.line;
    if (!this.isExchange || !supply_num) return undefined;
    return exchangeGoodsIfPick({ supply_num, order_item_id, order_id, company_id });
  });

  override componentDidMount() {
    setPageName(this, this.pageName);
    addPageTracer(this, { comp_id: this.item.company_id });
    this.keepFresh(this.pickUp);
    const name = `${this.pageName} ${subjectOf(this.item)}`;
    this.keepState(name, 'reason', 'typed', 'way', 'payment', 'images', 'remark').then(this.takeQuantity);
  }

  private readonly report = (control: keyof typeof salesClickIds.ViewExchangeGoods) => {
    const ids: Partial<typeof salesClickIds.ViewExchangeGoods> = salesClickIds[this.pageName];
    const id = ids[control];
    if (id) this.clickTrace(id, { comp_id: this.item.company_id });
  };

  private readonly load = async () => {
    const { return_id } = this.item;
    const [reasons, options] = await Promise.all([
      getReturnReason(),
      afsBeforeCreate(return_id ? { ...this.line, return_id } : this.line),
    ]);
    this.options = options;
    return reasons;
  };

  private readonly takeQuantity = () => {
    const { typed, quantity } = this.state;
    if (typed === quantity) return;
    this.setState({ quantity: typed });
    this.pickUp.show(typed);
  };

  private get isComplete() {
    const { reason, typed, quantity, way, payment, images, remark } = this.state;
    const required = [reason, way, images, remark, ...(this.isExchange ? [payment] : [])];
    return typed === quantity && Number(quantity) > 0 && required.every(answer => !isEmpty(answer));
  }

  /** 1 when the old goods are picked up, else 2. */
  private get takeType() {
    const { value: pickUp } = this.pickUp;
    if (!pickUp) return '';
    return pickUp.take_delivery ? 1 : 2;
  }

  private readonly submit = async () => {
    this.report('submit');
    const { reason, quantity, way, payment, images, remark } = this.state;
    if (this.isExchange) await loading.during(this.pickUp.known(quantity));
    const { return_id } = this.item;
    const { company_id, business_type, order_item_id } = this.line;
    const apply_reason = reason.at(-1)?.value;
    const [resend_type, payment_type = ''] = [way[0], payment[0]];
    if (return_id) {
      await afsEdit({
        company_id,
        return_id,
        resend_type,
        payment_type,
        approval_result: 1,
        business_type,
        remark,
        take_type: this.takeType,
        return_num: quantity,
        apply_reason,
        pics: images,
      });
      this.showResult({ return_id });
      return;
    }
    const filed = await afsCreate({
      ...this.line,
      resend_type,
      refund_payment_type: payment_type,
      take_type: this.takeType,
      items: [{ order_item_id, apply_num: quantity, apply_reason, company_remark: remark, pics: images }],
    });
    this.showResult(filed);
  };

  private showResult(filed: { return_id?: Id }) {
    this.tellAsker(true);
    this.finishPage('ViewApplySuccess', {
      from: this.params?.from,
      item: {
        ...this.item,
        ...goodsOf(this.item),
        ...filed,
        getType: this.takeType,
      },
      type: this.isExchange ? '3' : '4',
      isBeingMade: true,
    });
  }

  private readonly renderForm = ({ reasons = [] }: ReasonAnswer) => {
    const { reason, typed, way, payment, images, remark } = this.state;
    const { value: pickUp } = this.pickUp;
    const { allow_return_num = '', resend_type = [], refund_payment_type = [] } = this.options;
    return (
      <>
        <GoodsCard goods={goodsOf(this.item)} />
        <ReasonRow
          reasons={reasons}
          chosen={reason}
          onChange={chosen => {
            this.report('reason');
            this.setState({ reason: chosen });
          }}
        />
        <QuantityRow
          title={`应${this.word}货量`}
          placeholder={`请填写，最多可${this.word}${allow_return_num}`}
          unit={this.item.price_unit}
          value={typed}
          onChange={text => this.setState({ typed: fixedPrice(text) })}
          onFocus={() => this.report('volume')}
          onDone={this.takeQuantity}
        />
        <ChoiceCard
          heading={`${this.word}货方式`}
          must
          options={resend_type.map(({ id, name }) => ({ label: name, value: id }))}
          chosen={way}
          onChange={chosen => {
            this.report('method');
            this.setState({ way: chosen });
          }}
        />
        {pickUp?.take_delivery && <Text style={styles.memo}>{pickUp.take_delivery_memo}</Text>}
        {this.isExchange && refund_payment_type.length > 0 && (
          <ChoiceCard
            heading="退款方式"
            must
            options={refund_payment_type.map(({ id, name }) => ({ label: name, value: id }))}
            chosen={payment}
            onChange={chosen => this.setState({ payment: chosen })}
          />
        )}
        <ProofRows
          photoNote="具体要求看右上角注意事项"
          images={images}
          onChangeImages={ids => this.setState({ images: ids })}
          onUpload={() => this.report('upload')}
          remark={remark}
          onChangeRemark={text => this.setState({ remark: text })}
          onFocusRemark={() => this.report('description')}
        />
      </>
    );
  };

  override render() {
    if (!this.isKnown) return null;
    return (
      <NoticedForm
        title={`申请${this.word}货`}
        notice="repair"
        storageKey="ATTENTION_SHOW"
        variant={String(this.item.business_type)}
        onOpenNotice={() => this.report('attention')}
        submitText={`去${this.word}货`}
        load={this.load}
        hasInput={!Object.values(this.state).every(isEmpty)}
        isComplete={this.isComplete}
        onSubmit={this.submit}
        onBack={() => {
          this.report('back');
          this.goBack();
        }}
      >
        {this.renderForm}
      </NoticedForm>
    );
  }
}

const styles = StyleSheet.create({
  memo: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    color: colors.orange,
    backgroundColor: '#FFF0D9',
  },
});

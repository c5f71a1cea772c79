import { StyleSheet, Text } from 'react-native';
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { GoodsCard } from '#/features/sales/blocks/formRows/GoodsCard';
import { type Reason, ReasonRow } from '#/features/sales/blocks/formRows/ReasonRow';
import { popupCard } from '#/features/sales/blocks/popupCard';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { type Figure, money } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { fixedPrice } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { goodsOf, subjectOf } from '../goods';
import { NumberRow } from '../NumberRow';
import { afterSalesOperations } from '../operations';
import { ProofRows } from '../ProofRows';
import type { AfterSaleApplyItem, AfterSaleOptions, ReasonAnswer } from '../records';
import { caseKinds } from '../shared/records';
import { openFiledCase } from './openFiledCase';
import { promises } from './promises';

const { getReturnReason, afsBeforeCreate, calculateRefundAmount, promiseCompensateSubmit } =
  callsOf(afterSalesOperations);

/** How long somebody who types is waited for before the amount is asked for. */
const TYPING_MS = 1000;

/** What the amount follows from. */
interface Terms {
  quantity: string;
  /** How many times the price is paid. */
  ratio: string;
  payment: readonly Id[];
}

interface Params extends Answers<true> {
  item?: AfterSaleApplyItem;
  from?: string;
}

interface State extends Terms {
  promise?: Id;
  reason: readonly Reason[];
  images: string[];
  remark: string;
}

const isAbove = (value: string, maximum?: Figure) => !isEmpty(maximum) && Number(value) > Number(maximum);

/** Applies for what a merchant was promised when goods come late, short or spoilt. */
export default class PromisePage extends PageBase<Params, State> {
  override state: State = {
    promise: undefined,
    reason: [],
    quantity: '',
    ratio: '',
    payment: [],
    images: [],
    remark: '',
  };

  private readonly item: AfterSaleApplyItem = this.params?.item ?? {};
  private readonly line = {
    order_id: this.item.order_id,
    company_id: this.item.company_id,
    order_item_id: this.item.oi_id,
    business_type: this.item.business_type,
  };
  private options: AfterSaleOptions = {};
  private pause?: ReturnType<typeof setTimeout>;
  /** As the service works it out, once the terms are complete. */
  private readonly amount = new Answer((terms: Terms | undefined) => {
    const { quantity, ratio, payment = [] } = terms ?? {};
    if (!(Number(quantity) > 0 && Number(ratio) > 0 && payment.length > 0)) return undefined;
    return calculateRefundAmount({
      ...this.line,
      return_num: quantity,
      compensate_promise_ratio: ratio,
      refund_type: payment[0],
    });
  });

  override componentDidMount() {
    this.keepFresh(this.amount);
    this.untilUnmount(() => clearTimeout(this.pause));
    this.keepState(`promise for ${subjectOf(this.item)}`).then(() => this.changeTerms({}, 0));
  }

  private readonly load = async () => {
    const [reasons, options] = await Promise.all([getReturnReason(), afsBeforeCreate(this.line)]);
    this.options = options;
    return reasons;
  };

  private changeTerms(terms: Partial<Terms>, wait = TYPING_MS) {
    this.setState(before => ({ ...before, ...terms }));
    this.amount.show(undefined);
    clearTimeout(this.pause);
    this.pause = setTimeout(() => {
      const { quantity, ratio, payment } = this.state;
      this.amount.show({ quantity, ratio, payment });
    }, wait);
  }

  /** What is wrong with the terms, if anything is. */
  private get fault() {
    const { quantity, ratio } = this.state;
    if (!(Number(quantity) > 0)) return '赔付发起量必须大于0';
    if (isAbove(quantity, this.options.allow_return_num)) return '您输入的赔付发起量超过了可赔付最大量';
    if (!(Number(ratio) > 0)) return '赔付倍数必须大于0';
    if (isAbove(ratio, this.options.compensate_max_ratio)) return '您输入的赔付倍数超过了可赔付最大倍数';
    return undefined;
  }

  private readonly submit = async () => {
    if (this.fault) {
      nativeBridge.showToast(this.fault);
      return;
    }
    const { promise, reason, quantity, ratio, payment, images, remark } = this.state;
    const { order_id, oi_id, company_id } = this.item;
    const { id } = await promiseCompensateSubmit({
      ...this.line,
      oi_id,
      compensate_promise_type: promise,
      return_reason_class2_id: reason.at(-1)?.value,
      return_num: quantity,
      compensate_ratio: ratio,
      refund_type: payment[0],
      return_amount: this.amount.value?.compensate_amount,
      compensate_remark: remark,
      imgs: images,
    });
    const { name, pic, format } = goodsOf(this.item);
    await openFiledCase(this, '提交成功', 'ViewCompensateDetail', {
      companyId: company_id,
      item: { order_id, business_type: caseKinds.goodsCompensation, return_id: id, oi_id },
      itemDict: { name, pic, format },
      toDetail: true,
      from: this.params?.from,
    });
  };

  private readonly renderForm = ({ reasons = [] }: ReasonAnswer) => {
    const { promise, reason, quantity, ratio, payment, images, remark } = this.state;
    const { compensate_amount: amount } = this.amount.value ?? {};
    const { compensate_promise_type = [], refund_payment_type = [] } = this.options;
    return (
      <>
        <GoodsCard goods={goodsOf(this.item)} />
        <Item
          title="承诺赔类型"
          must
          showArrow
          placeholder="请选择"
          value={compensate_promise_type.find(({ id }) => id === promise)?.name}
          pickerData={compensate_promise_type.map(({ id, name }) => ({ label: name, value: id }))}
          pickerValue={promise === undefined ? undefined : [promise]}
          onPickerOk={([value]) => this.setState({ promise: value })}
        />
        <ReasonRow reasons={reasons} chosen={reason} onChange={chosen => this.setState({ reason: chosen })} />
        <NumberRow
          title="赔付发起量"
          value={quantity}
          onChangeText={text => this.changeTerms({ quantity: fixedPrice(text) })}
        />
        <NumberRow
          title="赔付倍数"
          value={ratio}
          onChangeText={text => this.changeTerms({ ratio: fixedPrice(text) })}
        />
        {refund_payment_type.length > 0 && (
          <ChoiceCard
            heading="赔付方式"
            must
            options={refund_payment_type.map(({ id, name }) => ({ label: name, value: id }))}
            chosen={payment}
            onChange={chosen => this.changeTerms({ payment: chosen }, 0)}
          />
        )}
        {this.amount.hasFailed ? (
          <LoadFailure height={44} onRetry={this.amount.refresh} />
        ) : (
          <Item
            title="赔付金额"
            value={isEmpty(amount) ? '' : `¥${money(amount)}`}
            placeholder="填写后自动计算"
          />
        )}
        <ProofRows
          images={images}
          onChangeImages={ids => this.setState({ images: ids })}
          remark={remark}
          onChangeRemark={text => this.setState({ remark: text })}
        />
      </>
    );
  };

  override render() {
    const answers = Object.values(this.state);
    return (
      <FormPage
        title="承诺赔付申请"
        action={{ name: '赔付规则', onPress: showPromises }}
        load={this.load}
        hasInput={!answers.every(isEmpty)}
        isComplete={![...answers, this.amount.value?.compensate_amount].some(isEmpty)}
        onSubmit={this.submit}
      >
        {this.renderForm}
      </FormPage>
    );
  }
}

const showPromises = () =>
  popupCard('赔付规则', () =>
    promises.map(({ title, text }) => (
      <Text key={title} style={styles.text}>
        <Text style={styles.title}>{`${title}\n`}</Text>
        {text}
      </Text>
    )),
  );

const styles = StyleSheet.create({
  title: { fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 13, lineHeight: 20, color: colors.darkGrey },
});

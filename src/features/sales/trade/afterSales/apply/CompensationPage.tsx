/*
 * Shows and sends the compensation form for one item, as a new case or, when the item carries a
 * `return_id`, as a change to that case. `load` fetches reasons, payment ways and, for a new case,
 * the limits; the first two reach `renderForm` as its argument, while the limits stay in `options`
 * on the instance. Inputs live in `state`, and `isComplete` tells the form page whether they
 * suffice. `submit` then checks them, picks `apply` or `sendAgain`, and opens the filed case.
 */
import { StyleSheet, Text } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { GoodsCard } from '#/features/sales/blocks/formRows/GoodsCard';
import { type Reason, ReasonRow } from '#/features/sales/blocks/formRows/ReasonRow';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { goodsOf, subjectOf } from '../goods';
import { NumberRow } from '../NumberRow';
import { afterSalesOperations } from '../operations';
import { ProofRows } from '../ProofRows';
import type {
  AfterSaleApplyItem,
  AfterSaleOptions,
  CaseOrder,
  PaymentAnswer,
  ReasonAnswer,
} from '../records';
import { caseKinds } from '../shared/records';
import { atMost, checkDecimal, checkRemark } from './checks';
import { openFiledCase } from './openFiledCase';
import { isOffered, RefundCard } from './RefundCard';

const { getReturnReason, getAllReturnPayment, afsBeforeCreate, compensateSubmitV2, afsEdit } =
  callsOf(afterSalesOperations);

/**
 * The payment way whose amount has to be a whole number.
 */
const COUPON = 1;

interface Params extends Answers<true> {
  item: AfterSaleApplyItem;
  formData: CaseOrder;
  from?: string;
}

interface State {
  /**
   * The last entry is the one that is sent, as `reason.at(-1)`.
   */
  reason: readonly Reason[];
  quantity: string;
  /** As it was typed. */
  amount: string;
  /** The chosen way of the refund, if any. */
  payment: readonly Id[];
  images: string[];
  remark: string;
}

/** Applies for a compensation, or sends one again that had to be changed. */
export default class CompensationPage extends PageBase<Params, State> {
  override state: State = { reason: [], quantity: '', amount: '', payment: [], images: [], remark: '' };

  /**
   * While this is false `render` draws nothing. The fields below still run without params, hence
   * their optional chaining and fallbacks.
   */
  private readonly isKnown = this.checkParams(['item', 'formData']);
  private readonly item: AfterSaleApplyItem = this.params?.item ?? {};
  private readonly isNew = !this.item.return_id;
  /**
   * The ids in `formData` come first; a missing or empty one falls back to the item's own.
   */
  private readonly order = {
    order_id: this.params?.formData?.order_id || this.item.order_id,
    company_id: this.params?.formData?.company_id || this.item.company_id,
  };
  /** What the service allows for these goods. */
  private options: AfterSaleOptions = {};

  override componentDidMount() {
    this.keepState(`compensation for ${subjectOf({ ...this.item, ...this.order })}`);
  }

  private readonly load = async () => {
    const { oi_id, business_type = caseKinds.compensation } = this.item;
    // The three requests run side by side, and if one fails the whole load fails, so the form
    // doesn't appear with half its data.
    const [reasons, payments, options] = await Promise.all([
      getReturnReason(),
      getAllReturnPayment({ ...this.order, is_return: 2 }),
      // A case that is sent again keeps its quantity.
      this.isNew ? afsBeforeCreate({ ...this.order, order_item_id: oi_id, business_type }) : {},
    ]);
    // A plain field, so setting it renders nothing by itself. It has to be filled before `load`
    // returns, because `renderForm` reads the maximum from it.
    this.options = options;
    return { ...reasons, ...payments };
  };

  private readonly changeQuantity = (text: string) =>
    this.setState({ quantity: atMost(this.options.allow_return_num, text) });

  private get isComplete() {
    // The quantity is taken out because a changed case has no field for it and would otherwise
    // never be complete. The other answers, the payment way included, are needed in both cases.
    const { quantity, ...required } = this.state;
    return Object.values(required).every(answer => !isEmpty(answer)) && (!this.isNew || Number(quantity) > 0);
  }

  private check() {
    const { amount, payment, remark } = this.state;
    // Ids may arrive as text, so '1' and 1 both count as the coupon.
    if (Number(payment[0]) !== COUPON) return checkDecimal('赔偿金额', amount) && checkRemark(remark);
    // For a coupon '12' passes, while '12.5' fails the pattern and '0' fails the lower bound; both
    // show the toast.
    const isWhole = /^\d+$/.test(amount) && Number(amount) >= 1;
    if (!isWhole) nativeBridge.showToast('退款方式为优惠券，只支持正整数');
    return isWhole;
  }

  private sendAgain(return_id: Id) {
    // The quantity isn't sent here, as the case keeps the one it was filed with.
    const { reason, amount, payment, images, remark } = this.state;
    const { business_type } = this.item;
    return afsEdit({
      return_id,
      company_id: this.order.company_id,
      payment_type: payment[0],
      approval_result: 1,
      business_type,
      remark,
      amount,
      apply_reason: reason.at(-1)?.value,
      pics: images,
    });
  }

  private apply() {
    // The same inputs as in `sendAgain` go out under other names, joined by the quantity as a
    // number and the `channel` that `load` received.
    const { reason, quantity, amount, payment, images, remark } = this.state;
    return compensateSubmitV2({
      ...this.order,
      oi_id: this.item.oi_id,
      compensate_method: payment[0],
      compensate_amount: amount,
      return_reason_class2_id: reason.at(-1)?.value,
      imgs: images,
      compensate_remark: remark,
      compensate_count: Number(quantity),
      channel: this.options.channel,
    });
  }

  private readonly submit = async () => {
    if (!this.check()) return;
    const { allow_return_num, channel } = this.options;
    // A new case needs both values from `afsBeforeCreate`, so it isn't sent without them. A
    // changed case never asked for them and skips this test.
    if (this.isNew && (isEmpty(allow_return_num) || isEmpty(channel))) {
      nativeBridge.showToast('未获取到售后配置');
      return;
    }
    const { return_id } = this.item;
    // When the answer brings no `id`, the known `return_id` is used, so a changed case still leads
    // to its details. If the request rejects, the page stays on the form.
    const { id = return_id } = await (return_id ? this.sendAgain(return_id) : this.apply());
    const { order_id, company_id } = this.order;
    const { name, pic, format } = goodsOf(this.item);
    const { from } = this.params ?? {};
    await openFiledCase(this, '提交成功', 'ViewCompensateDetail', {
      companyId: company_id,
      item: {
        order_id,
        business_type: caseKinds.goodsCompensation,
        return_id: id,
        oi_id: this.item.oi_id,
      },
      itemDict: { name, pic, format },
      ...(this.isNew ? { toDetail: true, from } : { from: from ?? 'taskCenter' }),
    });
  };

  private readonly renderForm = ({
    reasons = [],
    return_pay_way = [],
    isWhiteBarPay,
  }: ReasonAnswer & PaymentAnswer) => {
    const { reason, quantity, amount, payment, images, remark } = this.state;
    // The flag goes through `Number` first because the text '0' would be true as a boolean: '0'
    // gives false, '1' gives true, and a missing flag becomes NaN and so false.
    const isWhiteBar = Boolean(Number(isWhiteBarPay));
    // One offered way is enough to show the refund card. With none, a white bar order gets the
    // warning instead.
    const isRefundable = return_pay_way.some(isOffered);
    // Without a limit, as for a changed case, this is NaN; `NaN > 0` is false, so the placeholder
    // names no maximum.
    const maximum = Number(this.options.allow_return_num);
    return (
      <>
        <GoodsCard goods={goodsOf(this.item)} isWhiteBar={isWhiteBar} />
        <ReasonRow reasons={reasons} chosen={reason} onChange={chosen => this.setState({ reason: chosen })} />
        {this.isNew && (
          <NumberRow
            title="赔偿量"
            placeholder={maximum > 0 ? `请输入，最大赔偿量为${maximum}` : '请输入'}
            value={quantity}
            onChangeText={this.changeQuantity}
          />
        )}
        <NumberRow title="赔偿金额" value={amount} onChangeText={text => this.setState({ amount: text })} />
        {isRefundable && (
          <RefundCard
            ways={return_pay_way}
            note={
              isWhiteBar
                ? '优先退款到白条，如果白条无法退回，将通过以下方式进行退款'
                : '非优惠券最大赔偿金额20元'
            }
            chosen={payment}
            onChange={chosen => this.setState({ payment: chosen })}
          />
        )}
        {!isRefundable && isWhiteBar && (
          <Text style={styles.warning}>
            白条订单需选择备用退款方式，该商户未绑定微信或者支付宝，请联系商户绑定
          </Text>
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
    if (!this.isKnown) return null;
    return (
      <FormPage
        white
        title="赔偿申请"
        load={this.load}
        hasInput={!Object.values(this.state).every(isEmpty)}
        isComplete={this.isComplete}
        onSubmit={this.submit}
      >
        {this.renderForm}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  warning: { paddingHorizontal: 16, fontSize: 12, lineHeight: 18, color: colors.red },
});

import { StyleSheet, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { type Reason, ReasonRow } from '#/features/sales/blocks/formRows/ReasonRow';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { numFormat } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { CommonGood } from '#/ui/sales/cards/SalesOrder/GoodCards';
import { goodsOf, subjectOf } from '../goods';
import { NumberRow } from '../NumberRow';
import { afterSalesOperations } from '../operations';
import { ProofRows } from '../ProofRows';
import type { AfterSaleApplyItem, CaseOrder, PaymentAnswer, ReasonAnswer } from '../records';
import { checkDecimal, checkRemark } from './checks';
import { openFiledCase } from './openFiledCase';
import { RefundCard } from './RefundCard';

const { getReturnReason, getAllReturnPayment, returnSubmit, afsEdit } = callsOf(afterSalesOperations);

interface Params extends Answers<true> {
  item: AfterSaleApplyItem;
  formData: CaseOrder;
  from?: string;
}

interface State {
  reason: readonly Reason[];
  /** As it was typed. */
  quantity: string;
  /** The chosen way of the refund, if any. */
  payment: readonly Id[];
  images: string[];
  remark: string;
}

/** Applies for the return of goods, or sends a case again that had to be changed. */
export default class ReturnPage extends PageBase<Params, State> {
  override state: State = { reason: [], quantity: '', payment: [], images: [], remark: '' };

  private readonly isKnown = this.checkParams(['item', 'formData']);
  private readonly item: AfterSaleApplyItem = this.params?.item ?? {};
  private readonly order = {
    order_id: this.params?.formData?.order_id || this.item.order_id,
    company_id: this.params?.formData?.company_id || this.item.company_id,
  };

  override componentDidMount() {
    this.keepState(`return of ${subjectOf({ ...this.item, ...this.order })}`);
  }

  private readonly load = () =>
    Promise.all([getReturnReason(), getAllReturnPayment({ ...this.order, is_return: 1 })]);

  private checkMaximum() {
    const { real_goods_num: received } = this.item;
    const fits = isEmpty(received) || Number(this.state.quantity) <= Number(received);
    if (!fits) nativeBridge.alert({ msg: '您输入的退货量大于当前最大值，请修改后进行提交。' });
    return fits;
  }

  private async sendAgain(return_id: Id) {
    const { reason, quantity, payment, images, remark } = this.state;
    const { business_type } = this.item;
    await afsEdit({
      company_id: this.order.company_id,
      return_id,
      payment_type: payment[0],
      approval_result: 1,
      business_type,
      remark,
      return_num: quantity,
      apply_reason: reason.at(-1)?.value,
      pics: images,
    });
    return { text: '提交成功', return_id, params: { from: this.params?.from ?? 'taskCenter' } };
  }

  private async apply() {
    const { reason, quantity, payment, images, remark } = this.state;
    const { oi_id, ssu_id, sku_id, ssu = [] } = this.item;
    const amount = Number(quantity) * Number(ssu[0]?.price ?? 0);
    const { id, msg = '' } = await returnSubmit({
      ...this.order,
      payment_type: payment[0],
      return_amount: Number(numFormat(amount, 2)),
      return_reason_class2_id: reason.at(-1)?.value,
      items: [{ oi_id, ssu_id, sku_id, return_num: quantity, remark, imgs: images }],
    });
    return { text: msg, return_id: id, params: { from: this.params?.from, toDetail: true } };
  }

  private readonly submit = async () => {
    if (
      !checkDecimal('退货量', this.state.quantity) ||
      !this.checkMaximum() ||
      !checkRemark(this.state.remark)
    )
      return;
    const { text, return_id, params } = await (this.item.return_id
      ? this.sendAgain(this.item.return_id)
      : this.apply());
    const { order_id, company_id } = this.order;
    await openFiledCase(this, text, 'ViewReturnGoodsDetail', {
      ...params,
      companyId: company_id,
      item: { order_id, return_id, oi_id: this.item.oi_id },
    });
  };

  private renderForm({ reasons = [] }: ReasonAnswer, { return_pay_way, isWhiteBarPay }: PaymentAnswer) {
    const { reason, quantity, payment, images, remark } = this.state;
    return (
      <>
        <View style={styles.goods}>
          <CommonGood order item={goodsOf(this.item)} isWhiteBar={Boolean(Number(isWhiteBarPay))} />
        </View>
        <ReasonRow reasons={reasons} chosen={reason} onChange={chosen => this.setState({ reason: chosen })} />
        <NumberRow title="退货量" value={quantity} onChangeText={text => this.setState({ quantity: text })} />
        <RefundCard
          ways={return_pay_way}
          chosen={payment}
          onChange={chosen => this.setState({ payment: chosen })}
        />
        <ProofRows
          images={images}
          onChangeImages={ids => this.setState({ images: ids })}
          remark={remark}
          onChangeRemark={text => this.setState({ remark: text })}
        />
      </>
    );
  }

  override render() {
    if (!this.isKnown) return null;
    const answers = Object.values(this.state);
    return (
      <FormPage
        white
        title="退货申请"
        load={this.load}
        hasInput={!answers.every(isEmpty)}
        isComplete={!answers.some(isEmpty)}
        onSubmit={this.submit}
      >
        {([reasons, payments]) => this.renderForm(reasons, payments)}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({ goods: { backgroundColor: colors.white } });

/*
 * Shows the form for returning goods and sends it, either as a new application or as a changed
 * case. The reasons and the ways of refund are loaded first; what the driver of the form enters
 * lives in the state alone. On submit the entries are checked, one of the two calls is made, and
 * after its toast the page moves on to the details of the return. Whether the item has a
 * `return_id` decides between the calls.
 */
import { StyleSheet, Text } from 'react-native';
import { Item } from '#/common-components/sales/formRows';
import { isEmpty } from '#/platform/functions';
import { toastThen } from '#/shell/common/hostDialogs';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { AnswerView } from '../blocks/AnswerView';
import { ChoiceCard } from '../blocks/choice/ChoiceCard';
import { FormPage } from '../blocks/formRows/FormPage';
import { GoodsCard } from '../blocks/formRows/GoodsCard';
import { ImageUpView } from '../blocks/formRows/ImageUpView';
import { InputView } from '../blocks/formRows/InputView';
import { type Reason, ReasonRow } from '../blocks/formRows/ReasonRow';
import { goodsOf } from './goods';
import { afterSalesOperations } from './operations';
import type { AfterSaleApplyItem, PaymentAnswer, ReasonAnswer } from './records';

const { getReturnReason, getAllReturnPayment, returnSubmit, afsEdit } = callsOf(afterSalesOperations);

interface State {
  /**
   * Only the last entry is sent, as the reason proper.
   */
  reason: readonly Reason[];
  /** As it was typed. */
  quantity: string;
  /** The chosen way of the refund, if any. */
  payment: readonly (number | string)[];
  images: string[];
  remark: string;
}

/** Applies for the return of goods, or sends a case again that had to be changed. */
export default class ReturnApplicationPage extends PageBase<object, State> {
  override state: State = { reason: [], quantity: '', payment: [], images: [], remark: '' };

  /**
   * Must stand before `order`, whose fallbacks read it as the fields are set up.
   */
  private readonly item: AfterSaleApplyItem = this.params?.item ?? {};
  /**
   * `||` rather than `??`: an empty id in `formData` also gives way to the item's.
   */
  private readonly order = {
    order_id: this.params?.formData?.order_id || this.item.order_id,
    company_id: this.params?.formData?.company_id || this.item.company_id,
  };

  override componentDidMount() {
    this.checkParams(['item', 'formData'], () => {});
  }

  /**
   * Both answers are needed to draw the form, so they load together and fail together.
   */
  private readonly load = () =>
    Promise.all([getReturnReason(), getAllReturnPayment({ ...this.order, is_return: 1 })]);

  /** Tells what is wrong with the application, if anything is. */
  private isRefused() {
    // Shows one message at most, for the first rule that is broken, and returns true if there was
    // one. The pattern comes first, so the comparison after it works on a proper number.
    const { quantity, remark } = this.state;
    const { real_goods_num: received } = this.item;
    // Takes '3', '3.' and '3.25', but not '3.255', '-1' or an empty text.
    if (!/^\d+(\.\d{0,2})?$/.test(quantity)) {
      nativeBridge.showToast('只能输入整数或保留小数点后两位');
    } else if (!isEmpty(received) && Number(quantity) > Number(received)) {
      // Reached only if the item says how much was received; without that there is no upper limit.
      // Returning exactly that amount is allowed.
      nativeBridge.alert({ msg: '您输入的退货量大于当前最大值，请修改后进行提交。' });
    } else if (remark.length < 8 || remark.length > 200) {
      // Both 8 and 200 characters are still accepted.
      nativeBridge.alert({ msg: '问题描述必须填写8至200字以内' });
    } else return false;
    return true;
  }

  /**
   * Sends the case under its old `return_id`, which is also the one whose details are shown next.
   * The quantity goes out as typed.
   */
  private async sendAgain() {
    const { reason, quantity, payment, images, remark } = this.state;
    const { return_id, business_type } = this.item;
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
    // The price is that of the first entry in `ssu`, or 0 without one. 2.25 at 3.5 makes 7.875,
    // sent as 7.88.
    const amount = Number(quantity) * Number(ssu[0]?.price ?? 0);
    const { id, msg = '' } = await returnSubmit({
      ...this.order,
      payment_type: payment[0],
      return_amount: Number(amount.toFixed(2)),
      return_reason_class2_id: reason.at(-1)?.value,
      items: [{ oi_id, ssu_id, sku_id, return_num: quantity, remark, imgs: images }],
    });
    // The new case gets its id from the answer, and the toast shows the answer's own message.
    return { text: msg, return_id: id, params: { from: this.params?.from, toDetail: true } };
  }

  private readonly submit = async () => {
    if (this.isRefused()) return;
    // Both ways return the same shape, so the steps after this needn't know which one ran.
    const { text, return_id, params } = await (this.item.return_id ? this.sendAgain() : this.apply());
    const { order_id, company_id } = this.order;
    // The page's own keys come after `params`, so they win if a name is used twice.
    await toastThen(text, () =>
      this.props.navigation.navigate('ViewReturnGoodsDetail', {
        ...params,
        companyId: company_id,
        item: { order_id, return_id, oi_id: this.item.oi_id },
      }),
    );
  };

  /**
   * Missing lists become empty ones, so the form can still be drawn. `isWhiteBarPay` goes through
   * `Number` first because the text '0' would otherwise count as true. Ways of refund are offered
   * only if `isAvailable` is 1, as number or text.
   */
  private renderForm({ reasons = [] }: ReasonAnswer, { return_pay_way = [], isWhiteBarPay }: PaymentAnswer) {
    const { reason, quantity, payment, images, remark } = this.state;
    return (
      <>
        <GoodsCard goods={goodsOf(this.item)} isWhiteBar={Boolean(Number(isWhiteBarPay))} />
        <ReasonRow reasons={reasons} chosen={reason} onChange={chosen => this.setState({ reason: chosen })} />
        <Item
          title="退货量"
          must
          editable
          keyboardType="numeric"
          placeholder="请输入"
          value={quantity}
          onChangeText={text => this.setState({ quantity: text })}
        />
        <ChoiceCard
          heading="退款方式"
          must
          options={return_pay_way
            .filter(({ isAvailable }) => Number(isAvailable) === 1)
            .map(({ name, value }) => ({ label: name, value }))}
          chosen={payment}
          onChange={chosen => this.setState({ payment: chosen })}
        />
        <ImageUpView
          must
          desc="添加问题商品图片(必须)，最多上传4张图片"
          value={images}
          onChange={ids => this.setState({ images: ids })}
        />
        <InputView
          must
          placeholder="请描述申请售后的原因，内容最多不超过200字"
          value={remark}
          onChange={text => this.setState({ remark: text })}
        />
        <Text style={styles.note}>提交后会在24小时内为您进行处理，可在售后单中查询售后进度</Text>
      </>
    );
  }

  /**
   * Completeness is judged over the whole state, so a field added to it becomes a required answer.
   * The finer rules wait until submit.
   */
  override render() {
    return (
      <FormPage
        title="退货申请"
        onBack={this.goBack}
        isComplete={Object.values(this.state).every(answer => !isEmpty(answer))}
        onSubmit={this.submit}
      >
        <AnswerView load={this.load}>
          {([reasons, payments]) => this.renderForm(reasons, payments)}
        </AnswerView>
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: 16, fontSize: 12, lineHeight: 18, textAlign: 'center', color: '#999999' },
});

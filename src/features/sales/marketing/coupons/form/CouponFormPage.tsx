/*
 * Shows the form for a coupon and sends it. The form itself lives in a store that is kept per
 * merchant and shared with the pages for classes and goods, so what is chosen there appears here
 * without being passed back. Each change puts a new form object into the store. A submit checks
 * the form, asks whether the merchant is refused, lets the user confirm, and only then makes the
 * coupon. After that the asking page is told, the form is remembered for next time and the page
 * closes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { WholeNumberItem } from '#/features/sales/blocks/formRows/WholeNumberItem';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { Tag } from '#/ui/sales/Tag';
import { CouponSending } from '../CouponSending';
import { couponOperations } from '../operations';
import { type CouponForm, faultOf, namesOf, withoutChoice, withPeriod } from './CouponForm';
import { couponForms, recentForms, rememberForm } from './couponForms';
import { periodName, periods } from './periods';
import { RecentForms } from './RecentForms';
import { UsageChoices } from './UsageChoices';

const { createCoupon } = callsOf(couponOperations);

const amounts = [
  { name: 'value', title: '优惠券面额' },
  { name: 'thresholdMoney', title: '满可用条件' },
] as const;

/**
 * The page answers `true` once a coupon was made; leaving it earlier gives no such answer.
 */
interface Params extends Answers<true> {
  companyId: Id;
}

/** Makes a coupon for a merchant. */
export default class CouponFormPage extends PageBase<Params, { recent: CouponForm[] }> {
  /**
   * Stays empty until the stored forms are loaded, and the strip of recent coupons isn't shown as
   * long as it is.
   */
  override state = { recent: [] as CouponForm[] };
  private readonly companyId = this.getParam('companyId');
  private readonly store = couponForms.of(this, this.companyId);
  private readonly sending = new CouponSending(this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.sending.follow(this);
      // The key contains the merchant's id, so that input for one merchant doesn't turn up in the
      // form of another.
      this.keepInput(
        `coupon for ${this.companyId}`,
        () => this.store.form,
        typed => this.change(typed),
      );
      // The recent coupons are only a help: if they can't be read, the fault is reported and the
      // form works without them.
      recentForms()
        .then(recent => this.setState({ recent }))
        .catch(reportFault);
    });
  }

  /**
   * Merges into the form as it is in the store now, not as it was at the last render, so that a
   * change in between isn't lost.
   */
  private change(fields: Partial<CouponForm>) {
    this.store.change({ ...this.store.form, ...fields });
  }

  private readonly submit = async () => {
    // The merchant of this page has to win: a form filled in from a recent coupon still carries
    // the id of the merchant it was made for.
    const form = { ...this.store.form, companyId: this.companyId };
    // Checked before anything is asked of the service or the user, as it needs nothing but the
    // form.
    const fault = faultOf(form);
    if (fault) {
      nativeBridge.alert({ msg: fault });
      return;
    }
    // Not every way here has asked before.
    if (await this.sending.isRefused()) return;
    if (!(await confirm('检查无误，确定发放？', { title: '' }))) return;
    const { code, msg } = await createCoupon(form);
    // An answer can arrive and still be a refusal. The code may be a number or a string, hence the
    // conversion; the form stays open with its input, to be corrected and sent again.
    if (Number(code) !== 1) {
      nativeBridge.alert({ msg: msg || '创建失败' });
      return;
    }
    // From here on the coupon exists. The asking page is told first, before the steps that wait,
    // so that it hears of the coupon even if one of them fails or the page is left meanwhile.
    this.tellAsker(true);
    // A failure to store must not look like a failure to send, so it is only reported and the page
    // still closes.
    await rememberForm(form).catch(reportFault);
    await nativeBridge.showToast('发放优惠券成功', 'success');
    this.finishPage();
  };

  /**
   * The place of a tag is also the place of its class in `sale_class_ids`. With rice (200) and
   * flour (201) chosen, closing the first tag takes out index 0 in both lists and leaves 201.
   */
  private renderGoods() {
    const { form, change } = this.store;
    const names = namesOf(form);
    return (
      <View>
        <Item
          title="选择商品"
          showArrow
          showLine
          placeholder={names.length > 0 ? '' : '请选择'}
          onPress={() => this.goPage('ViewSearchProduct', { companyId: this.companyId })}
        />
        {names.length > 0 && (
          <View style={styles.names}>
            {names.map((name, index) => (
              <Tag
                key={name}
                size={14}
                type="primary"
                text={name}
                closeable
                onClose={() => change(withoutChoice(form, index))}
              />
            ))}
          </View>
        )}
        <Item title="优惠券类型" value={form.displayName} />
      </View>
    );
  }

  /**
   * Both amounts are kept as strings, as typed. The picker gives the days until the coupon can be
   * used and those on which it can be; "0" and "1" stand in for a part that it leaves out.
   */
  private renderAmounts() {
    const { form, change } = this.store;
    return (
      <View>
        {amounts.map(({ name, title }) => (
          <WholeNumberItem
            key={name}
            title={title}
            showLine
            before={<Text style={styles.sign}>¥</Text>}
            textAlign="left"
            placeholder="请输入"
            accessibilityLabel={title}
            value={form[name]}
            onChangeText={amount => this.change({ [name]: amount })}
          />
        ))}
        <Item
          title="时间限制"
          showArrow
          value={periodName(form.period)}
          pickerData={periods}
          pickerValue={form.period}
          cols={2}
          onPickerOk={([arrival = '0', valid = '1']) => change(withPeriod(form, [arrival, valid]))}
        />
      </View>
    );
  }

  /**
   * The period is left out of `hasInput`, because an empty form already has one. `isComplete` only
   * asks whether the fields are filled; whether the worth is below the threshold is found out on
   * submit.
   */
  override render() {
    const { recent } = this.state;
    const { form, change } = this.store;
    return (
      <FormPage
        title="新建优惠券"
        hasInput={![form.name, form.value, form.thresholdMoney].every(isEmpty)}
        isComplete={![form.name, form.value, form.thresholdMoney, form.period].some(isEmpty)}
        onSubmit={this.submit}
      >
        {recent.length > 0 && <RecentForms forms={recent} onChoose={change} />}
        {this.renderGoods()}
        {this.renderAmounts()}
        <UsageChoices form={form} onChange={change} />
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  names: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  sign: { marginLeft: 16, fontSize: 14, color: colors.ink },
});

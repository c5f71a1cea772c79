/*
 * Shows the form on which a salesperson claims what an exchange or replenishment has cost, and
 * sends the claim. WaitForTask fills the page until it hands a task to begin, which stores it,
 * restores a kept draft and asks what the merchant owes. That answer lives in due, belongs to one
 * quantity, and decides the rows shown, the label of the button and where submit leads. Submit
 * checks, asks, sends, and then goes either to the result page or over the case to the cashier.
 */
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { GoodsCard } from '#/features/sales/blocks/formRows/GoodsCard';
import { ImageUpView } from '#/features/sales/blocks/formRows/ImageUpView';
import { isEmpty, laidOver, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { money } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { loading } from '#/shell/common/loading';
import { fixedPrice } from '#/shell/common/text';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { addPageTracer, setPageName } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { confirm } from '#/ui/common/popups/confirm';
import { Item } from '#/ui/sales/formRows/Item';
import { goodsOf, subjectOf } from '../goods';
import { NumberRow } from '../NumberRow';
import { collectPayment } from '../shared/collectPayment';
import { leaveCase } from '../shared/leaveCase';
import { caseKinds, type ExchangeItem } from '../shared/records';
import { DueRows } from './DueRows';
import { NoticedForm } from './NoticedForm';
import { type ExchangeTask, exchangeOperations } from './operations';
import { QuantityRow } from './QuantityRow';
import { TotalRow } from './TotalRow';
import { WaitForTask } from './WaitForTask';

const { getDriverBankInfo, getShouldPayAmount, checkPremiumStrategy, finishCommit } =
  callsOf(exchangeOperations);

/**
 * The item is required and checked on creation; from is only handed on to the pages that follow.
 */
interface Params {
  item: ExchangeItem;
  from?: string;
}

interface State {
  /**
   * Absent until WaitForTask has found it; render shows the form only once it is set.
   */
  task?: ExchangeTask;
  /** As it stands in its field; it counts once the keyboard has closed. */
  typed: string;
  /** What the salesperson has spent. */
  amount: string;
  /** Who has carried it out. */
  executor: readonly number[];
  images: string[];
}

/** Claims what a salesperson has spent on an exchange or a replenishment. */
export default class ReimbursementPage extends PageBase<Params, State> {
  /**
   * The answers start out empty, so that hasInput is false until something is typed, chosen or
   * restored.
   */
  override state: State = { typed: '', amount: '', executor: [], images: [] };

  /**
   * The fields from here to clicks are set in the order they stand in, and each builds on an
   * earlier one: item, then isExchange, then pageName, then clicks. Moving one up would make it
   * read undefined.
   */
  private readonly isKnown = this.checkParams(['item']);
  /**
   * Without an item this falls back to an empty object, so the fields below can still be worked
   * out; isKnown then keeps the page blank.
   */
  private readonly item: ExchangeItem = this.params?.item ?? {};
  /**
   * The type is converted before it is compared, so "5" and 5 count alike. Anything but an
   * exchange, even a missing type, is treated as a replenishment.
   */
  private readonly isExchange = Number(this.item.business_type) === caseKinds.exchange;
  private readonly word = this.isExchange ? '换' : '补';
  private readonly pageName = this.isExchange ? 'ViewExchangeInfo' : 'ViewReplenishInfo';
  private readonly clicks = salesClickIds[this.pageName];
  /** What follows from the quantity. */
  private readonly due = new Answer((purchase_weight: string | undefined) => {
    // Read when the question is asked, not when the field is made, as the task arrives later.
    const replenish_task_no = this.state.task?.replenish_task_no;
    if (!purchase_weight) return undefined;
    return getShouldPayAmount({ replenish_task_no, purchase_weight, company_id: this.item.company_id });
  });

  override componentDidMount() {
    if (!this.isKnown) return;
    setPageName(this, this.pageName);
    addPageTracer(this, { comp_id: this.item.company_id });
    // Pressing back on the device takes the same way out as the back of the form.
    this.whenBackPressed(this.leave);
    this.keepFresh(this.due);
  }

  /**
   * The draft is restored only in the callback of setState, because due reads the task number from
   * the state. Once the answers are back, takeQuantity asks for the amount due, as a restored
   * quantity has not been asked about yet.
   */
  private readonly begin = (task: ExchangeTask) =>
    this.setState({ task }, () => {
      const name = `claim for ${subjectOf(this.item)}`;
      // The task is left out of what is kept: WaitForTask fetches it whenever the page is opened.
      this.keepState(name, 'typed', 'amount', 'executor', 'images').then(this.takeQuantity);
    });

  private report(id: number) {
    this.clickTrace(id, { comp_id: this.item.company_id });
  }

  private readonly leave = () => {
    this.report(this.clicks.back);
    // It may have been opened from its case.
    const isBack = this.props.navigation.backTo('ViewReplenishDetail', { item: this.item });
    if (!isBack) leaveCase(this, this.item.company_id);
  };

  private readonly openCase = () =>
    this.finishPage('ViewReplenishDetail', { item: this.item, from: this.params?.from });

  /**
   * Runs on blur, whenever the keyboard closes, and after a draft is restored, so it may run twice
   * for one entry. Once "3" is the choice of due, a further run with "3" asks nothing, unless the
   * last request failed; then it serves as a retry.
   */
  private readonly takeQuantity = () => {
    const { typed } = this.state;
    const { choice: quantity, hasFailed } = this.due;
    // An emptied field shows again what counts.
    if (!typed) this.setState({ typed: quantity ?? '' });
    else if (typed !== quantity || hasFailed) this.askDue(typed);
  };

  /**
   * Every question about a quantity goes through here, so that a case that is over is noticed at
   * once and not only on submitting.
   */
  private async askDue(quantity?: string) {
    await this.due.show(quantity);
    await this.leaveIfOver();
  }

  /** The service tells when nothing can be claimed for the case any more. */
  private async leaveIfOver() {
    const { code, msg } = this.due.value ?? {};
    const isOver = same(code, 0);
    if (isOver) {
      await nativeBridge.alertInTurn({ msg });
      this.finishPage('ViewOrderList', { companyId: this.item.company_id });
    }
    // Tells submit to stop, since the page has been finished by then.
    return isOver;
  }

  /** Whether the merchant still has to pay something here. */
  private get isToBeCollected() {
    return Number(this.due.value?.amount_status) === 1 && Number(this.state.task?.receipt_flag) === 1;
  }

  /**
   * Comparing the typed quantity with the choice of due blocks submitting while the amount shown
   * belongs to an older quantity: after "3" was asked and "4" typed, the form is incomplete until
   * "4" has been asked too.
   */
  private get isComplete() {
    const { typed, amount, executor, images } = this.state;
    return typed === this.due.choice && [typed, amount, executor, images].every(answer => !isEmpty(answer));
  }

  /**
   * Both answers are traced, so the click is reported before the result is returned.
   */
  private async isSure() {
    const isSure = await confirm(`报销金额【${this.state.amount}】元，确认提交？`, {
      title: '',
      no: '返回修改',
    });
    this.clickTrace(this.clicks.alertButton, { button_name: isSure ? '确定' : '返回修改' });
    return isSure;
  }

  private readonly submit = async () => {
    // The amount due may still be on its way; it is awaited first, because everything below is
    // decided by it.
    await loading.during(this.due.known());
    // A case that is over ends here without the question being put, as the left side is evaluated
    // first.
    if ((await this.leaveIfOver()) || !(await this.isSure())) return;
    const { task = {}, typed: quantity, amount, executor, images } = this.state;
    const { amount: dueAmount, amount_status } = this.due.value ?? {};
    if (this.isToBeCollected) this.report(this.clicks.submitReimbursement);
    // Catches texts that hold no usable number. A quantity of "0" brings up the message about the
    // quantity; "3" with an amount of "0" brings up the one about the amount.
    if (!Number(quantity) || !Number(amount)) {
      nativeBridge.showToast(Number(quantity) ? '购买金额不能为空' : `${this.word}货量不能为空`);
      return;
    }
    const { company_id, business_type } = this.item;
    const { replenish_task_no, replenish_order_no, replenish_order_item_id } = task;
    // Shared by the check and the commit, so that what is checked is exactly what is sent.
    const claim = {
      replenish_task_no,
      replenish_order_no,
      replenish_order_item_id,
      purchase_weight: quantity,
      reimbursement_amount: amount,
      ro_source_type: executor[0],
      company_id,
    };
    // Any code but 1 ends the submission with the service's own words; the form stays open with
    // its answers.
    const { reply_code, reply_desc } = await checkPremiumStrategy(claim);
    if (Number(reply_code) !== 1) {
      nativeBridge.showToast(reply_desc ?? '');
      return;
    }
    // Two sums travel together: reimbursement_amount is what the salesperson spent, amount is what
    // the merchant owes, for instance "6.5" and "265.00".
    await finishCommit({ ...claim, amount: dueAmount, amount_status, pic_crm: images, business_type });
    const from = this.params?.from;
    const item = laidOver(this.item, task);
    // The amount can be a text, so it is also compared as a number: "0.00" is not empty but leaves
    // nothing to collect, whereas "265.00" goes on to the cashier.
    if (!this.isToBeCollected || !dueAmount || !(Number(dueAmount) > 0)) {
      this.finishPage('ViewApplySuccess', { type: 1, from, item });
      return;
    }
    // The payment is collected above the case: however the cashier closes, the form must not show again.
    this.openCase();
    await collectPayment(this, { item, replenish_task_no, amount: dueAmount, from });
  };

  /**
   * A failure is shown only while there is no earlier answer to show instead. Its retry asks for
   * the choice of due, not for the text in the field, which may have changed since.
   */
  private renderForm({ receipt_flag }: ExchangeTask) {
    const { typed, amount, executor, images } = this.state;
    const { value: due, hasFailed } = this.due;
    return (
      <>
        <QuantityRow
          title={this.isExchange ? '换货量' : '实补货量'}
          placeholder="请输入"
          unit={this.item.price_unit}
          value={typed}
          onChange={text => this.setState({ typed: fixedPrice(text) })}
          onFocus={() => this.report(this.clicks.volume)}
          onDone={this.takeQuantity}
        />
        {hasFailed && !due && <LoadFailure height={44} onRetry={() => this.askDue(this.due.choice)} />}
        {due && (
          <DueRows
            due={due}
            isPaidHere={Number(receipt_flag) === 1}
            isExplained={this.isExchange && Number(this.item.getType) !== 1}
          />
        )}
        <NumberRow
          title="报销金额"
          placeholder="0"
          value={amount}
          onChangeText={text => this.setState({ amount: fixedPrice(text) })}
          onFocus={() => this.report(this.clicks.amount)}
        />
        <BankRow companyId={this.item.company_id} />
        <ChoiceCard
          heading={`${this.word}货人`}
          must
          options={[
            { label: '本人', value: 1 },
            { label: '第三方', value: 3 },
          ]}
          chosen={executor}
          onChange={chosen => this.setState({ executor: chosen })}
        />
        <ImageUpView
          title="请上传购买凭证"
          must
          desc="具体要求看右上角注意事项"
          value={images}
          onChange={ids => this.setState({ images: ids })}
          didClick={() => this.report(this.clicks.upload)}
        />
        <Item title="购买金额" value={`¥${money(amount || 0)}`} />
        <TotalRow title="报销总计" amount={amount || 0} />
      </>
    );
  }

  override render() {
    if (!this.isKnown) return null;
    // The button names the sum as soon as something is to be collected, so its label can change
    // with the quantity.
    const { task, typed, amount, executor, images } = this.state;
    return (
      <NoticedForm
        title="填写报销单"
        notice="reimbursement"
        storageKey="ATTENTION_SHOW_Re"
        onOpenNotice={() => this.clickTrace(this.clicks.attention)}
        submitText={
          this.isToBeCollected ? `应收金额¥${money(this.due.value?.amount ?? '-')},去收款` : '提交报销单'
        }
        hasInput={![typed, amount, executor, images].every(isEmpty)}
        isComplete={this.isComplete}
        onSubmit={this.submit}
        onBack={this.leave}
      >
        <GoodsCard goods={goodsOf(this.item)} />
        {task ? (
          this.renderForm(task)
        ) : (
          <WaitForTask item={this.item} word={this.word} onFound={this.begin} openCase={this.openCase} />
        )}
      </NoticedForm>
    );
  }
}

/** Where the money goes that is claimed. */
function BankRow({ companyId }: { companyId?: Id }) {
  // A component of its own because useAnswer is a hook, which the class above cannot call.
  const answer = useAnswer(company_id => getDriverBankInfo({ company_id }), companyId);
  return <Item title="报销方式" value={answer.value?.bank_info} labelLines={2} />;
}

/*
 * Lets a salesperson report a merchant for one of a fixed list of reasons. `StatusForm` gathers
 * the reason, a duplicate merchant and free text, and hands them to `submit`. That asks for
 * confirmation, starts the request and leaves the rest to `finishEdit`, together with the
 * merchant's record.
 */
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { confirm } from '#/ui/common/popups/confirm';
import { finishEdit } from '../merchantDetail/shared/finishEdit';
import { merchantOf } from '../merchantDetail/shared/merchants';
import type { ChosenMerchant } from '../merchantSearch/shared/chooseMerchant';
import { StatusForm } from '../merchantSearch/shared/StatusForm';
import { businessStatusOperations } from './operations';

const { saveApply } = callsOf(businessStatusOperations);

/** The service knows several reasons by the same number; their words go along. */
const reasons = [
  { label: '重复注册', type: 1 },
  { label: '商户倒闭', type: 4 },
  { label: '店铺转让', type: 4 },
  { label: '暂停营业', type: 3 },
  { label: '竞对', type: 6 },
  { label: '找不到门店', type: 2 },
  { label: '恶意投诉', type: 6 },
  { label: '索要优惠券', type: 6 },
  { label: '其他', type: 2 },
].map((reason, value) => ({ ...reason, value }));
/**
 * This and `OTHER` are places in `reasons`, equal to the `value` given there by index: 0 for 重复注册
 * and 8 for 其他. Whoever reorders the list must keep these two first and last.
 */
const DUPLICATE = 0;
const OTHER = reasons.length - 1;

interface Params {
  companyId: Id;
}

/** Asks what is wrong with a merchant. */
export default class ReportPage extends PageBase<Params> {
  /**
   * Read first, since `merchant` below is built from it.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly submit = async (
    { type, label }: (typeof reasons)[number],
    duplicate: ChosenMerchant | undefined,
    text: string,
  ) => {
    if (!(await confirm('确定要提交？', { title: '' }))) return;
    // Typed text takes the place of the label. Without any, 店铺转让 is sent as type 4 with its own
    // words, which tell it from 商户倒闭, also type 4.
    const reason = text || label;
    // Not awaited here, because `finishEdit` takes the running request. The field for duplicates
    // is left out altogether when no merchant was chosen, as spreading undefined adds nothing.
    const sent = saveApply({
      company_id: this.companyId,
      type,
      reason,
      ...(duplicate && { repeat_company_ids: [duplicate.company_id] }),
    });
    await finishEdit(this, this.merchant, sent);
  };

  override render() {
    return (
      <StatusForm
        page={this}
        companyId={this.companyId}
        title="商户提报"
        heading="请选择提报状态"
        options={reasons}
        duplicate={DUPLICATE}
        other={OTHER}
        question="若不是以上原因，请填写其他原因"
        hint="（如：恶意退货、套用优惠券等）"
        maxLength={100}
        onSubmit={this.submit}
      />
    );
  }
}

import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { GoodsCard } from '#/features/sales/blocks/formRows/GoodsCard';
import { ImageUpView } from '#/features/sales/blocks/formRows/ImageUpView';
import { InputView } from '#/features/sales/blocks/formRows/InputView';
import { type Reason, ReasonRow } from '#/features/sales/blocks/formRows/ReasonRow';
import { isEmpty } from '#/platform/functions';
import { imageName } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { goodsOf } from '../goods';
import { afterSalesOperations } from '../operations';
import { caseOperations } from '../shared/operations';
import { caseKinds, type ExchangeItem } from '../shared/records';
import { exchangeOperations } from './operations';

const { getReturnReason } = callsOf(afterSalesOperations);
const { getAfsByReturnIds } = callsOf(caseOperations);
const { reSubmitReimbursementOrder } = callsOf(exchangeOperations);

/** The claim takes pictures by their names. Their addresses may be those of another host of the store. */
const pictureName = (address: string) => address.split('.com/')[1] || imageName(address);

interface Params {
  item: ExchangeItem;
  reimbursement_id: Id;
  companyId?: Id;
  from?: string;
}

interface State {
  reason: readonly Reason[];
  images: string[];
  remark: string;
}

/** Changes a rejected claim and sends it again. */
export default class BillChangePage extends PageBase<Params, State> {
  override state: State = { reason: [], images: [], remark: '' };

  private readonly isKnown = this.checkParams(['item', 'reimbursement_id']);
  private readonly item: ExchangeItem = this.getParam('item') || {};
  private readonly companyId = this.getParam('companyId') || this.item.company_id || '';
  private readonly kind = Number(this.item.business_type) === caseKinds.exchange ? '换货' : '补货';

  /** What the rejected claim held. */
  private claimed: Omit<State, 'reason'> = this.state;

  private readonly load = async () => {
    const { return_id, business_type } = this.item;
    const [{ reasons = [] }, [claim = {}]] = await Promise.all([
      getReturnReason(),
      getAfsByReturnIds({ returnIds: [return_id], businessType: business_type }),
    ]);
    const { picAfs = [], scriptRemark = '', rApproveRejectReason: rejection = '' } = claim;
    this.claimed = { images: picAfs.map(pictureName), remark: scriptRemark };
    this.setState(this.claimed, () => this.keepState(`claim ${this.getParam('reimbursement_id')}`));
    return { reasons, rejection };
  };

  private readonly submit = async () => {
    this.clickTrace(salesClickIds.ViewCheckBill.submit, { button_name: this.kind });
    const { reason, images, remark } = this.state;
    const { label, value } = reason[reason.length - 1];
    await reSubmitReimbursementOrder({
      reimbursement_id: this.getParam('reimbursement_id'),
      script_remark: remark,
      pic_afs: images,
      company_id: this.companyId,
      apply_reason: label,
      apply_reason_key2: value,
      return_id: this.item.return_id,
    });
    await nativeBridge.showToast('提交成功', 'success');
    if (this.params?.from) this.finishPage();
    else this.leaveFor(['ViewTaskComplete', { companyId: this.companyId }]);
  };

  override render() {
    if (!this.isKnown) return null;
    const { reason, images, remark } = this.state;
    const isChanged = images !== this.claimed.images || remark !== this.claimed.remark;
    return (
      <FormPage
        title={`修改申请${this.kind}信息`}
        submitText="提交申请"
        load={this.load}
        hasInput={isChanged || !isEmpty(reason)}
        isComplete={![reason, images, remark].some(isEmpty)}
        onSubmit={this.submit}
      >
        {({ reasons, rejection }) => (
          <>
            <GoodsCard
              goods={goodsOf(this.item)}
              status={rejection ? { text: '驳回原因', reason: rejection, color: colors.red } : undefined}
            />
            <ReasonRow
              reasons={reasons}
              chosen={reason}
              onChange={chosen => this.setState({ reason: chosen })}
            />
            <ImageUpView
              desc="添加问题商品图片(必须)，最多上传4张图片"
              value={images}
              onChange={ids => this.setState({ images: ids })}
            />
            <InputView value={remark} onChange={text => this.setState({ remark: text })} />
          </>
        )}
      </FormPage>
    );
  }
}

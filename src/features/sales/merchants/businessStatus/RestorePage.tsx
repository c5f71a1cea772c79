/*
 * Asks for a reason in a single text field and sends it as a request to restore the merchant. The
 * text lives in the state, from which both the form and `submit` read it. After the confirmation
 * the running request goes to `finishEdit` with the merchant's record, just as on the report page.
 */
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { confirm } from '#/ui/common/popups/confirm';
import { Form } from '#/ui/sales/Form';
import { FieldCard } from '../../blocks/formRows/FieldCard';
import { FormPage } from '../../blocks/formRows/FormPage';
import { finishEdit } from '../merchantDetail/shared/finishEdit';
import { merchantOf } from '../merchantDetail/shared/merchants';
import { businessStatusOperations } from './operations';

const { saveApplyActive } = callsOf(businessStatusOperations);

interface Params {
  companyId: Id;
}

/** Asks why a merchant is to be restored. */
export default class RestorePage extends PageBase<Params, { desc: string }> {
  override state = { desc: '' };

  /**
   * Has to precede `merchant`, which is built from it when the fields are initialised.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId']);
    // The merchant's id is part of the name, so that a reason begun for one merchant isn't mixed
    // up with that for another.
    this.keepState(`restoring ${this.companyId}`, 'desc');
  }

  private readonly submit = async () => {
    // A refusal ends here with nothing sent, and the text stays in the form.
    if (!(await confirm('确定要恢复商户？', { title: '' }))) return;
    const { desc } = this.state;
    // Only started here; `finishEdit` receives the promise and waits on its outcome.
    const sent = saveApplyActive({ company_id: this.companyId, type: 0, desc });
    await finishEdit(this, this.merchant, sent);
  };

  override render() {
    // The one field decides both flags of the form: with text there is input and the form is
    // complete, without it neither holds.
    const { desc } = this.state;
    return (
      <FormPage title="申请恢复" hasInput={!isEmpty(desc)} isComplete={!isEmpty(desc)} onSubmit={this.submit}>
        <FieldCard title="请填写申请原因">
          <Form.TextArea
            value={desc}
            maxLength={100}
            placeholder="请输入不超过100字内容"
            showIcon={false}
            onGetText={text => this.setState({ desc: text })}
          />
        </FieldCard>
      </FormPage>
    );
  }
}

import { observer } from 'mobx-react';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { confirm } from '#/ui/common/popups/confirm';
import { List } from '#/ui/sales/formRows/List';
import { FormRow } from './FormRow';
import { StoreInfoForm } from './StoreInfoForm';
import { sections } from './sections';
import { submitStoreInfo } from './submitStoreInfo';

const Sections = observer(({ form }: { form: StoreInfoForm }) =>
  sections
    .map(({ title, rows }) => ({ title, rows: rows.filter(({ field }) => form.isAsked(field)) }))
    .filter(({ rows }) => rows.length > 0)
    .map(({ title, rows }) => (
      <List key={title} title={title}>
        {rows.map(row => (
          <FormRow key={row.field} form={form} row={row} />
        ))}
      </List>
    )),
);

/** Tells who waits for it once the information was submitted. */
interface Params extends Answers<true> {
  companyId: Id;
  has_order?: string | number;
}

/** Corrects and completes what is known of a merchant's store, for a review. */
export default class EditStoreInfoPage extends PageBase<Params> {
  private readonly form = new StoreInfoForm(
    this.getParam('companyId'),
    Number(this.getParam('has_order')) === 1,
  );

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly load = async () => {
    const { form } = this;
    await form.load();
    this.keepInput(`store information ${form.companyId}`, () => form.record, form.change);
  };

  private readonly submit = async () => {
    const { fault } = this.form;
    if (fault) {
      nativeBridge.showToast(fault);
      return;
    }
    if (!(await confirm('请确保信息填写准确', { yes: '确认提交' }))) return;
    await submitStoreInfo(this, this.form, () => this.tellAsker(true));
  };

  override render() {
    const { form } = this;
    if (isEmpty(form.companyId)) return null;
    return (
      <FormPage
        title="编辑门店信息"
        load={this.load}
        hasInput={form.changed.size > 0}
        isComplete={form.isComplete}
        onSubmit={this.submit}
      >
        <Sections form={form} />
      </FormPage>
    );
  }
}

import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { positionOrAlert } from '#/shell/sales/position';
import { NewClueForm } from './NewClueForm';
import { NewClueRows } from './NewClueRows';

/** Puts down a place that may become a merchant. */
export default class NewCluePage extends PageBase {
  private readonly form = new NewClueForm();

  override componentDidMount() {
    const { form } = this;
    this.keepInput('new clue', () => form.record, form.change);
  }

  private readonly submit = async () => {
    const { fault } = this.form;
    if (fault) {
      nativeBridge.showToast(fault);
      return;
    }
    const { poi_id } = await this.form.submit(await positionOrAlert());
    nativeBridge.showToast('提交成功', 'success');
    this.finishPage('OpenStore', { poi_id });
  };

  override render() {
    const { form } = this;
    return (
      <FormPage
        title="增加线索"
        submitText="完成"
        load={form.load}
        hasInput={Object.values(form.record).some(input => !isEmpty(input))}
        isComplete={form.isComplete}
        onSubmit={this.submit}
      >
        <NewClueRows form={form} />
      </FormPage>
    );
  }
}

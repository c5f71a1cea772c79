import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { SpeechTextArea } from '#/features/sales/blocks/formRows/SpeechTextArea';
import { locateVisit, searchEnds } from '#/features/sales/fieldWork/visits/shared/form/position';
import { fromJson, isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { finishBoth } from '#/shell/common/pageNavigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { Card } from '#/ui/sales/Card';
import { customerOperations } from './operations';
import type { SentCustomer } from './records';
import { storeCustomer } from './storeCustomer';

const { vistSaveKp } = callsOf(customerOperations);

const SHORTEST = 5;

interface Params extends Answers<Id> {
  kp_id?: Id;
  /** The customer isn't stored yet: the visit does it first, and tells who asked for it his id. */
  isNew?: boolean;
  /** The new customer as he is sent, as JSON text. */
  params?: string;
  /** The form that he was written down on. It closes together with this page. */
  keyAddAndEdit?: string;
}

interface State {
  text: string;
}

/** Writes down a visit to a customer to be won. */
export default class VisitFormPage extends PageBase<Params, State> {
  override state: State = { text: '' };

  private kp_id = this.getParam('kp_id');
  private readonly search = locateVisit(undefined);

  override componentDidMount() {
    this.keepState(`customer ${this.kp_id || this.getParam('params')}`, 'text');
  }

  private async storeCustomer() {
    const customer = fromJson<SentCustomer>(this.getParam('params'));
    if (!this.getParam('isNew') || this.kp_id || !customer) return;
    this.kp_id = await storeCustomer(customer);
    this.renameInput(`customer ${this.kp_id}`);
    this.tellAsker(this.kp_id);
  }

  private readonly submit = async () => {
    const { text } = this.state;
    if (text.length < SHORTEST) {
      nativeBridge.showToast('拜访内容不能少于5个字');
      return;
    }
    const { lat, lon: lng } = (await searchEnds(this.search)) ?? {};
    await this.storeCustomer();
    await vistSaveKp({
      kp_id: this.kp_id,
      visit_content: text,
      position_id: sessionInfo.app.position_id,
      gis: lat && lng ? { lat, lng } : {},
    });
    await nativeBridge.showToast('操作成功', 'success');
    const form = this.getParam('keyAddAndEdit');
    if (form) finishBoth(this.props.navigation, form);
    else this.finishPage();
  };

  override render() {
    const { text } = this.state;
    return (
      <FormPage title="新增拜访" hasInput={!isEmpty(text)} isComplete={!isEmpty(text)} onSubmit={this.submit}>
        <Card>
          <Card.Header title="请填写拜访详情" />
          <Card.Body>
            <SpeechTextArea
              replaces
              value={text}
              maxLength={500}
              placeholder="请输入不少于5个字的内容"
              onChange={change => this.setState({ text: change })}
            />
          </Card.Body>
        </Card>
      </FormPage>
    );
  }
}

import dayjs from 'dayjs';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { SpeechTextArea } from '#/features/sales/blocks/formRows/SpeechTextArea';
import { locateVisit, searchEnds } from '#/features/sales/fieldWork/visits/shared/form/position';
import { lookForVisit } from '#/features/sales/fieldWork/visits/shared/lookForVisit';
import { fromJson, isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { keptForm } from '#/shell/sales/keptForm';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { Card } from '#/ui/sales/Card';
import { customerOperations } from './operations';
import type { SentCustomer } from './records';
import { storeCustomer } from './storeCustomer';

const { vistSaveKp, getClueListByParams } = callsOf(customerOperations);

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
  /** It may be stored already, as it was then. Otherwise only a visit in the same words can be this one. */
  wasSent?: boolean;
}

/** Writes down a visit to a customer to be won. */
export default class VisitFormPage extends PageBase<Params, State> {
  override state: State = { text: '' };

  private kp_id = this.getParam('kp_id');
  private readonly search = locateVisit(undefined);
  private kept = keptForm<State>(`customer ${this.kp_id || this.getParam('params')}`);

  override componentDidMount() {
    this.restore();
    this.untilUnmount(() => this.kept.keep(undefined));
  }

  /** What was there when the phone ended the app may have been sent just before. */
  private async restore() {
    const kept = await this.kept.read();
    if (!kept) return;
    const { find, tellArrived } = this.lookFor(kept);
    const { kp_id } = this;
    const stored = kp_id && (await vistSaveKp({ kp_id }, { find, onlyLooks: true }).catch(reportFault));
    if (stored) {
      this.kept.keep(undefined);
      tellArrived();
    } else if (!this.state.text) this.setState(kept);
  }

  override componentDidUpdate() {
    this.kept.keep(this.state.text ? this.state : undefined);
  }

  private async storeCustomer() {
    const customer = fromJson<SentCustomer>(this.getParam('params'));
    if (!this.getParam('isNew') || this.kp_id || !customer) return;
    this.kp_id = await storeCustomer(customer);
    this.tellAsker(this.kp_id);
    // Should the phone end the app now, his visit is gone on with from his own page.
    this.kept.keep(undefined);
    this.kept = keptForm(`customer ${this.kp_id}`);
    this.kept.keep(this.state);
  }

  private lookFor({ text, wasSent }: State) {
    return lookForVisit(async (_, since) => {
      const { list = [] } = await getClueListByParams({ kp_id: this.kp_id, page: 1 });
      return list.find(
        ({ c_t, visit_content }) => !dayjs(c_t).isBefore(since) && (wasSent || visit_content === text),
      );
    }, text);
  }

  private readonly submit = async () => {
    const { text } = this.state;
    if (text.length < SHORTEST) {
      nativeBridge.showToast('拜访内容不能少于5个字');
      return;
    }
    const { lat, lon: lng } = (await searchEnds(this.search)) ?? {};
    await this.storeCustomer();
    const visit = {
      kp_id: this.kp_id,
      visit_content: text,
      position_id: sessionInfo.app.position_id,
      gis: lat && lng ? { lat, lng } : {},
    };
    const { find, tellChanged } = this.lookFor(this.state);
    this.setState({ wasSent: true });
    await vistSaveKp(visit, { find });
    this.kept.keep(undefined);
    await tellChanged();
    await nativeBridge.showToast('操作成功', 'success');
    const form = this.getParam('keyAddAndEdit');
    if (form) this.goBack(form);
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

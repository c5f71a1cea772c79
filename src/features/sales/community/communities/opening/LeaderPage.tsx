import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { readRecord } from '../shared/readRecord';
import type { ClueRecord } from '../shared/records';
import { isFilled, LeaderForm } from './LeaderForm';
import { type LeaderFields, leaderFieldsOf } from './records';
import { StepBar } from './StepBar';
import { saveLeader } from './saveClue';

const required = ['person_name', 'phone', 'id_card', 'wx_name', 'wx_num'] as const;
const FEWEST_MEMBERS = 50;

interface Params {
  itemInfo?: ClueRecord | string;
  /** Began with a known clue, which nothing else can take the place of. */
  isFromEdit?: boolean;
}

interface State {
  leader: LeaderFields;
}

/** The first step to a new community: who leads it. */
export default class LeaderPage extends PageBase<Params, State> {
  /** What is known so far. Who comes back to this step goes on with the same clue. */
  private clue: ClueRecord = readRecord<ClueRecord>(this.getParam('itemInfo') || undefined);

  override state: State = { leader: leaderFieldsOf(this.clue) };

  private readonly chooseKnown = async () => {
    const chosen = await this.askPage('ViewSelectCorA', { isCommunity: false });
    if (!chosen) return;
    this.clue = { ...this.clue, kp_id: chosen.kp_id };
    this.setState({ leader: leaderFieldsOf(chosen) });
  };

  private readonly goOn = async () => {
    const { leader } = this.state;
    if (!(Number.parseInt(leader.wx_num, 10) >= FEWEST_MEMBERS)) {
      nativeBridge.showToast('微信人数需大于50');
      return;
    }
    const kp_id = await saveLeader(leader, this.clue.kp_id);
    this.clue = { ...this.clue, ...leader, kp_id };
    const stored = await this.askPage('AddEditCommunity', {
      itemInfo: this.clue,
      isFromEdit: this.params?.isFromEdit,
    });
    if (stored) this.clue = { ...this.clue, ...stored };
  };

  override render() {
    const { leader } = this.state;
    return (
      <FormPage
        title="开通社群"
        submitText="下一步"
        header={<StepBar step={0} />}
        action={this.params?.isFromEdit ? undefined : { name: '选择已有团长', onPress: this.chooseKnown }}
        isComplete={isFilled(leader, required)}
        onSubmit={this.goOn}
      >
        <LeaderForm
          leader={leader}
          required={required}
          onChange={change => this.setState({ leader: { ...leader, ...change } })}
        />
      </FormPage>
    );
  }
}

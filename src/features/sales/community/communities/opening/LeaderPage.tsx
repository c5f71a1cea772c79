import { compareStructural } from 'mobx';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { fromJson } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import type { ClueRecord } from '../shared/records';
import { LeaderForm } from './LeaderForm';
import { isFilled, type LeaderFields, leaderFieldsOf, type PlaceFields, placeFieldsOf } from './records';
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
  /** What is stored so far. Who comes back to this step goes on with the same clue. */
  clue: ClueRecord;
  leader: LeaderFields;
  /** What the next step was left with. */
  place?: PlaceFields;
}

const stateOf = (clue: ClueRecord): State => ({ clue, leader: leaderFieldsOf(clue) });

/** The first step to a new community: who leads it. */
export default class LeaderPage extends PageBase<Params, State> {
  override state: State = stateOf(fromJson<ClueRecord>(this.getParam('itemInfo')) ?? {});

  private readonly chooseKnown = async () => {
    const chosen = await this.askPage('ViewSelectCorA', { isCommunity: false });
    if (chosen)
      this.setState(({ clue }) => stateOf({ ...clue, ...leaderFieldsOf(chosen), kp_id: chosen.kp_id }));
  };

  private readonly goOn = async () => {
    const { clue, leader, place } = this.state;
    if (!(Number.parseInt(leader.wx_num, 10) >= FEWEST_MEMBERS)) {
      nativeBridge.showToast('微信人数需大于50');
      return;
    }
    const itemInfo = { ...clue, ...leader, kp_id: await saveLeader(leader, clue.kp_id) };
    this.setState({ clue: itemInfo });
    const { isFromEdit } = this.params ?? {};
    const left = await this.askPage('AddEditCommunity', { itemInfo, place, isFromEdit });
    if (left) this.setState(left);
  };

  private get hasInput() {
    const { clue, leader, place } = this.state;
    const isPlaceStored = !place || compareStructural(place, placeFieldsOf(clue));
    return !isPlaceStored || !compareStructural(leader, leaderFieldsOf(clue));
  }

  override render() {
    const { leader } = this.state;
    return (
      <FormPage
        title="开通社群"
        submitText="下一步"
        header={<StepBar step={0} />}
        action={this.params?.isFromEdit ? undefined : { name: '选择已有团长', onPress: this.chooseKnown }}
        hasInput={this.hasInput}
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

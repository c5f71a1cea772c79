import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { LeaderForm } from './LeaderForm';
import { type OpeningParams, openingOf } from './Opening';
import { isFilled } from './records';
import { StepBar } from './StepBar';

const required = ['person_name', 'phone', 'id_card', 'wx_name', 'wx_num'] as const;
const FEWEST_MEMBERS = 50;

interface Params extends OpeningParams {
  /** Began with a known clue, which nothing else can take the place of. */
  isFromEdit?: boolean;
}

/** The first step to a new community: who leads it. */
export default class LeaderPage extends PageBase<Params> {
  private readonly opening = openingOf(this);

  override componentDidMount() {
    this.whenLeft(this.opening.store.end);
  }

  private readonly chooseKnown = async () => {
    const chosen = await this.askPage('ViewSelectCorA', { isCommunity: false });
    if (chosen) this.opening.store.takeLeader(chosen);
  };

  private readonly goOn = async () => {
    const { store, key } = this.opening;
    if (!(Number.parseInt(store.leader.wx_num, 10) >= FEWEST_MEMBERS)) {
      nativeBridge.showToast('微信人数需大于50');
      return;
    }
    await store.storeLeader();
    if (!this.props.navigation.isFocused()) return;
    const { isFromEdit } = this.params ?? {};
    this.goPage('AddEditCommunity', { opening: key, itemInfo: store.clue, isFromEdit });
  };

  override render() {
    const { leader, wouldBeLost, isClosed, closedText, changeLeader } = this.opening.store;
    const { isFromEdit } = this.params ?? {};
    // Who can still pick another place isn't held up by one under review.
    const isOver = isClosed && isFromEdit;
    return (
      <FormPage
        title="开通社群"
        submitText={isOver ? closedText : '下一步'}
        header={<StepBar step={0} />}
        hasInput={wouldBeLost}
        isComplete={!isOver && isFilled(leader, required)}
        onSubmit={this.goOn}
      >
        <LeaderForm
          leader={leader}
          required={required}
          onChooseKnown={isFromEdit ? undefined : this.chooseKnown}
          onChange={changeLeader}
        />
      </FormPage>
    );
  }
}

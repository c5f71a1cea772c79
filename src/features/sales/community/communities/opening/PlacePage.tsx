import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import type { ClueRecord } from '../shared/records';
import { PlaceForm } from './PlaceForm';
import { areaOf, isFilled, type PlaceFields, placeFieldsOf } from './records';
import { StepBar } from './StepBar';
import { savePlace } from './saveClue';

interface State {
  /** What is stored so far. */
  clue: ClueRecord;
  place: PlaceFields;
}

/** Hands back how far it has come, for whoever returns to it from the step before. */
interface Params extends Answers<State> {
  /** With the leader that the step before has stored. */
  itemInfo: ClueRecord;
  /** What was filled in here before. */
  place?: PlaceFields;
  isFromEdit?: boolean;
}

const stateOf = (clue: ClueRecord): State => ({ clue, place: placeFieldsOf(clue) });

/** The second step to a new community: where its orders are handed out. */
export default class PlacePage extends PageBase<Params, State> {
  override state: State = {
    ...stateOf(this.params?.itemInfo ?? {}),
    ...(this.params?.place && { place: this.params.place }),
  };

  override componentDidMount() {
    this.checkParams(['itemInfo']);
    this.untilUnmount(() => this.tellAsker(this.state));
  }

  private readonly chooseKnown = async () => {
    const chosen = await this.askPage('ViewSelectCorA', { isCommunity: true });
    if (!chosen) return;
    const { location, poi_id, org_name } = chosen;
    this.setState(({ clue }) => stateOf({ ...clue, ...placeFieldsOf(chosen), location, poi_id, org_name }));
  };

  private readonly goOn = async () => {
    const { clue, place } = this.state;
    const poi_id = await savePlace(place, clue);
    const stored = { ...clue, ...place, location: place.target_location, poi_id };
    this.setState({ clue: stored });
    this.goPage('MsgConfirm', { itemInfo: stored });
  };

  override render() {
    const { place } = this.state;
    return (
      <FormPage
        title="开通社群"
        submitText="下一步"
        header={<StepBar step={1} />}
        action={this.params?.isFromEdit ? undefined : { name: '选择已有社区', onPress: this.chooseKnown }}
        isComplete={isFilled(place, ['poi_name', 'poi_address', 'type_name']) && areaOf(place) !== ''}
        onSubmit={this.goOn}
      >
        <PlaceForm
          place={place}
          required={['poi_name', 'type', 'area', 'poi_address']}
          onChange={change => this.setState({ place: { ...place, ...change } })}
        />
      </FormPage>
    );
  }
}

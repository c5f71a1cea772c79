import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { PageBase } from '#/shell/sales/PageBase';
import { type OpeningParams, openingOf } from './Opening';
import { PlaceForm } from './PlaceForm';
import { areaOf, isFilled } from './records';
import { StepBar } from './StepBar';

interface Params extends OpeningParams {
  isFromEdit?: boolean;
}

/** The second step to a new community: where its orders are handed out. Who goes back a step finds it as he left it. */
export default class PlacePage extends PageBase<Params> {
  private readonly opening = openingOf(this);

  override componentDidMount() {
    if (!this.params?.opening) this.checkParams(['itemInfo']);
    if (!this.params?.isFromEdit) this.whenLeft(this.opening.store.leavePlace);
  }

  private readonly chooseKnown = async () => {
    const chosen = await this.askPage('ViewSelectCorA', { isCommunity: true });
    if (chosen) this.opening.store.takePlace(chosen);
  };

  private readonly goOn = async () => {
    const { store, key } = this.opening;
    await store.storePlace();
    if (!this.props.navigation.isFocused()) return;
    this.goPage('MsgConfirm', { opening: key, itemInfo: store.clue });
  };

  override render() {
    const { place, isClosed, closedText, changePlace } = this.opening.store;
    const isComplete = isFilled(place, ['poi_name', 'poi_address', 'type_name']) && areaOf(place) !== '';
    return (
      <FormPage
        title="开通社群"
        submitText={isClosed ? closedText : '下一步'}
        header={<StepBar step={1} />}
        isComplete={!isClosed && isComplete}
        onSubmit={this.goOn}
      >
        <PlaceForm
          place={place}
          required={['poi_name', 'type', 'area', 'poi_address']}
          onChooseKnown={this.params?.isFromEdit ? undefined : this.chooseKnown}
          onChange={changePlace}
        />
      </FormPage>
    );
  }
}

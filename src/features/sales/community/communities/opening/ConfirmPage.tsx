import { ScrollView } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { isEmpty } from '#/platform/functions';
import { PressWeight } from '#/platform/takingPresses';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { communityOperations } from '../operations';
import { LeaderCard, PlaceCard } from '../shared/DetailCards';
import { type OpeningParams, openingOf } from './Opening';

const { poiClueSubmitVerify } = callsOf(communityOperations);

/** The last step to a new community: sends it for review. */
export default class ConfirmPage extends PageBase<OpeningParams> {
  private readonly opening = openingOf(this);

  override componentDidMount() {
    if (!this.params?.opening) this.checkParams(['itemInfo']);
  }

  private readonly submit = submitOnce(async () => {
    const { poi_id } = this.opening.store.clue;
    if (isEmpty(poi_id)) return;
    const message = await poiClueSubmitVerify({ poi_id });
    await nativeBridge.showToast(message, 'success');
    this.leaveFor(['ViewCClientPage'], ['ViewAddAssociation'], ['ViewClueDetail']);
  });

  override render() {
    const { clue, isClosed, closedText } = this.opening.store;
    return (
      <SalesPage title="确认信息">
        <ScrollView contentContainerStyle={{ gap: 12, padding: 12 }}>
          <PlaceCard
            name={clue.poi_name}
            organisation={clue.org_name}
            type={clue.type_name}
            address={clue.poi_address}
          />
          <LeaderCard name={clue.person_name} phone={clue.phone} idCard={clue.id_card} />
        </ScrollView>
        <PressWeight value="final">
          <BottomBtn
            text={isClosed ? closedText : '确认无误，提交审核'}
            disabled={isClosed}
            onPress={this.submit}
          />
        </PressWeight>
      </SalesPage>
    );
  }
}

import { ScrollView } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { communityOperations } from '../operations';
import { LeaderCard, PlaceCard } from '../shared/DetailCards';
import type { ClueRecord } from '../shared/records';

const { poiClueSubmitVerify } = callsOf(communityOperations);

interface Params {
  itemInfo: ClueRecord;
}

/** The last step to a new community: sends it for review. */
export default class ConfirmPage extends PageBase<Params> {
  private readonly clue: ClueRecord = this.params?.itemInfo ?? {};

  override componentDidMount() {
    this.checkParams(['itemInfo']);
  }

  private readonly submit = submitOnce(async () => {
    if (this.clue.poi_id === undefined) return;
    const message = await poiClueSubmitVerify({ poi_id: this.clue.poi_id });
    await nativeBridge.showToast(message, 'success');
    this.leaveFor(['ViewCClientPage'], ['ViewAddAssociation']);
  });

  override render() {
    const { clue } = this;
    return (
      <SalesPage title="确认信息">
        <ScrollView contentContainerStyle={{ gap: 12 }}>
          <PlaceCard
            name={clue.poi_name}
            organisation={clue.org_name}
            type={clue.type_name}
            address={clue.poi_address}
          />
          <LeaderCard name={clue.person_name} phone={clue.phone} idCard={clue.id_card} />
        </ScrollView>
        <BottomBtn text="确认无误，提交审核" onPress={this.submit} />
      </SalesPage>
    );
  }
}

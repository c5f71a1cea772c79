import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { UnderlineTabs } from '#/ui/sales/Tabs';
import { InviteCardPK, StartCardPK } from '../league/shared/challengeCards';
import type { Challenge } from '../league/shared/records';
import { challengeOperations } from './operations';
import { ScenePage } from './ScenePage';
import { type ChallengePress, settleChallenge } from './settleChallenge';

const { getPKReceiveList, getPKInitiateList } = callsOf(challengeOperations);

const received = { label: '我收到的', load: getPKReceiveList, emptyText: '当前暂无收到的挑战消息' };
const sent = { label: '我发起的', load: getPKInitiateList, emptyText: '当前暂无发起的挑战消息' };
const tabs = [received, sent];

/** All challenges of a scene. */
export default class ChallengesPage extends ScenePage {
  private readonly challenges = new PagedList<Challenge, number>({
    end: 'first answer',
    choice: 0,
    idOf: ({ games_id }) => games_id,
    load: (_, tab) => tabs[tab].load(this.scene),
  });

  override componentDidMount() {
    this.challenges.refresh();
  }

  private readonly press = submitOnce(async (challenge: Challenge, press: ChallengePress) => {
    const done = await settleChallenge(this, salesClickIds.ViewPKChallengeMsg, challenge, press);
    if (!done) return;
    this.challenges.reload();
    await nativeBridge.showToast(done, 'success');
    // The scene's page tells whom the user meets now.
    if (press === 'accept') this.finishPage();
  });

  override render() {
    const tab = tabs[this.challenges.choice];
    return (
      <SalesPage white title="挑战消息">
        <UnderlineTabs
          showSeperator
          tabs={tabs}
          visibleTabsCount={2}
          onChange={(_, index) => this.challenges.show(index)}
        />
        <SalesList
          list={this.challenges}
          emptyText={tab.emptyText}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => {
            const press = (part: ChallengePress) => this.press(item, part);
            return tab === received ? (
              <InviteCardPK data={item} onPress={press} />
            ) : (
              <StartCardPK data={item} buttonTitle="撤销" onClicked={press} />
            );
          }}
        />
      </SalesPage>
    );
  }
}

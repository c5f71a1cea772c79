import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { listOf } from '#/platform/functions';
import { bottomHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { closeWithAllAbove } from '#/shell/common/pageNavigation';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { useRemaining } from '#/ui/common/useRemaining';
import { Button } from '#/ui/sales/Button';
import { InviteCardPK, isPending, StartCardPK } from '../league/shared/challengeCards';
import { LeaguePage } from '../league/shared/LeaguePage';
import type { Challenge } from '../league/shared/records';
import { SectionHeader } from '../league/shared/teamHeadings';
import { challengeOperations, type Standing } from './operations';
import { ScenePage } from './ScenePage';
import { StandingCard } from './StandingCard';
import { type ChallengePress, settleChallenge } from './settleChallenge';
import { showPairing } from './showPairing';

const { getPKOrgInfo, getPKReceiveList, getPKInitiateList, getSuccessPkGamesByOrgId } =
  callsOf(challengeOperations);
const clicks = salesClickIds.ViewPKChoseOpponent;

const PAIRING_MS = 30_000;
/** The others have a page of their own. */
const SHOWN_SENT = 2;

const isAhead = (seconds: number | string = 0) => Date.now() < Number(seconds) * 1000;

/** What can be done until a moment, and goes when that has come. */
const Until = ({ end, children }: { end?: number | string; children: ReactNode }) =>
  useRemaining(end) > 0 && children;

interface Messages {
  received: Challenge[];
  sent: Challenge[];
}

/** Where the user chooses whom he meets in a scene: he challenges others, and they him. */
export default class SceneHomePage extends ScenePage {
  private readonly standing = new Answer<Standing>(() => getPKOrgInfo(this.scene));
  private readonly messages = new Answer<Messages>(async () => {
    const [received, sent] = await Promise.all([getPKReceiveList(this.scene), getPKInitiateList(this.scene)]);
    return { received: listOf(received), sent: listOf(sent) };
  });
  /** Until his rivals are settled, or he leaves. */
  private isWaiting = true;

  override componentDidMount() {
    if (!this.checkParams(['pk_scene_id'])) return;
    this.standing.refresh();
    this.messages.refresh();
    const timer = setInterval(this.checkPairing, PAIRING_MS);
    this.untilUnmount(
      () => clearInterval(timer),
      () => {
        this.isWaiting = false;
      },
    );
    this.whenShown(this.checkPairing);
  }

  private readonly checkPairing = async () => {
    if (!this.isWaiting) return;
    const pairing = await getSuccessPkGamesByOrgId(this.scene).catch(reportFault);
    if (!this.isWaiting || !pairing?.list?.length) return;
    this.isWaiting = false;
    await showPairing(pairing);
    closeWithAllAbove(this.props.navigation);
  };

  private readonly press = submitOnce(async (challenge: Challenge, press: ChallengePress) => {
    const done = await settleChallenge(this, clicks, challenge, press);
    if (!done) return;
    this.messages.reload();
    await nativeBridge.showToast(done, 'success');
    if (press === 'accept') this.checkPairing();
  });

  private readonly showAll = () => {
    this.report(clicks.checkAll);
    this.goPage('ViewPKChallengeMsg', this.scene);
  };

  private readonly challenge = () => {
    this.report(clicks.challenge);
    this.goPage('ViewPKChallenge', this.scene);
  };

  private readonly renderMessages = ({ received, sent }: Messages) => {
    if (received.length + sent.length === 0) return <Text style={styles.empty}>当前暂无任何挑战消息</Text>;
    const open = received.filter(each => isPending(each) && isAhead(each.end_time_stamp));
    if (open.length + sent.length === 0) return <Text style={styles.empty}>暂无待处理的挑战消息</Text>;
    return (
      <>
        <Until end={Math.max(...open.map(each => Number(each.end_time_stamp)))}>
          <Text style={styles.kind}>我收到的</Text>
        </Until>
        {open.map(each => (
          <Until key={each.games_id} end={each.end_time_stamp}>
            <InviteCardPK data={each} onPress={part => this.press(each, part)} />
          </Until>
        ))}
        {sent.length > 0 && <Text style={styles.kind}>我发起的</Text>}
        {sent.slice(0, SHOWN_SENT).map(each => (
          <StartCardPK
            key={each.games_id}
            data={each}
            buttonTitle="撤销"
            onClicked={part => this.press(each, part)}
          />
        ))}
      </>
    );
  };

  override render() {
    const { season_name = '', scene_name = '', select_rival_end_time } = this.standing.value ?? {};
    return (
      <LeaguePage
        title="选择PK对手"
        subtitle={season_name + scene_name}
        background={{ icon: 'icon/chose_pk_back', height: 284 }}
      >
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={this.standing}>{standing => <StandingCard standing={standing} />}</AnswerView>
          <SectionHeader isLight title="挑战消息" action="查看全部" onPress={this.showAll} />
          <AnswerView answer={this.messages}>{this.renderMessages}</AnswerView>
        </PageScroll>
        <Until end={select_rival_end_time}>
          <View style={styles.footer}>
            <Button type="primary" style={styles.button} onPress={this.challenge}>
              发起挑战
            </Button>
          </View>
        </Until>
      </LeaguePage>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  empty: { marginTop: 40, fontSize: 14, textAlign: 'center', color: 'rgba(255, 255, 255, 0.6)' },
  kind: { marginTop: 12, marginHorizontal: 12, fontSize: 14, color: 'rgba(255, 255, 255, 0.6)' },
  footer: { paddingTop: 8, paddingHorizontal: 12, paddingBottom: 20 + bottomHeight },
  button: { height: 46, borderRadius: 23 },
});

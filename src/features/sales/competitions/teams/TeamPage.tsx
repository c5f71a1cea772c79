import { StyleSheet, Text } from 'react-native';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { isEmpty, listOf } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import type { Reply } from '../league/shared/CardFrame';
import { DetailCard, isComplete } from '../league/shared/DetailCard';
import { InviteCard, StartCard } from '../league/shared/invitationCards';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { Invitation, TeamDetail } from '../league/shared/records';
import { SectionHeader } from '../league/shared/teamHeadings';
import { answerInvitation } from './answerInvitation';
import { confirmStep } from './confirmStep';
import { teamOperations } from './operations';

const { getTeamInfo, getTeamJoinMsgList, teamFound } = callsOf(teamOperations);

const LEAST_MEMBERS = 3;
/** Of either kind of message. The others have a page of their own. */
const SHOWN = 3;

interface Messages {
  received: Invitation[];
  sent: Invitation[];
}

interface Params extends Partial<OfLeague> {
  /** Somebody else's team. */
  team_id?: Id;
}

/** The user's team, and who wants to join it; or another one that he may meet. */
export default class TeamPage extends PageBase<Params> {
  private readonly league = leagueOf(this.params);
  private readonly otherTeam = this.params?.team_id;
  private readonly team = new Answer(() => getTeamInfo({ ...this.league, team_id: this.otherTeam }));
  private readonly messages = new Answer<Messages>(async () => {
    const [received, sent] = await Promise.all(
      [1, 2].map(invited_type =>
        getTeamJoinMsgList({ ...this.league, invited_type, page: 1, pageSize: SHOWN }),
      ),
    );
    return { received: listOf(received), sent: listOf(sent) };
  });

  override componentDidMount() {
    this.load();
  }

  private readonly load = () => {
    this.team.reload();
    if (!this.otherTeam) this.messages.reload();
  };

  private readonly answer = submitOnce(async (invitation: Invitation, reply: Reply) => {
    const msg = await answerInvitation('member', this.league, invitation, reply);
    if (msg === undefined) return;
    this.load();
    nativeBridge.showToast(msg, 'success');
  });

  private readonly complete = submitOnce(async () => {
    const question = { title: '确定立即成团？', msg: '成团后不能变更队员', yes: '立即成团' };
    if (!(await confirmStep(question))) return;
    const { msg = '' } = await teamFound({ ...this.league, team_id: this.team.value?.team_id });
    this.load();
    nativeBridge.showToast(msg, 'success');
  });

  private readonly renderTeam = (team: TeamDetail) =>
    isEmpty(team.team_id ?? this.otherTeam) ? (
      <EmptyPlaceholder tip="暂无团队信息" style={styles.none} />
    ) : (
      <DetailCard
        data={team}
        isCaptain={isCaptain(team)}
        onPress={() => this.goPage('ViewGroupInvite', this.league)}
      />
    );

  private readonly renderMessages = ({ received, sent }: Messages) =>
    received.length + sent.length > 0 && (
      <>
        <SectionHeader
          title="队员消息"
          action="查看全部"
          onPress={() => this.goPage('ViewGroupMsg', this.league)}
        />
        {received.length > 0 && <Text style={styles.kind}>我收到的</Text>}
        {received.map(message => (
          <InviteCard
            key={message.invited_id}
            data={message}
            iconShow={false}
            onPress={reply => this.answer(message, reply)}
          />
        ))}
        {sent.length > 0 && <Text style={styles.kind}>我发起的</Text>}
        {sent.map(message => (
          <StartCard key={message.invited_id} data={message} />
        ))}
      </>
    );

  override render() {
    const team = this.team.value ?? {};
    const canComplete = isCaptain(team) && !isComplete(team) && Number(team.team_user_num) >= LEAST_MEMBERS;
    return (
      <SalesPage
        title={team.team_name ?? '我的团队'}
        right={isCaptain(team) ? '编辑' : undefined}
        onPressRight={() => this.goPage('ViewGroupEdit', { ...this.league, info: team })}
      >
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={this.team}>{this.renderTeam}</AnswerView>
          <AnswerView answer={this.messages}>{this.renderMessages}</AnswerView>
        </PageScroll>
        {canComplete && <BottomBtn text="立即成团" onPress={this.complete} />}
      </SalesPage>
    );
  }
}

const isCaptain = ({ is_captain }: TeamDetail) => Number(is_captain) === 1;

const styles = StyleSheet.create({
  none: { paddingVertical: 60 },
  content: { paddingBottom: 20 },
  kind: { marginTop: 12, marginHorizontal: 12, fontSize: 14, color: colors.grey },
});

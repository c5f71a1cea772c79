import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import type { Reply } from '../league/shared/CardFrame';
import { InviteCard } from '../league/shared/invitationCards';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { Invitation } from '../league/shared/records';
import { TipView } from '../league/shared/teamHeadings';
import { answerInvitation } from './answerInvitation';
import { teamOperations } from './operations';
import { showTeam } from './showTeam';

const { getChoicePkTeamData } = callsOf(teamOperations);

/** The teams that have invited the user. He can join one. */
export default class TeamInvitationsPage extends PageBase<Partial<OfLeague>> {
  private readonly league = leagueOf(this.params);

  private readonly invitations = new PagedList<Invitation>({
    pageSize: 8,
    idOf: ({ invited_id }) => invited_id,
    load: ({ pageNum, pageSize }) =>
      getChoicePkTeamData({ ...this.league, invited_type: 2, page: pageNum, pageSize }),
  });

  override componentDidMount() {
    this.invitations.refresh();
  }

  private readonly answer = submitOnce(async (invitation: Invitation, reply: Reply) => {
    const msg = await answerInvitation('team', this.league, invitation, reply);
    if (msg === undefined) return;
    if (reply === 'deny') this.invitations.reload();
    await nativeBridge.showToast(msg, 'success');
    if (reply === 'accept') showTeam(this.props.navigation, this.league);
  });

  override render() {
    return (
      <SalesPage white title="加入团队">
        <TipView value="最多只能加入一个团队，请认真选择哦~" />
        <SalesList
          list={this.invitations}
          emptyText="暂无记录"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <InviteCard isPK={false} data={item} onPress={reply => this.answer(item, reply)} />
          )}
        />
      </SalesPage>
    );
  }
}

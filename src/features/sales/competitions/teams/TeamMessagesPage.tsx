import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { UnderlineTabs } from '#/ui/sales/Tabs';
import type { Reply } from '../league/shared/CardFrame';
import { InviteCard, StartCard } from '../league/shared/invitationCards';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { Invitation } from '../league/shared/records';
import { answerInvitation } from './answerInvitation';
import { teamOperations } from './operations';

const { getTeamJoinMsgList } = callsOf(teamOperations);

const RECEIVED = 1;
const SENT = 2;
const tabs = [
  { label: '我收到的', value: RECEIVED },
  { label: '我发起的', value: SENT },
];

/** Who wants to join the user's team, and whom it has invited. */
export default class TeamMessagesPage extends PageBase<Partial<OfLeague>> {
  private readonly league = leagueOf(this.params);

  private readonly messages = new PagedList<Invitation, number>({
    pageSize: 8,
    choice: RECEIVED,
    idOf: ({ invited_id }) => invited_id,
    load: ({ pageNum, pageSize }, invited_type) =>
      getTeamJoinMsgList({ ...this.league, invited_type, page: pageNum, pageSize }),
  });

  override componentDidMount() {
    this.messages.refresh();
  }

  private readonly answer = submitOnce(async (message: Invitation, reply: Reply) => {
    const msg = await answerInvitation('member', this.league, message, reply);
    if (msg === undefined) return;
    this.messages.reload();
    nativeBridge.showToast(msg, 'success');
  });

  override render() {
    return (
      <SalesPage white title="队伍消息">
        <UnderlineTabs tabs={tabs} visibleTabsCount={2} onChange={({ value }) => this.messages.show(value)} />
        <SalesList
          list={this.messages}
          emptyText="暂无记录"
          ItemSeparatorComponent={null}
          renderItem={({ item }) =>
            this.messages.choice === SENT ? (
              <StartCard data={item} />
            ) : (
              <InviteCard iconShow={false} data={item} onPress={reply => this.answer(item, reply)} />
            )
          }
        />
      </SalesPage>
    );
  }
}

import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { MemberCard } from '../league/shared/invitationCards';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { Candidate } from '../league/shared/records';
import { HeaderView, SectionHeader } from '../league/shared/teamHeadings';
import { type Candidates, teamOperations } from './operations';

const { getChoicePkTeamMemberData, addInvitedMemberMsg } = callsOf(teamOperations);

/** Whom a captain can invite into his team. */
export default class InvitePage extends PageBase<Partial<OfLeague>> {
  private readonly league = leagueOf(this.params);

  private readonly candidates = new PagedList<Candidate, undefined, Omit<Candidates, 'member_list'>>({
    pageSize: 8,
    idOf: ({ pk_object_id }) => pk_object_id,
    load: async ({ pageNum, pageSize }) => {
      const { member_list, ...rest } = await getChoicePkTeamMemberData({
        ...this.league,
        page: pageNum,
        pageSize,
      });
      return { rows: member_list, rest };
    },
  });

  override componentDidMount() {
    this.candidates.refresh();
  }

  private readonly invite = submitOnce(async ({ pk_object_id }: Candidate) => {
    const { team_id } = this.candidates.rest?.team_info ?? {};
    const { msg = '' } = await addInvitedMemberMsg({ ...this.league, team_id, object_id: pk_object_id });
    this.candidates.reload();
    nativeBridge.showToast(msg, 'success');
  });

  private readonly renderCandidate = (candidate: Candidate) => (
    <MemberCard key={candidate.pk_object_id} data={candidate} onPress={() => this.invite(candidate)} />
  );

  override render() {
    const { team_info, recommend_list = [] } = this.candidates.rest ?? {};
    return (
      <SalesPage white title="邀请队员">
        {team_info && <HeaderView data={team_info} />}
        <SalesList
          list={this.candidates}
          emptyText="暂无记录"
          ItemSeparatorComponent={null}
          ListHeaderComponent={
            team_info && (
              <>
                <SectionHeader title="推荐列表" />
                {recommend_list.map(this.renderCandidate)}
                <SectionHeader title="队员列表" />
              </>
            )
          }
          renderItem={({ item }) => this.renderCandidate(item)}
        />
      </SalesPage>
    );
  }
}

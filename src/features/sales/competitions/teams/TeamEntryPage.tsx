import { StyleSheet } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { known } from '#/shell/common/text';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { EntryCard } from '../league/shared/EntryCard';
import { LeaguePage } from '../league/shared/LeaguePage';
import { leagueOf } from '../league/shared/leagueOf';
import type { OfLeague } from '../league/shared/leagueOperations';
import { type TeamPlaces, teamOperations } from './operations';

const { getJoinTeamView } = callsOf(teamOperations);

/** Where the user decides whether he leads a team or joins one. */
export default class TeamEntryPage extends PageBase<Partial<OfLeague>> {
  private readonly league = leagueOf(this.params);
  private readonly places = new Answer(() => getJoinTeamView(this.league));

  override componentDidMount() {
    this.places.refresh();
  }

  private readonly renderCards = ({ quota, team_key, ...reward }: TeamPlaces) => (
    <>
      <EntryCard
        icon="icon/tobe_caption"
        title="我要当队长"
        subTitle={`打造自己的优秀团队${known` (剩余${quota}个名额)`}`}
        reward={reward}
        onPress={() => this.goPage('ViewGroupEdit', { ...this.league, team_key })}
      />
      <EntryCard
        icon="icon/tobe_member_back"
        title="我要当队员"
        subTitle="加入优秀团队"
        onPress={() => this.goPage('ViewAddGroup', this.league)}
      />
    </>
  );

  override render() {
    return (
      <LeaguePage title="创建/加入团队" background={{ icon: this.places.value?.img_url, height: 545 }}>
        <PageScroll bounces={false} contentContainerStyle={styles.content}>
          <AnswerView answer={this.places}>{this.renderCards}</AnswerView>
        </PageScroll>
      </LeaguePage>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingTop: 260, paddingBottom: 20 } });

import { StyleSheet } from 'react-native';
import { runJump } from '#/features/sales/blocks/home/runJump';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { leagueHomeOperations } from '../operations';
import { LeaguePage } from '../shared/LeaguePage';
import { leagueOf } from '../shared/leagueOf';
import type { OfLeague } from '../shared/leagueOperations';
import type { LeagueEntry, LeagueHome } from '../shared/records';
import { BuffView } from './BuffView';
import { ConfigView } from './ConfigView';
import { PKCard } from './PKCard';
import { PosterCard } from './PosterCard';
import { ScoreCard } from './ScoreCard';
import { showResult } from './showResult';

const { getPkInfoByEventName } = callsOf(leagueHomeOperations);
const clicks = salesClickIds.ViewPKLeagueMsgDisplay;

interface Params extends Partial<OfLeague> {
  /** What the league is called until its services tell. */
  event_name_cn?: string;
}

/** How the user stands in a league, and what he can do there. */
export default class LeagueHomePage extends PageBase<Params> {
  private readonly league = leagueOf(this.params);

  private readonly home = new Answer(async () => {
    const home = await getPkInfoByEventName(this.league);
    if (this.props.navigation.isFocused()) showResult(home, this.openScene);
    return home;
  });

  override componentDidMount() {
    this.home.refresh();
  }

  private readonly openScene = (sceneId: Id | undefined) =>
    this.goPage('ViewPKRecordDetail', { ...this.league, sceneId });

  private readonly openCurrent = () => {
    const scene = this.home.value?.pk_scene_id;
    this.clickTrace(clicks.curScene, { scene_id: scene });
    this.openScene(scene);
  };

  private readonly follow = (entry: LeagueEntry) =>
    runJump(this.props.navigation, entry, { params: this.league });

  private readonly pressTile = (entry: LeagueEntry, place: number) => {
    this.clickTrace(clicks.entry, { btn_pos: place, target_url: JSON.stringify(entry) });
    this.follow(entry);
  };

  private readonly renderHome = (home: LeagueHome) => (
    <>
      <PosterCard timeRange={home.time_range} name={home.season_name} />
      <ScoreCard score={home.score} start={home.start_time} end={home.end_time} />
      <PKCard status={home.games_result} sides={home.games_detail} onPress={this.openCurrent} />
      <BuffView entries={home.activity} onPress={this.follow} />
      <ConfigView entries={home.button} onPress={this.pressTile} />
    </>
  );

  override render() {
    return (
      <LeaguePage title={this.home.value?.event_name ?? this.getParam('event_name_cn')}>
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={this.home}>{this.renderHome}</AnswerView>
        </PageScroll>
      </LeaguePage>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 20 } });

/*
 * Shows a manager how the salespeople of the team rank in one scene of the season. Loading takes
 * two steps: the season answer brings the scenes and the current season's id, and only inside its
 * AnswerView does a second one load the ranking for that season and the selected scene. The
 * selection lives in state and falls back to the service's current scene. The places that are
 * unfolded live there too, and are handed down to the rows.
 */
import { StyleSheet, Text } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { seasonLeagueOperations } from './operations';
import type { LeagueRankRow, LeagueScene, ManagerSceneList, TeamSceneRank } from './records';
import { ScenePage } from './ScenePage';
import { TeamLeagueItem } from './TeamLeagueItem';

const { getRankInSeasonForManagerByScene, getSceneList } = callsOf(seasonLeagueOperations);

interface State {
  chosen?: LeagueScene;
  /** The places whose figures are open; they stay so in other scenes. */
  open: number[];
}

const clicks = salesClickIds.ViewTeamLeagueCoin;

/** What the manager's salespeople have contributed in a scene of the season. */
export default class TeamPage extends PageBase<object, State> {
  /**
   * With chosen left out, the scene getter follows the season answer until the user picks a scene.
   */
  override state: State = { open: [] };

  private readonly season = new Answer(() => getSceneList(), true);

  override componentDidMount() {
    this.season.refresh();
  }

  private get scene(): LeagueScene | undefined {
    // The current scene arrives as two separate fields and is put into the shape of a listed
    // scene. Its name must go into name, because renderRanking compares that field with the
    // season's name to decide whether rows have figures.
    const { curr_scene_id: scene_id, curr_scene_name: name } = this.season.value ?? {};
    // The test is against undefined, not falsiness, so a scene_id of 0 would still count as a
    // scene. Before the season has answered, the result is undefined.
    return this.state.chosen ?? (scene_id === undefined ? undefined : { scene_id, name });
  }

  /**
   * An arrow function in a field keeps this bound when ScenePage calls it, and stays the same
   * function from one render to the next.
   */
  private readonly choose = (scene: LeagueScene) => {
    this.clickTrace(clicks.filt, { league_filter: scene });
    this.setState({ chosen: scene });
  };

  private toggle(place: number, { sale_name }: LeagueRankRow) {
    this.clickTrace(clicks.processIndicators, { sale_name });
    // The new list is built from the state handed to the updater, so quick presses in a row don't
    // overwrite one another. With [0, 2] open, toggling 2 gives [0], and toggling 1 gives [0, 2,
    // 1].
    this.setState(({ open }) => ({
      open: open.includes(place) ? open.filter(other => other !== place) : [...open, place],
    }));
  }

  private renderRanking({ curr_season_name }: ManagerSceneList, ranking: TeamSceneRank) {
    // A missing total_sale hides the line of totals altogether, whereas 0 shows it with a head
    // count of 0. Missing rows become an empty list, which brings up the placeholder.
    const { desc, total_coin = '', total_sale, sale_rank_list: rows = [] } = ranking;
    // The whole season stands among its scenes, without figures of its own.
    const hasFigures = this.scene?.name !== curr_season_name;
    return (
      <>
        {!isEmpty(desc) && <Text style={styles.tip}>{desc}</Text>}
        {total_sale !== undefined && (
          <Text style={styles.total}>
            {`团队贡献值总计：${total_coin} / 当前组别总人数：${total_sale || 0}`}
          </Text>
        )}
        {rows.map((row, place) => (
          <TeamLeagueItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
            key={place}
            row={row}
            hasFigures={hasFigures}
            isOpen={this.state.open.includes(place)}
            onToggle={() => this.toggle(place, row)}
          />
        ))}
        {rows.length === 0 && <EmptyPlaceholder tip="暂无联赛信息" />}
      </>
    );
  }

  override render() {
    // The scene menu stands outside the AnswerViews and reads the value directly, so it has to
    // accept an empty list of scenes while there is no answer.
    const { value } = this.season;
    return (
      <ScenePage
        scenes={value?.scene_list ?? []}
        scene={this.scene}
        menuTitle={value?.curr_season_name}
        onChoose={this.choose}
      >
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={this.season}>
            {season => (
              <AnswerView
                load={getRankInSeasonForManagerByScene}
                choice={{ scene_id: this.scene?.scene_id, season_id: season.curr_season_id }}
              >
                {ranking => this.renderRanking(season, ranking)}
              </AnswerView>
            )}
          </AnswerView>
        </PageScroll>
      </ScenePage>
    );
  }
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingBottom: 24 },
  tip: {
    paddingHorizontal: 16,
    paddingVertical: 9,
    fontSize: 12,
    lineHeight: 18,
    color: colors.orange,
    backgroundColor: '#FFF7E6',
  },
  total: { paddingHorizontal: 16, paddingVertical: 4, fontSize: 12, color: colors.grey },
});

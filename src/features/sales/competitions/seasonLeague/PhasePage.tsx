import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { CoinItem } from './CoinItem';
import { seasonLeagueOperations } from './operations';
import { GmvCard, OwnCoin } from './ownFigures';
import type { LeagueRankRow, LeagueScene, SceneRankInTeam } from './records';
import { ScenePage } from './ScenePage';

const { getRankInTeamBySceneId, getSceneByPhasesId } = callsOf(seasonLeagueOperations);

interface Params {
  phasesId: Id;
  /** 2 while the phase is in progress. */
  status?: Figure;
}

/** Namesakes don't share a place. */
const isOwn = ({ num, sale_name }: LeagueRankRow, own: SceneRankInTeam['curr_sale_rank']) =>
  sale_name === sessionInfo.app.sales_name && Number(num) === Number(own?.num);

interface State {
  chosen?: LeagueScene;
}

const clicks = salesClickIds.ViewSalerLeagueCoin;

/** What a salesperson and his team have contributed in the scenes of a phase. */
export default class PhasePage extends PageBase<Params, State> {
  override state: State = {};

  private readonly scenes = new Answer(() => getSceneByPhasesId({ phases_id: this.params?.phasesId }));

  override componentDidMount() {
    if (this.checkParams(['phasesId'])) this.scenes.refresh();
  }

  /** Until one is chosen, that which is played now, or the first of a phase that has ended. */
  private get scene() {
    const { list = [], curr_scene_id } = this.scenes.value ?? {};
    const played =
      Number(this.params?.status) === 2 ? list.find(scene => scene.scene_id === curr_scene_id) : undefined;
    return this.state.chosen ?? played ?? list[0];
  }

  private readonly choose = (scene: LeagueScene) => {
    this.clickTrace(clicks.filt, { league_filter: scene });
    this.setState({ chosen: scene });
  };

  private readonly openQuotas = () => {
    this.clickTrace(clicks.process);
    const { scene_id: sceneId = '', scene_name: title = '' } = this.scene ?? {};
    this.goPage('ViewSalerLeagueSession', { sceneId, title });
  };

  private renderScene({ scene_id }: LeagueScene) {
    return (
      <AnswerView load={getRankInTeamBySceneId} choice={{ scene_id }}>
        {({ process_quota_is_show, curr_sale_rank: own, rank_list: team = [] }) => (
          <>
            <OwnCoin own={own} onPress={Number(process_quota_is_show) === 1 ? this.openQuotas : undefined} />
            <GmvCard own={own} status={Number(this.params?.status)} />
            <Text style={styles.caption}>团队贡献值排名</Text>
            {team.map((row, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
              <CoinItem key={place} row={row} isOwn={isOwn(row, own)} />
            ))}
            {team.length === 0 && <EmptyPlaceholder tip="暂无联赛信息" style={styles.empty} />}
          </>
        )}
      </AnswerView>
    );
  }

  override render() {
    return (
      <ScenePage hasRules scenes={this.scenes.value?.list ?? []} scene={this.scene} onChoose={this.choose}>
        <View style={styles.band} />
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={this.scenes}>
            {() =>
              this.scene ? this.renderScene(this.scene) : <EmptyPlaceholder centerY tip="暂无联赛信息" />
            }
          </AnswerView>
        </PageScroll>
      </ScenePage>
    );
  }
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 68, backgroundColor: colors.night },
  content: { flexGrow: 1, gap: 8, padding: 12 },
  caption: { paddingVertical: 8, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  empty: { paddingVertical: 40 },
});

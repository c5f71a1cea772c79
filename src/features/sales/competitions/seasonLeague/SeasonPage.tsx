/*
 * Shows a salesperson the season's total contribution above a list of phase cards. Mounting the
 * page refreshes one Answer, and its value feeds both parts: the bar and the total read it
 * directly, while the list is drawn through AnswerView. A press on a card that has a handler runs
 * open, which records the click and moves to ViewSalerLeagueCoin with the phase's id and status.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { LeagueBar } from './LeagueBar';
import { seasonLeagueOperations } from './operations';
import { PhaseCard } from './PhaseCard';
import type { LeaguePhase } from './records';

const { getPhasesList } = callsOf(seasonLeagueOperations);

/** What a salesperson has contributed to the season, phase by phase. */
export default class SeasonPage extends PageBase {
  private readonly season = new Answer(() => getPhasesList());

  override componentDidMount() {
    this.season.refresh();
  }

  /**
   * Reached only from cards that got a press handler in render. A status of 1 or '1' leaves the
   * card without one, while 2, 3 or a missing status, which Number turns into NaN, leads here.
   */
  private open({ phases_id: phasesId, status }: LeaguePhase) {
    this.clickTrace(salesClickIds.ViewSalerLeagueSeason.clickSession, { phasesId });
    this.goPage('ViewSalerLeagueCoin', { phasesId, status });
  }

  override render() {
    // There is no value until the answer has come, so the bar and the total must cope without it.
    // The total shows '-' then; once the season is there, a season_coin that is missing or the
    // number 0 leaves it blank.
    const { value: season } = this.season;
    return (
      <View style={styles.page}>
        <View style={styles.dark}>
          <LeagueBar title={season?.season_name} hasRules />
        </View>
        <PageScroll>
          <View style={[styles.dark, styles.total]}>
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={8}
              style={styles.caption}
              onPress={() => nativeBridge.showToast(season?.desc ?? '')}
            >
              <Text style={styles.captionText}>当前赛季贡献值</Text>
              <StaticIcon icon="icon/team_header_tip" size={12} />
            </TouchableOpacity>
            <Text style={styles.coin}>{season ? season.season_coin || '' : '-'}</Text>
          </View>
          <AnswerView answer={this.season}>
            {({ rank_info: phases = [] }) =>
              phases.length > 0 ? (
                <View style={styles.phases}>
                  {phases.map(phase => (
                    <PhaseCard
                      key={phase.phases_id}
                      phase={phase}
                      onPress={Number(phase.status) === 1 ? undefined : () => this.open(phase)}
                    />
                  ))}
                </View>
              ) : (
                <EmptyPlaceholder tip="暂无联赛信息" />
              )
            }
          </AnswerView>
        </PageScroll>
      </View>
    );
  }
}

/**
 * The minHeight of coin equals its line height, 42, so a blank total takes the same room as a
 * figure.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  dark: { backgroundColor: colors.night },
  total: { alignItems: 'center', gap: 8, paddingTop: 12, paddingBottom: 24 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  captionText: { fontSize: 12, color: colors.lightGrey },
  coin: { minHeight: 42, fontSize: 32, lineHeight: 42, fontWeight: 'bold', color: colors.white },
  phases: { gap: 8, padding: 12 },
});

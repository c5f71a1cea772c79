/*
 * Loads the overview of both months once the page is shown and draws it as a level card, a
 * comparison of the totals and four cards of single figures. `cards` says which fields stand
 * together and which of them open a page of details; `renderPoints` runs through it with the
 * months of the answer. The presses that lead to the explanation page are built by `opener`, which
 * ties a tab there to a click id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { type ComparedFigure, ComparedFigureRow, MonthComparison } from './MonthComparison';
import { pointsOperations } from './operations';
import type { PointsOverview } from './records';
import { SalaryLevelCard } from './SalaryLevelCard';

const { getBdScoreV2 } = callsOf(pointsOperations);
const clicks = salesClickIds.ViewScoreCenter;

/** The salesperson's points of this month and of the last one, and the salary level that follows from them. */
export default class PointsPage extends PageBase {
  /**
   * Returns the handler instead of acting, so that it can be stored in the fields below. It has to
   * be a method, because `cards` calls it while the fields are still being set up. `tab` is the
   * place of a tab on the explanation page: 0 rules, 1 rewards, 2 penalties. The click is reported
   * before the page is left.
   */
  private opener(tab: number, click: string) {
    return () => {
      this.clickTrace(click);
      this.goPage('ViewScoreExplain', { selectedIndex: tab });
    };
  }

  /** The figures of each card. */
  private readonly cards: ComparedFigure[][] = [
    [{ field: 'score_base', title: '基础积分' }],
    [{ field: 'salary_score', title: '佣金折算积分', hidesChange: true }],
    [
      { field: 'absent_nums', title: '出勤天数' },
      { field: 'absent_score', title: '出勤积分' },
    ],
    [
      { field: 'reward_score', title: '奖励积分', open: this.opener(1, clicks.rewards) },
      { field: 'reduce_score', title: '惩罚积分', open: this.opener(2, clicks.penalties) },
    ],
  ];
  private readonly openRules = this.opener(0, clicks.rules);

  /**
   * Each part may be missing from the answer; the empty objects let the reads below give undefined
   * instead of throwing.
   */
  private renderPoints({ last_month = {}, this_month = {}, other = {} }: PointsOverview) {
    // Last month's rank alone decides: an answer with 7 points but no rank still shows the empty
    // text.
    if (isEmpty(last_month.rank)) return <Text style={styles.empty}>没有更多数据啦~</Text>;
    // Named after the props of the comparison components, so that it can be spread into each of
    // them.
    const months = { last: last_month, current: this_month };
    return (
      <PageScroll contentContainerStyle={styles.content}>
        <SalaryLevelCard
          info={other}
          openRules={this.openRules}
          explainTag={() => nativeBridge.alert({ title: '说明', msg: other.regulars_desc })}
        />
        <View style={styles.cards}>
          <MonthComparison {...months} />
          {this.cards.map(figures => (
            <View key={figures[0].field} style={styles.card}>
              {figures.map(figure => (
                <ComparedFigureRow key={figure.field} {...months} figure={figure} />
              ))}
            </View>
          ))}
        </View>
      </PageScroll>
    );
  }

  /**
   * The header stands outside `AnswerView`, so it does not depend on the points having arrived.
   */
  override render() {
    return (
      <View style={styles.page}>
        <PageHeader dark title="积分中心" />
        <AnswerView load={getBdScoreV2}>{points => this.renderPoints(points)}</AnswerView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.night },
  content: { paddingTop: 8, paddingBottom: 32 },
  cards: { gap: 8, marginTop: 12, marginHorizontal: 16 },
  card: { borderRadius: 8, backgroundColor: colors.white },
  empty: { paddingVertical: 90, fontSize: 14, textAlign: 'center', color: colors.grey },
});

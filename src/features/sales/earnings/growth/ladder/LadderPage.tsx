/*
 * Shows where the user stands on the ladder of levels and which categories his points come from.
 * Two requests are loaded as one answer: the ladder gives the levels and point figures, and the
 * user's record gives the level he holds. Tapping a step changes just the selection in the state,
 * which moves the details above the ladder without loading again. Tapping the total or a category
 * opens the list of points, with the category's tag where there is one.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { lastSeen } from '#/features/sales/blocks/lastSeen';
import { blockOperations } from '#/features/sales/blocks/operations';
import { missingPoints, shownLevel, type UserInfo } from '#/features/sales/blocks/userLevel';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { LogoSequence } from '#/ui/sales/levels/badges';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { nameForManagers } from '../managerPageName';
import { growthOperations } from '../operations';
import type { Ladder, LadderLevel, PointCategory } from '../records';
import { CategoryCard } from './CategoryCard';
import { LevelLadder } from './LevelLadder';
import { plainLadder } from './plainLadder';

const { getUserInfo } = callsOf(blockOperations);
const { getLevelList } = callsOf(growthOperations);
const clicks = salesClickIds.GrowthDetailed;

/**
 * Created once for the module, so each opening of the page hands the same object to its own
 * Answer.
 */
const seen = lastSeen();

/**
 * Keyed by the category names that the service sends, so a category renamed there still opens but
 * is no longer traced.
 */
const categoryClicks: Record<string, number | undefined> = {
  过程管理: clicks.process,
  佣金积分: clicks.commission,
  学习任务: clicks.study,
  投诉违规: clicks.violations,
  额外积分: clicks.extra,
  团队管理: clicks.team,
};

function SelectedLevel({ level }: { level: LadderLevel }) {
  const { level_name = '-', level_title = '-', c_t } = level;
  // The flag counts as set for 1 and '1' alike. It adds both the tag and the (拟定) in the date's
  // label.
  const isDraft = Number(level.is_draft) === 1;
  // c_t counts seconds, which is what dayjs.unix expects. Missing, empty, zero or unreadable
  // values give '-', where formatting 0 would print a day in 1970.
  const date = Number(c_t) ? dayjs.unix(Number(c_t)).format('YYYY.MM.DD') : '-';
  return (
    <View style={styles.row}>
      <LogoSequence level={level_name} resizeMode="contain" style={styles.logo} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text style={styles.name}>{`${level_name} ${level_title}`}</Text>
          {isDraft && <Tag text="拟定" rectangle={false} style={styles.tag} />}
        </View>
        <Text style={styles.small}>{`晋升时间${isDraft ? '(拟定)' : ''}：${date}`}</Text>
      </View>
    </View>
  );
}

interface State {
  /** The place of the level that the user looks at; at first that of his own. */
  selected?: number;
}

/** Where the user stands among all levels, and where his points come from. */
export default class LadderPage extends PageBase<object, State> {
  override state: State = {};

  /**
   * Promise.all rejects as soon as one call fails, so the page never draws a ladder without its
   * user. The order of the pair must match the destructuring in render.
   */
  private readonly standing = new Answer(() => Promise.all([getLevelList(), getUserInfo()]), false, seen);

  override componentDidMount() {
    nameForManagers(this);
    this.standing.refresh();
  }

  private trace(click: number) {
    this.clickTrace(click, { sale_id: sessionInfo.app.sales_id });
  }

  /**
   * An arrow property keeps `this` bound when the method is handed on as a callback, and stays the
   * same function between renders. The same goes for openAll and openCategory.
   */
  private readonly select = (selected: number) => {
    this.setState({ selected });
    this.trace(clicks.track);
  };

  private readonly openAll = () => {
    this.trace(clicks.current);
    this.goPage('ViewIntegralDetailed');
  };

  private readonly openCategory = ({ name = '', tag }: PointCategory) => {
    const click = categoryClicks[name];
    // An unknown name has no click number, so the trace is skipped while the page still opens.
    if (click) this.trace(click);
    this.goPage('ViewIntegralDetailed', { tag });
  };

  private renderLadder(ladder: Ladder, { user_info, level_info: level = {} }: UserInfo) {
    // Two levels are in play: level_info of the ladder supplies the total and its increase, while
    // `level` from the user's record supplies the place, the name and the missing points.
    const { level_list = [], level_info = {}, exp_list = [] } = ladder;
    // An empty list is replaced as well as a missing one, because SelectedLevel needs a level to
    // show.
    const levels = level_list.length > 0 ? level_list : plainLadder(sessionInfo.app.isManager);
    // Levels are matched by name. Without a match this is -1, which is passed on as it is, so that
    // no step is marked as the user's.
    const current = levels.findIndex(({ level_name }) => level_name === level.level_name);
    // Until the first tap the selection follows the user's own place: 3 gives 3, and -1 gives 0,
    // the lowest level. After a tap on place 5, `selected` is 5 while `current` stays 3.
    const { selected = Math.max(0, current) } = this.state;
    const { name, title, isDraft } = shownLevel(level);
    return (
      <PageScroll>
        <View style={styles.head}>
          <SelectedLevel level={levels[selected]} />
          <LevelLadder
            levels={levels}
            current={current}
            selected={selected}
            picture={user_info?.head_img}
            onSelect={this.select}
          />
          <Text style={[styles.small, styles.tip]}>
            {`当前序列${name}${title}${isDraft ? '（拟定）' : ''}，距离下一序列积分还差 ${missingPoints(level)}`}
          </Text>
        </View>
        {exp_list.length > 0 && (
          <CategoryCard
            total={{ name: '当前积分', cur: level_info.cur_exp, increase: level_info.exp_increase }}
            categories={exp_list}
            openAll={this.openAll}
            open={this.openCategory}
          />
        )}
      </PageScroll>
    );
  }

  override render() {
    return (
      <View style={styles.page}>
        <PageHeader dark title="成长明细" />
        <AnswerView answer={this.standing}>{([ladder, user]) => this.renderLadder(ladder, user)}</AnswerView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  head: { paddingVertical: 16, backgroundColor: colors.night },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 40, height: 40, marginLeft: 16 },
  texts: { flex: 1, gap: 4 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.white },
  tag: { backgroundColor: colors.red },
  small: { fontSize: 12, color: '#FFFFFFB3' },
  tip: { paddingHorizontal: 16, textAlign: 'center' },
});

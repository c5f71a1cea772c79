/*
 * Shows a manager's own punishments or those of his team for a quarter, under a head that slides
 * away as the list scrolls. Tab, quarter and levels are the state, and each change runs `load`
 * once it is applied, which asks for the figures and for the open tab's list. The names of the
 * levels and the notice depend on none of these and are requested at mounting. Tapping a
 * salesperson opens his page with the same quarter and levels.
 */
import { Animated, StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { LevelFilter } from './LevelFilter';
import { violationOperations } from './operations';
import { QuarterCard } from './QuarterCard';
import { quartersUpTo } from './quarters';
import type { PunishedSalesperson, RecordQuery } from './records';
import { renderViolation, ViolationRow } from './ViolationRow';
import { violationList } from './violationList';

const { getPunishLevel, getPunishStat, getPubishMessage, getPunishSaleList } = callsOf(violationOperations);
const clicks = salesClickIds.Violation;

const tabs = ['个人违规', '团队违规'];
/**
 * These heights serve both the head and the space that the lists leave for it, so they must match
 * what is drawn. `CARD` is 4 of padding, the 110 of `QuarterCard` and 8 below it. `FILTER` is the
 * height of the row in `LevelFilter`.
 */
const NOTICE = 48;
const CARD = 122;
const FILTER = 44;

interface State {
  isTeam: boolean;
  quarter: string;
  chosen: readonly Id[];
}

/** What a manager and the salespeople of his team have been punished for, quarter by quarter. */
export default class TeamViolationsPage extends PageBase<object, State> {
  /**
   * Has to stand before `state`, whose initialiser reads the first quarter.
   */
  private readonly quarters = quartersUpTo(new Date());

  override state: State = { isTeam: false, quarter: this.quarters[0].value, chosen: [] };

  private readonly levels = new Answer(async () => (await getPunishLevel()).punish_level ?? [], true);
  /**
   * Anything but text counts as no notice, and an empty one takes up no room in the head.
   */
  private readonly notice = new Answer(async () => {
    const notice = await getPubishMessage();
    return typeof notice === 'string' ? notice : '';
  }, true);
  private readonly figures = new Answer(async ({ quarter, isTeam }: Pick<State, 'quarter' | 'isTeam'>) => {
    const answer = await getPunishStat({ date_key: quarter, data_dim: isTeam ? 2 : 1 });
    return answer.quota_list ?? [];
  });
  /**
   * Built without a position, whereas the page of a salesperson passes his.
   */
  private readonly own = violationList();
  private readonly team = new PagedList<PunishedSalesperson, RecordQuery>({
    pageSize: 20,
    // The query is spread first, so the paging fields cannot be overwritten by it.
    load: async ({ pageNum, pageSize }, query) =>
      (await getPunishSaleList({ ...query, curr_page: pageNum, page_size: pageSize })).list,
  });

  /**
   * Kept outside the state, so that scrolling moves the head without rendering the page each time.
   */
  private readonly offset = new Animated.Value(0);

  override componentDidMount() {
    this.keepFresh(this.levels, this.notice, this.figures);
    this.levels.refresh();
    this.notice.refresh();
    this.load();
  }

  private readonly load = () => {
    const { isTeam, quarter, chosen } = this.state;
    // Brings the head back into view, as it may have been scrolled away under the previous choice.
    this.offset.setValue(0);
    this.figures.show({ quarter, isTeam });
    // Only the open tab's list is asked for. The other one is loaded when its tab is opened.
    (isTeam ? this.team : this.own).show({ date_key: quarter, punish_level: chosen });
  };

  /**
   * A change of tab also goes back to the first quarter and drops the levels, so no choice carries
   * over from one tab to the other.
   */
  private readonly openTab = (place: number) => {
    this.clickTrace(place === 1 ? clicks.team : clicks.personal);
    this.setState({ isTeam: place === 1, quarter: this.quarters[0].value, chosen: [] }, this.load);
  };

  /**
   * Hands over the names of the levels as well, so that the next page can label its filter without
   * asking for them.
   */
  private readonly open = (salesperson: PunishedSalesperson) => {
    const { position_id } = salesperson;
    this.clickTrace(clicks.teamListItem, { position_id });
    this.goPage('ViewManagerViolationRecordDetail', {
      bd: salesperson,
      levels: this.levels.value,
      dateKey: this.state.quarter,
      filterLevels: this.state.chosen,
    });
  };

  private readonly renderSalesperson = ({ item }: { item: PunishedSalesperson }) => {
    // Counts that are missing read as 0 in the subtitle.
    const { warning_num = 0, written_warning_num = 0, record_demerit_num = 0, delist_num = 0 } = item;
    return (
      <ViolationRow
        title={item.user_name}
        subtitle={`口头警告${warning_num}、书面警告${written_warning_num}、记过${record_demerit_num}、除名${delist_num}`}
        onPress={() => this.open(item)}
      />
    );
  };

  private renderHead(above: number) {
    const { isTeam, quarter, chosen } = this.state;
    // With 170 above the filter, scrolling by 60 moves the head up by 60, and scrolling by 500
    // moves it by only 170, which leaves the filter at the top. Pulling the list down gives a
    // negative offset, and the clamp holds the head at 0.
    const translateY = this.offset.interpolate({
      inputRange: [0, above],
      outputRange: [0, -above],
      extrapolate: 'clamp',
    });
    // `above` exceeds `CARD` just when the notice was counted in, so the two cannot disagree. The
    // key on the filter makes a new one for each tab, which closes a panel left open.
    return (
      <Animated.View style={[styles.head, { transform: [{ translateY }] }]}>
        {above > CARD && (
          <View style={styles.notice}>
            <Text numberOfLines={2} style={styles.noticeText}>
              {this.notice.value}
            </Text>
          </View>
        )}
        <View style={styles.dark}>
          <QuarterCard
            quarters={this.quarters}
            quarter={quarter}
            figures={this.figures}
            onChoose={next => this.setState({ quarter: next }, this.load)}
          />
        </View>
        {this.levels.hasFailed ? (
          <LoadFailure height={FILTER} onRetry={this.levels.refresh} />
        ) : (
          <LevelFilter
            key={Number(isTeam)}
            levels={this.levels.value ?? []}
            chosen={chosen}
            click={clicks.filter}
            onConfirm={next => this.setState({ chosen: next }, this.load)}
          />
        )}
      </Animated.View>
    );
  }

  override render() {
    const { isTeam } = this.state;
    // The notice belongs to the manager's own tab: 122 + 48 = 170 there when it has text,
    // otherwise 122.
    const above = CARD + (!isTeam && this.notice.value ? NOTICE : 0);
    // The lists run beneath the head, so their first row starts below it: at 170 + 44 = 214 with a
    // notice and at 166 without. The refresh indicator is moved down by the same amount.
    const look = {
      emptyText: '当前暂无违规记录',
      ItemSeparatorComponent: null,
      contentContainerStyle: { paddingTop: above + FILTER },
      progressViewOffset: above + FILTER,
      scrollEventThrottle: 16,
      // Passes the raw position on. Limits are applied in `renderHead`.
      onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) =>
        this.offset.setValue(nativeEvent.contentOffset.y),
    };
    return (
      <SalesPage dark title="违规记录">
        <Tabs
          tabs={tabs}
          activeTab={Number(isTeam)}
          visibleTabsCount={2}
          style={styles.tabs}
          styles={tabStyles}
          onChange={(_, place) => this.openTab(place)}
        />
        <View style={styles.page}>
          {isTeam ? (
            <SalesList key="team" {...look} list={this.team} renderItem={this.renderSalesperson} />
          ) : (
            <SalesList key="own" {...look} list={this.own} renderItem={renderViolation} />
          )}
          {this.renderHead(above)}
        </View>
      </SalesPage>
    );
  }
}

const tabStyles = {
  activeTextStyle: { color: colors.white },
  inActiveTextStyle: { color: 'rgba(255, 255, 255, 0.6)' },
  underline: { backgroundColor: colors.white },
};

/**
 * `page` hides what sticks out, or the head would slide up over the tabs.
 */
const styles = StyleSheet.create({
  tabs: { backgroundColor: colors.night },
  page: { flex: 1, overflow: 'hidden' },
  head: { position: 'absolute', top: 0, left: 0, right: 0 },
  notice: { height: NOTICE, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: '#FFF7E8' },
  noticeText: { fontSize: 12, lineHeight: 18, color: colors.orange },
  dark: { height: CARD, paddingTop: 4, backgroundColor: colors.night },
});

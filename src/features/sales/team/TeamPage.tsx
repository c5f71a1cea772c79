/*
 * Shows a manager's team as a list of rows with figures, under a head that chooses organisation,
 * view, period, tab and order. `TeamList` holds the choice, the menus and the rows; nearly every
 * control ends in `team.choose` with just the fields that change. The page's own state covers what
 * is merely displayed, such as the period's text and the open sort menu. A press on a row either
 * leads to another page or goes one organisation deeper on this one. The period comes back from
 * the calendar page as an event.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { GuideMask } from '#/common-components/guide';
import { PageView } from '#/common-components/layout';
import { PopoverMenu } from '#/common-components/sales/controls';
import { MultiSelectModal } from '#/common-components/sales/multiSelect';
import { topHeight } from '#/common-components/sales/palette';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { compassParams, salespersonParams } from '../blocks/salespeople/salespersonPages';
import { type TeamFigure, TeamListItem } from '../blocks/salespeople/TeamListItem';
import { showBadgeValueAtTab, unreadMessages } from '../messages/shared/unreadMessages';
import { guideViews } from './guide';
import { ChosenButton, ChosenText, FigureTabs, OrganisationPath } from './HeadParts';
import { teamOperations } from './operations';
import type { TeamRow } from './records';
import { TeamList } from './TeamList';

const { getClauseInfo, getNounDescription } = callsOf(teamOperations);
const clicks = salesClickIds.Team;
const COUNT_AFTER_MS = 2000;

/** What a press on a tab reports, by its key. */
const tabClicks: Record<string, number | undefined> = {
  10: clicks.navigationManagement,
  11: clicks.navigationMerchant,
  12: clicks.navigationSaler,
  13: clicks.navigationPerformance,
  14: clicks.navigationGoods,
  15: clicks.navigationProfit,
  19: clicks.navigationVisit,
};

interface State {
  /** The chosen period, and whether the user has chosen today for it. */
  period: string;
  /**
   * Besides the period's text, this decides whether the head with tabs shows the number of
   * salespeople. It starts as false although the period starts as today, so the number appears
   * there only after today has been picked in the calendar.
   */
  isToday: boolean;
  notes: { title?: string; desc?: string[] };
  isSorting: boolean;
  headHeight: number;
}

/** A manager's tab with his salespeople, or the organisations below his, and their figures. */
class TeamPage extends PageBase<object, State> {
  override state: State = {
    period: dayjs().format('YYYY-MM-DD'),
    isToday: false,
    notes: {},
    isSorting: false,
    headHeight: 0,
  };

  /**
   * The list takes the day as `YYYYMMDD`, whereas `state.period` is the text for the button, as
   * `YYYY-MM-DD`. Both start from the current day and must be changed together.
   */
  private readonly team = new TeamList(
    { org_id: String(sessionInfo.app.org_id ?? '') },
    dayjs().format('YYYYMMDD'),
  );
  /**
   * Does nothing until `choosePeriod` replaces it with the function that ends its subscription, so
   * it can be called at any time.
   */
  private stopListening = () => {};

  override componentDidMount() {
    nativeBridge.checkAppUpdate();
    this.team.choose({});
    getNounDescription().then(notes => this.setState({ notes }), reportFault);
    this.offerPledge().catch(reportFault);
    // Whoever comes back without a choice must not take over one that is made for another page.
    this.whenShown(() => this.stopListening());
    // The arrow function matters: it looks the field up when the page goes. Passing
    // `this.stopListening` itself would register the initial empty function and leave a later
    // subscription alive.
    this.untilUnmount(() => this.stopListening());
    const { isManager, position_id } = sessionInfo.app;
    // From here on everything is for managers with a position only. Set-up that concerns all users
    // has to stand above this return.
    if (!isManager || isEmpty(position_id)) return;
    const timer = setTimeout(() => this.countMessages().catch(reportFault), COUNT_AFTER_MS);
    // Prevents a count that has not begun; one already under way still finishes and updates the
    // badge.
    this.untilUnmount(() => clearTimeout(timer));
  }

  /**
   * The total is read after the count has ended, as it would otherwise be the previous one.
   */
  private async countMessages() {
    await unreadMessages.count();
    showBadgeValueAtTab(unreadMessages.total);
  }

  /**
   * Opens the pledge unless the service says it has been read. `is_read` may be 1 or '1'; a
   * missing value becomes NaN, which differs from 1, so the pledge opens then too.
   */
  private async offerPledge() {
    let isOpen = true;
    // Registered before the request, so that an answer arriving after the page is gone does not
    // open another page over whatever the user sees by then.
    this.untilUnmount(() => {
      isOpen = false;
    });
    const { is_read } = await getClauseInfo({}, { showLoading: false });
    if (isOpen && Number(is_read) !== 1) this.goPage('PromiseDoc', {});
  }

  private readonly search = () => {
    this.clickTrace(clicks.search);
    this.goPage('ViewSearchType');
  };

  /**
   * Opens the calendar and waits for its answer. The former subscription is ended first, so at
   * most one is alive and one pick changes the list once. The subscription is made before the
   * calendar opens, so its event cannot be missed.
   */
  private readonly choosePeriod = () => {
    this.clickTrace(clicks.date);
    this.stopListening();
    this.stopListening = on('TeamCalender', ({ dataName, endData, dataType, isToday }) => {
      this.setState({ period: dataName, isToday });
      this.team.choose({ day: endData, dayType: dataType });
    });
    this.goPage('ViewCalendar', { tabName: this.team.tab?.name });
  };

  /**
   * `tab` is a position in `tab_arr`, while the click is looked up by that entry's key. A key
   * without a click id is chosen all the same, just not traced. The order goes back to the first
   * field and its first direction.
   */
  private readonly chooseTab = (tab: number) => {
    const id = tabClicks[this.team.menus?.tab_arr?.[tab]?.key ?? ''];
    if (id) this.clickTrace(id);
    this.team.choose({ tab, sort: [0, 0] });
  };

  private readonly openSorts = () => {
    this.clickTrace(clicks.sort);
    this.setState({ isSorting: true });
  };

  private readonly closeSorts = () => this.setState({ isSorting: false });

  /**
   * The dialog needs both a title and at least one line; the press is traced either way. Each line
   * gets its own line break, so ['a', 'b'] becomes 'a\nb\n'.
   */
  private readonly explain = () => {
    const { title, desc = [] } = this.state.notes;
    if (title && desc.length > 0) {
      const msg = desc.map(line => `${line}\n`).join('');
      nativeBridge.alert({ title, msg, buttons: [{ name: '知道了', key: 'confirm' }] });
    }
    this.clickTrace(clicks.diff);
  };

  /**
   * What a press does depends on the tab's displayed name, so a renamed tab falls through to the
   * general case. Rows of targets do nothing, and rows of tasks open a native module without a
   * trace. Otherwise a person's row opens his details, and an organisation's row reloads this list
   * with that organisation.
   */
  private readonly openRow = (row: TeamRow) => {
    const { tab, isOfPeople } = this.team;
    const { bd_id, bd_name, org_id, org_name, position_id: positionId } = row;
    if (tab?.name === '目标') return;
    if (tab?.name === '任务') {
      nativeBridge.jumpToModule('V-IRE', 'ViewBrannockTaskList', { positionId, title: bd_name });
      return;
    }
    this.clickTrace(clicks.name, { sale_id: bd_id, org_id });
    if (isOfPeople) this.goPage('SaleDetail', { ...salespersonParams(row), saleId: String(bd_id ?? '') });
    else this.team.choose({ organisation: { org_id, org_name } });
  };

  /**
   * Figures of visits follow the address that came with the figure, in the name of the row's
   * position. All others open the compass, with parameters for a person or, marked by `is_org`,
   * for an organisation.
   */
  private readonly openFigure = (row: TeamRow, { field_desc, field_click_url }: TeamFigure) => {
    const { bd_id, bd_name, org_id, org_name, position_id } = row;
    if (this.team.tab?.name === '拜访') {
      this.clickTrace(clicks.visitItem, { data_name: field_desc });
      const click_params = { mockPositionId: position_id, pageTitle: bd_name };
      this.serverNavigate({ click_url: field_click_url, click_params });
      return;
    }
    this.goPage(
      'ViewCompass',
      this.team.isOfPeople ? compassParams(row) : { is_org: 1, org_id, name: org_name },
    );
    this.clickTrace(clicks.area, { sale_id: bd_id, org_id });
  };

  private readonly openTasks = ({ position_id, bd_id, bd_name }: TeamRow) =>
    this.goPage('ViewIncentiveList', {
      type: 'saler',
      mock_position_id: position_id,
      saleId: bd_id,
      bd_name,
    });

  /**
   * `choice.view` is a position in `org_user_list`, so the picked value is turned into its index.
   * Another view starts at its first tab and first order, because the old indexes may point to
   * something else in its menus. Until the menus are there, nothing is drawn.
   */
  private renderView() {
    const views = this.team.menus?.org_user_list ?? [];
    const chosen = views[this.team.choice.view];
    if (!chosen) return null;
    return (
      <PopoverMenu
        dataList={views}
        placement="bottomRight"
        onSelect={value =>
          this.team.choose({ view: views.findIndex(view => view.value === value), tab: 0, sort: [0, 0] })
        }
      >
        <View style={styles.view} onTouchStart={() => this.clickTrace(clicks.org)}>
          <ChosenText>{chosen.title}</ChosenText>
        </View>
      </PopoverMenu>
    );
  }

  /**
   * There are two layouts. With tabs, the order stands beside the notes below them, and the count
   * joins the period's line. Without tabs, the order joins the period's line, and the count gets a
   * line of its own whatever the period.
   */
  private renderHead(hasTabs: boolean) {
    const { menus, choice, path, isOfPeople, salespeopleCount } = this.team;
    const { period, isToday, notes } = this.state;
    // `choice.sort` is a pair of indexes: [1, 0] means the second field of `select_list` and the
    // first entry of that field's menu. The button's text joins both names.
    const field = menus?.select_list?.[choice.sort[0]];
    const sort = (
      <ChosenButton
        text={`按${field?.name ?? ''}${field?.menu[choice.sort[1]]?.name ?? ''}`}
        onPress={this.openSorts}
      />
    );
    const count = <Text style={styles.count}>{`销售人数${salespeopleCount}`}</Text>;
    return (
      <View
        style={styles.head}
        onLayout={({ nativeEvent }) => this.setState({ headHeight: nativeEvent.layout.height })}
      >
        <OrganisationPath
          path={path}
          onChoose={organisation => this.team.choose({ organisation, tab: 0 })}
          onSearch={this.search}
        />
        <View style={styles.line}>
          {hasTabs && isOfPeople && isToday && count}
          <ChosenButton text={period} onPress={this.choosePeriod} />
          {!hasTabs && sort}
          {this.renderView()}
        </View>
        {hasTabs && (
          <>
            <FigureTabs
              names={menus?.tab_arr?.map(({ name }) => name) ?? []}
              active={choice.tab}
              fitting={isOfPeople ? 5 : 6}
              onChoose={this.chooseTab}
            />
            <View style={styles.line}>
              <TouchableOpacity accessibilityRole="button" style={styles.notes} onPress={this.explain}>
                <Text style={styles.count}>{notes.title}</Text>
                {notes.title && <StaticIcon icon="icon/team_header_tip" size={12} />}
              </TouchableOpacity>
              {sort}
            </View>
          </>
        )}
        {!hasTabs && isOfPeople && <View style={styles.line}>{count}</View>}
      </View>
    );
  }

  override render() {
    const { menus, choice, rows } = this.team;
    const { isSorting, headHeight } = this.state;
    // Missing menus give NaN and thus no tabs, so the head starts in its plain layout and may
    // change when the menus arrive.
    const hasTabs = Number(menus?.header_type) === 1;
    return (
      <PageView>
        <LightStatusBar />
        {this.renderHead(hasTabs)}
        <SalesList
          list={rows}
          renderItem={({ item, index }) => (
            <TeamListItem
              info={item}
              index={index}
              onClick={() => this.openRow(item)}
              orderClick={figure => this.openFigure(item, figure)}
              taskClick={() => this.openTasks(item)}
            />
          )}
        />
        {menus?.select_list && menus.select_list.length > 0 && (
          <MultiSelectModal
            showModal={isSorting}
            top={headHeight - topHeight}
            selectList={menus.select_list}
            activeSelect={choice.sort}
            onSelect={(field, direction) => {
              this.closeSorts();
              this.team.choose({ sort: [field, direction] });
            }}
            onClose={this.closeSorts}
          />
        )}
        {hasTabs && <GuideMask viewArr={guideViews} maskKey="teamMaskKey" />}
      </PageView>
    );
  }
}

/**
 * The observer draws the page again when observable data read while rendering changes; what lies
 * in `state` needs `setState`.
 */
export default observer(TeamPage);

const styles = StyleSheet.create({
  head: { paddingTop: topHeight, backgroundColor: '#3C394B' },
  line: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
  },
  count: { fontSize: 13, color: '#C4C3CB' },
  notes: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
  view: { height: 40, justifyContent: 'center' },
});

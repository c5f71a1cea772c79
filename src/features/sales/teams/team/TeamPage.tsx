/*
 * Draws a manager's team tab and turns taps on its rows, figures and period into moves to other
 * pages or into new choices. One `TeamList` holds the choice and the rows. The handlers read its
 * tab, kind of rows and period at the moment of the tap, and hand changes back through `choose` or
 * `open`. The pledge check and the message count run beside this, and their failures go to
 * `reportFault` without disturbing the list.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { isEmpty } from '#/platform/functions';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { reportFault } from '#/shell/common/reportFault';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { GuideMask } from '#/ui/common/guide/GuideMask';
import { PageView } from '#/ui/common/layout/PageView';
import { chosenPeriod, periodAround, units } from '#/ui/sales/calendar/period';
import { compassParams, salespersonParams } from '../../blocks/salespeople/salespersonPages';
import { type TeamFigure, TeamListItem } from '../../blocks/salespeople/TeamListItem';
import { isPledgeDue } from '../../start/login/shared/pledge';
import { showBadgeValueAtTab, unreadMessages } from '../../start/messages/shared/unreadMessages';
import { guideViews } from './guide';
import type { TeamRow } from './records';
import { TeamHead } from './TeamHead';
import { TeamList } from './TeamList';

const clicks = salesClickIds.Team;
const COUNT_AFTER_MS = 2000;

/** A manager's tab with his salespeople, or the organisations below his, and their figures. */
export default class TeamPage extends PageBase {
  private readonly team = new TeamList(
    { org_id: String(sessionInfo.app.org_id ?? '') },
    // How many salespeople there are shows once the user has chosen today himself.
    { ...chosenPeriod(periodAround(dayjs(), 'day', dayjs())), isToday: false },
  );
  /**
   * Stays false while a check ends out of sight, so that the next showing of the page checks
   * again.
   */
  private isPledgeChecked = false;

  override componentDidMount() {
    nativeBridge.checkAppUpdate();
    // Overrides nothing, so the list starts from the choice that it was built with.
    this.team.choose({});
    this.whenDayChanges(this.followDay);
    this.whenShown(() => this.offerPledge().catch(reportFault));
    const { isManager, position_id } = sessionInfo.app;
    // Anything added below this line runs only for managers who have a position.
    if (!isManager || isEmpty(position_id)) return;
    const timer = setTimeout(() => this.countMessages().catch(reportFault), COUNT_AFTER_MS);
    // Without this, leaving within two seconds would still start the count.
    this.untilUnmount(() => clearTimeout(timer));
  }

  /** Whoever looked at the figures up to today still does so the next morning. */
  private readonly followDay = (last: Dayjs) => {
    // Only a period that ended on the day just over moves on. One that the user chose further back
    // keeps its dates.
    const { period } = this.team.choice;
    if (period.endData !== dayKey(last)) return;
    // `dataType` counts from 1 and `units` from 0: type 3, a month, reads `units[2]`. `isToday` is
    // carried over, since a new morning is not a choice by the user.
    const now = chosenPeriod(periodAround(dayjs(), units[period.dataType - 1], dayjs()));
    this.team.choose({ period: { ...now, isToday: period.isToday } });
  };

  private async countMessages() {
    await unreadMessages.count();
    showBadgeValueAtTab(unreadMessages.total);
  }

  /** Not over pages that the phone has brought back: the pledge may be among them. */
  private async offerPledge() {
    if (this.isPledgeChecked) return;
    const isDue = await isPledgeDue();
    // Both are tested after the wait: two showings may have asked at once, and the page may have
    // lost its focus meanwhile. The flag is set before the push, so a second check cannot push
    // again.
    if (this.isPledgeChecked || !this.props.navigation.isFocused()) return;
    this.isPledgeChecked = true;
    // Nobody has tapped, and `goPage` drops what comes right after another move.
    if (isDue) this.props.navigation.push('PromiseDoc');
  }

  private readonly choosePeriod = async () => {
    this.clickTrace(clicks.date);
    const { endData: date, dataType } = this.team.choice.period;
    // The calendar opens on the present choice. If it gives back nothing, that choice stays and
    // nothing is loaded.
    const period = await this.askPage('ViewCalendar', { tabName: this.team.tab?.name, date, dataType });
    if (period) this.team.choose({ period });
  };

  private readonly openRow = (row: TeamRow) => {
    const { tab, isOfPeople } = this.team;
    const { bd_id, bd_name, org_id, org_name, position_id: positionId } = row;
    // Tabs are told apart by the name on them, so a tab under a new name would take the general
    // way below.
    if (tab?.name === '目标') return;
    if (tab?.name === '任务') {
      nativeBridge.jumpToModule('V-IRE', 'ViewBrannockTaskList', { positionId, title: bd_name });
      return;
    }
    this.clickTrace(clicks.name, { sale_id: bd_id, org_id });
    // `saleId` comes after the spread and therefore wins over one in `salespersonParams`. An
    // organisation opens in this same page instead.
    if (isOfPeople) this.goPage('SaleDetail', { ...salespersonParams(row), saleId: String(bd_id ?? '') });
    else this.team.open({ org_id, org_name });
  };

  private readonly openFigure = (row: TeamRow, { field_desc, field_click_url }: TeamFigure) => {
    const { bd_id, bd_name, org_id, org_name, position_id } = row;
    if (this.team.tab?.name === '拜访') {
      this.clickTrace(clicks.visitItem, { data_name: field_desc });
      const click_params = { mockPositionId: position_id, pageTitle: bd_name };
      this.serverNavigate({ click_url: field_click_url, click_params });
      return;
    }
    const ofOrganisation = { is_org: 1, org_id, name: org_name };
    this.goPage('ViewCompass', this.team.isOfPeople ? compassParams(row) : ofOrganisation);
    this.clickTrace(clicks.area, { sale_id: bd_id, org_id });
  };

  /**
   * Runs while each row is drawn, unlike the handlers beside it, so it may only prepare the way
   * and must not move or report by itself.
   */
  private wayToTasks({ bd_id, bd_name, position_id }: TeamRow) {
    const person = { mock_position_id: position_id, saleId: bd_id, bd_name };
    return this.wayTo('ViewIncentiveList', { type: 'saler', ...person });
  }

  override render() {
    return (
      <PageView>
        <LightStatusBar />
        <TeamHead team={this.team} onChoosePeriod={this.choosePeriod} />
        <SalesList
          list={this.team.rows}
          renderItem={({ item, index }) => (
            <TeamListItem
              info={item}
              index={index}
              onClick={() => this.openRow(item)}
              orderClick={figure => this.openFigure(item, figure)}
              taskClick={this.wayToTasks(item)}
            />
          )}
        />
        {this.team.hasTabs && <GuideMask viewArr={guideViews} maskKey="teamMaskKey" />}
      </PageView>
    );
  }
}

/*
 * Shows the bookings of points for a month and a category, with the list, tabs and month choice
 * all drawn by MonthRecords. The level list is turned into tabs, and a paged list loads the rows
 * for the current choice of month and tag. A tap on a tab or month gives that list a new choice,
 * from which render then takes the active tab and month. Rows that name a cause link to it, and
 * the clicks are traced.
 */
import dayjs from 'dayjs';
import { lastSeen } from '#/features/sales/blocks/lastSeen';
import { MonthRecords } from '#/features/sales/blocks/MonthRecords';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { nameForManagers } from './managerPageName';
import { growthOperations } from './operations';
import type { Ladder, PointBooking, PointBookings } from './records';

const { getLevelList, getPointList } = callsOf(growthOperations);
const clicks = salesClickIds.IntegralDetailed;

const managerClicks: Record<string, number | undefined> = { 5: clicks.team, 4: clicks.violations };

const ALL = '0';

interface Choice {
  month: string;
  tag_key: Figure;
}

/**
 * Outside the class, so that it is shared by successive visits to the page; the paged list
 * receives it below.
 */
const seen = lastSeen();

interface Tab {
  label: string;
  /** What the service calls it. */
  tag: Figure;
}

/** The kinds that the service has tabs for, and those that the user's points are counted by. */
function tabsOf({ exp_info = [], exp_list = [] }: Ladder) {
  // Brings exp_list into the shape of exp_info, so that one loop can take both.
  const counted = exp_list.map(({ name, tag }) => ({ tab_name: name, action: tag }));
  const tabs = new Map<string, Tab>();
  // The first entry for a tag wins, and the Map keeps that order. If exp_info has action 5 and
  // exp_list has tag '5', both become the key '5': there is one tab, with the name and place from
  // exp_info. Likewise the entry for all comes first and keeps its label if the service also sends
  // '0'.
  for (const { tab_name = '', action } of [{ tab_name: '全部', action: ALL }, ...exp_info, ...counted])
    if (action !== undefined && !isEmpty(action) && !tabs.has(String(action)))
      tabs.set(String(action), { label: tab_name, tag: action });
  return [...tabs.values()];
}

interface Params {
  tag?: string | number;
}

/** Each time that the user was given or taken points in a month, by category. */
export default class PointBookingsPage extends PageBase<Params> {
  /**
   * Must stay above bookings, whose first choice reads months[0] while the fields are being set
   * up.
   */
  private readonly months = [0, 1].map(back => dayjs().subtract(back, 'month').format('YYYY-MM'));

  private readonly tabs = new Answer(async () => tabsOf(await getLevelList()));
  private readonly bookings = new PagedList<PointBooking, Choice, PointBookings>({
    choice: { month: this.months[0], tag_key: this.params?.tag ?? ALL },
    seen,
    load: async ({ offset, pageSize }, choice) => {
      // offset and limit go last, so the paging of the list is what counts whatever the choice
      // contains.
      const sum = await getPointList({ ...choice, offset, limit: pageSize });
      return { rows: sum.data_list, rest: sum };
    },
  });

  override componentDidMount() {
    nameForManagers(this);
    this.keepFresh(this.tabs);
    this.tabs.refresh();
    this.bookings.refresh();
  }

  private trace(click: number, more?: object) {
    this.clickTrace(click, { sale_id: sessionInfo.app.sales_id, ...more });
  }

  /**
   * The month stays as it was, because the old choice is spread first and only tag_key is
   * replaced.
   */
  private changeTab({ label, tag }: Tab) {
    this.bookings.show({ ...this.bookings.choice, tag_key: tag });
    this.trace(clicks.tab, { top_tab: label });
    // False for other users and undefined for tags without an entry, so the second click is sent
    // just for a manager on tab 5 or 4.
    const own = sessionInfo.app.isManager && managerClicks[tag];
    if (own) this.trace(own);
  }

  private openCause({ name, jump_type, jump_content }: PointBooking) {
    const { tag_key: tab } = this.bookings.choice;
    // Links to ViewPromoteDetailed and ViewComplaintDetailed are traced as complaints, by the
    // user's role; other links are traced with the name of the booking. String() lets the test run
    // on missing content too.
    if (/View(Promote|Complaint)Detailed/.test(String(jump_content)))
      this.trace(sessionInfo.app.isManager ? clicks.mangerComplaint : clicks.saleComplaint, { tab });
    else this.trace(clicks.mangerTeam, { tab, promote_type: name });
    this.jumpTo({ jump_type, jump_content });
  }

  private readonly renderRow = ({ item }: { item: PointBooking }) => {
    // The sign is added to gains alone: 8 becomes '+8', while -2 keeps its own and turns red, and
    // 0 has neither.
    const { name, date, points = '', jump_type, jump_content } = item;
    const hasCause = !isEmpty(jump_type) && !isEmpty(jump_content);
    return (
      <RecordRow
        name={name}
        note={date}
        amount={Number(points) > 0 ? `+${Number(points)}` : String(points)}
        amountColor={Number(points) < 0 ? colors.red : undefined}
        link={hasCause ? { text: '查看详情', onPress: () => this.openCause(item) } : undefined}
      />
    );
  };

  override render() {
    // The place that onTab gives back is an index into this same array, so the tabs must reach
    // MonthRecords in unchanged order. activeTab is -1 while the tabs are still loading or when
    // none has the chosen tag.
    const { value: tabs = [] } = this.tabs;
    const { choice, rest: sum } = this.bookings;
    return (
      <SalesPage title="积分明细">
        <MonthRecords
          list={this.bookings}
          tabs={tabs}
          activeTab={tabs.findIndex(({ tag }) => String(tag) === String(choice.tag_key))}
          onTab={place => this.changeTab(tabs[place])}
          months={this.months}
          month={choice.month}
          onMonth={month => this.bookings.show({ ...choice, month })}
          onTouchMonth={() => this.trace(clicks.time)}
          count={`获取积分 共 ${sum?.total_count ?? '-'} 条`}
          total={sum?.total_point}
          emptyText="暂无积分记录"
          renderItem={this.renderRow}
        />
      </SalesPage>
    );
  }
}

/*
 * Lists the point bookings of one month and one category, with their count and total above. The
 * tabs come from the level list, the rows from a paged list whose choice holds the month and the
 * tag. Changing either calls show with a new choice, and render reads the marked tab, the month
 * and the totals back from the same list, so there is no second copy in the state. Taps are traced
 * along the way.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { MonthPill } from '../../blocks/MonthPill';
import { RecordRow } from '../../blocks/RecordRow';
import { nameForManagers } from './managerPageName';
import { growthOperations } from './operations';
import type { Figure, PointBooking, PointBookings } from './records';

const { getLevelList, getPointList } = callsOf(growthOperations);
const clicks = salesClickIds.IntegralDetailed;

/**
 * Extra clicks for managers, by the tag of the tab. Tag 5 gives clicks.team; a tag that is not
 * listed gives undefined, and changeTab then sends its general click alone.
 */
const managerClicks: Record<string, number | undefined> = { 5: clicks.team, 4: clicks.violations };

interface Tab {
  label: string;
  /** What the service calls it. */
  tag: Figure;
}

interface Params {
  tag?: string | number;
}

/** Each time that the user was given or taken points in a month, by category. */
export default class BookingsPage extends PageBase<Params> {
  /**
   * This month first, then the one before. dayjs stops at the end of a shorter month: on 31 March,
   * one month back is the last day of February, not a day in March. The field has to stand above
   * bookings, which reads months[0] as it is created.
   */
  private readonly months = [0, 1].map(back => dayjs().subtract(back, 'month').format('YYYY-MM'));

  /** Each kind of points has a tab, besides the one for all. */
  private readonly tabs = new Answer(async () => {
    // A kind without a tag could not be asked for, so it gets no tab. The tab for all is added
    // here and does not depend on the service's list.
    const { exp_list = [] } = await getLevelList();
    const kinds = exp_list.flatMap(({ name = '', tag }) =>
      tag === undefined || isEmpty(tag) ? [] : [{ label: name, tag }],
    );
    return [{ label: '全部', tag: '0' }, ...kinds];
  });
  private readonly bookings = new PagedList<PointBooking, { month: string; tag_key: Figure }, PointBookings>({
    choice: { month: this.months[0], tag_key: this.params?.tag ?? '0' },
    // The whole answer is passed on as rest beside its rows, which is where render finds
    // total_count and total_point.
    load: async ({ offset, pageSize }, choice) => {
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

  private readonly changeTab = ({ label, tag }: Tab) => {
    // Spreading the present choice keeps the month while the tag changes; the month pill does the
    // reverse.
    this.bookings.show({ ...this.bookings.choice, tag_key: tag });
    this.trace(clicks.tab, { top_tab: label });
    const own = sessionInfo.app.isManager && managerClicks[tag];
    if (own) this.trace(own);
  };

  /** Leaves the touch to the month. */
  private readonly reportTouch = () => {
    // Sent when the touch begins, so it counts even if no other month is chosen.
    this.trace(clicks.time);
    return false;
  };

  private openCause({ name, jump_type, jump_content }: PointBooking) {
    const { tag_key: tab } = this.bookings.choice;
    if (String(jump_content).includes('ViewPromoteDetailed'))
      this.trace(sessionInfo.app.isManager ? clicks.mangerComplaint : clicks.saleComplaint, { tab });
    else this.trace(clicks.mangerTeam, { tab, promote_type: name });
    this.jumpTo({ jump_type, jump_content });
  }

  private readonly renderRow = ({ item }: { item: PointBooking }) => {
    // Points of 5 or '5' are shown as '+5', -3 as '-3' in red, and 0 as '0' without sign or
    // colour.
    const { name, date, points = '', jump_type, jump_content } = item;
    // The link needs both the type and the content, since openCause hands the two to jumpTo
    // together.
    const hasCause = !isEmpty(jump_type) && !isEmpty(jump_content);
    return (
      <RecordRow
        name={name}
        note={date}
        amount={Number(points) > 0 ? `+${Number(points)}` : String(points)}
        amountColor={Number(points) < 0 ? colors.red : undefined}
        under={
          hasCause ? (
            <Text accessibilityRole="button" style={styles.link} onPress={() => this.openCause(item)}>
              查看详情
            </Text>
          ) : undefined
        }
      />
    );
  };

  override render() {
    // Until the tabs are known the bar is left out, while the list loads without waiting for it.
    // Tags are compared as strings, so '5' from the page's parameters finds the service's 5.
    // Without a match findIndex gives -1, which is raised to 0 and marks the first tab.
    const tabs: Tab[] = this.tabs.value ?? [];
    const { choice, rest: sum } = this.bookings;
    return (
      <SalesPage title="积分明细">
        {tabs.length > 0 && (
          <Tabs
            tabs={tabs}
            visibleTabsCount={4}
            activeTab={Math.max(
              0,
              tabs.findIndex(each => String(each.tag) === String(choice.tag_key)),
            )}
            onChange={this.changeTab}
          />
        )}
        <View style={styles.sum}>
          <View onStartShouldSetResponderCapture={this.reportTouch}>
            <MonthPill
              months={this.months}
              month={choice.month}
              onChoose={month => this.bookings.show({ ...choice, month })}
            />
          </View>
          <Text style={styles.count}>{`获取积分 共 ${sum?.total_count ?? '-'} 条`}</Text>
          <Text style={styles.total}>{sum?.total_point ?? '-'}</Text>
        </View>
        <SalesList
          list={this.bookings}
          emptyText="暂无积分记录"
          ItemSeparatorComponent={null}
          renderItem={this.renderRow}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  sum: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  count: { flex: 1, fontSize: 12, color: colors.ink },
  total: { fontSize: 20, fontWeight: 'bold', color: colors.ink },
  link: { fontSize: 12, color: colors.blue },
});

import dayjs from 'dayjs';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imageURL, resizeImageUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { blueGradient } from '#/ui/common/theme/palette';
import type { ChosenPeriod } from '#/ui/sales/calendar/period';
import { DateChoseGradual } from '#/ui/sales/cards/DateChoseGradual';
import { VisitRecordCard } from '#/ui/sales/cards/VisitRecordCard';
import { commonStyles } from '#/ui/sales/commonStyles';
import { TextHolder } from '#/ui/sales/placeholders/TextHolder';
import { Tabs } from '#/ui/sales/Tabs';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { visitOperations } from '../operations';
import type { VisitOverviewRow } from '../records';

const { getVisitListTabs, getVisitRecordList } = callsOf(visitOperations);

interface OverviewTab {
  label: string;
  /** The service's name for it. */
  value: string;
}

const isOfKeyPersons = ({ value }: OverviewTab) => value.startsWith('kp_visit_');
const isOfCalls = ({ value }: OverviewTab) =>
  value === 'com_visit_tele_overview' || value === 'kp_visit_tele_overview';

interface Period {
  /** A range is a text. */
  shown: Date | string;
  /** The first and the last day as "YYYYMMDD". */
  start: string;
  end: string;
  /** 1 a day, 2 a week, 3 a month. */
  type: ChosenPeriod['dataType'];
}

const dayPeriod = (day: Date, type: Period['type'] = 1): Period => {
  const text = dayKey(day);
  return { shown: day, start: text, end: text, type };
};

interface Params {
  mockPositionId?: Id;
  type?: string | number;
  pageTitle?: string;
}

interface Choice {
  /** The service's name for the tab; at first the one that the page was opened for. */
  tab?: string;
  period: Period;
}

/** The visits and calls of a salesperson in a period, to merchants and to the people behind other places. */
export default class VisitOverviewPage extends PageBase<Params> {
  private readonly positionId = this.getParam('mockPositionId');
  private readonly tabs = new Answer(
    async () => (await getVisitListTabs()).map(({ name = '', en = '' }) => ({ label: name, value: en })),
    true,
  );
  private readonly list = new PagedList<VisitOverviewRow, Choice>({
    choice: { period: dayPeriod(new Date()) },
    pageSize: 15,
    load: async ({ pageNum, pageSize: pagesize }, { tab, period }) => {
      const { start, end, type } = period;
      const tabs = await this.tabs.known();
      if (tabs.length === 0) return [];
      const { list: rows, total } = await getVisitRecordList({
        navigateFlag: this.tabOf(tabs, tab).value,
        date_type: type,
        start_date: start,
        end_date: end,
        ...(!isEmpty(this.positionId) && { mock_position_id: this.positionId }),
        // The service calls the first page 0 and the one after it 2.
        page: pageNum === 1 ? 0 : pageNum,
        pagesize,
      });
      return { rows, total: Number(total ?? 0) };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private tabOf(tabs: readonly OverviewTab[], name = String(this.getParam('type'))) {
    return tabs.find(({ value }) => value === name) ?? tabs[0];
  }

  private show(change: Partial<Choice>) {
    this.list.show({ ...this.list.choice, ...change });
  }

  private readonly askPeriod = async () => {
    const asked = this.list.choice.period;
    const period = await this.askPage('ViewCalendar', { date: asked.end, dataType: asked.type });
    if (!period) return;
    const { dataName: shown, startData: start, endData: end, dataType: type } = period;
    this.show({ period: type === 1 ? dayPeriod(dayjs(end).toDate()) : { shown, start, end, type } });
  };

  private openVisit(tab: OverviewTab, { id, company_id: companyId }: VisitOverviewRow) {
    if (isOfKeyPersons(tab)) {
      const type = isOfCalls(tab) ? 'tel' : 'face';
      this.goPage('ViewCTVisitRecordDetail', { id, type, mockPositionId: this.positionId });
    } else
      this.goPage(isOfCalls(tab) ? 'PhoneVisitDetail' : 'ViewNewVisitDetail', { visitId: id, companyId });
  }

  private openVisited(tab: OverviewTab, { company_id }: VisitOverviewRow) {
    if (isOfKeyPersons(tab)) this.goPage('ViewCTDetail', { kp_id: company_id, position_id: this.positionId });
    else this.goPage('StoreDetail', { companyId: company_id, positionId: this.positionId });
  }

  private renderList(tab: OverviewTab) {
    return (
      <SalesList
        list={this.list}
        loadAllText="已加载到底"
        emptyText={<TextHolder title="暂无拜访记录" fillParent />}
        ItemSeparatorComponent={null}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => {
          const [photo] = item.company_images ?? [];
          const hasFailed = isOfCalls(tab) && Number(item.status) === 0;
          return (
            <VisitRecordCard
              style={styles.card}
              title={item.company_name}
              subTitle={item.c_t}
              tags={isEmpty(item.visit_reason) ? [] : [item.visit_reason ?? '']}
              image={photo && resizeImageUrl(imageURL(photo), 80, 80)}
              desc={hasFailed ? '电话未接通,无拜访内容' : item.comment}
              stateDesc={hasFailed ? '未接通' : undefined}
              tip={`销售：${item.bd_name ?? ''}`}
              onPress={() => this.openVisit(tab, item)}
              onTitlePress={() => this.openVisited(tab, item)}
            />
          );
        }}
      />
    );
  }

  override render() {
    const { period, tab } = this.list.choice;
    const { value: tabs = [] } = this.tabs;
    const active = this.tabOf(tabs, tab);
    return (
      <View style={commonStyles.page}>
        <ImageBackground source={blueGradient}>
          <NavigationBar title={this.getParam('pageTitle') ?? '拜访概况'} />
          <DateChoseGradual
            value={period.shown}
            startDate="2020-01-01"
            endDate={new Date()}
            onSelectDate={day => this.show({ period: dayPeriod(day, period.type) })}
            onPressCurDate={this.askPeriod}
          />
        </ImageBackground>
        {tabs.length > 0 && (
          <Tabs
            tabs={tabs}
            activeTab={tabs.indexOf(active)}
            autoWidth
            onChange={({ label }, index) => {
              this.show({ tab: tabs[index].value });
              this.clickTrace(salesClickIds.ViewVisitRecordAll.tab, { data_name: label });
            }}
          />
        )}
        {this.renderList(active)}
      </View>
    );
  }
}

const styles = StyleSheet.create({ list: { flexGrow: 1 }, card: { marginTop: 12 } });

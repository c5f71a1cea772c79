import dayjs from 'dayjs';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imageURL, resizeImageUrl } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { blueGradient } from '#/ui/common/theme/palette';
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
  type: number;
}

const dayPeriod = (day: Date, type = 1): Period => {
  const text = dayjs(day).format('YYYYMMDD');
  return { shown: day, start: text, end: text, type };
};

interface Params {
  mockPositionId?: Id;
  type?: string | number;
  pageTitle?: string;
}

interface State {
  period: Period;
  tabs: OverviewTab[];
  activeTab: number;
}

/** The visits and calls of a salesperson in a period, to merchants and to the people behind other places. */
export default class VisitOverviewPage extends PageBase<Params, State> {
  override state: State = { period: dayPeriod(new Date()), tabs: [], activeTab: 0 };

  private readonly positionId = this.getParam('mockPositionId');
  /** One for each tab that was opened since the period was chosen. */
  private lists: Record<string, PagedList<VisitOverviewRow> | undefined> = {};

  override componentDidMount() {
    getVisitListTabs({})
      .then(answer => {
        const tabs = answer.map(({ name = '', en = '' }) => ({ label: name, value: en }));
        const wanted = tabs.findIndex(({ value }) => value === String(this.getParam('type')));
        this.setState({ tabs, activeTab: Math.max(wanted, 0) }, this.load);
      })
      .catch(reportFault);
  }

  private readonly askPeriod = async () => {
    const period = await this.askPage('ViewCalendar');
    if (!period) return;
    const { dataName: shown, startData: start, endData: end, dataType: type } = period;
    this.choosePeriod(type === 1 ? dayPeriod(dayjs(end).toDate()) : { shown, start, end, type });
  };

  private readonly choosePeriod = (period: Period) => {
    this.lists = {};
    this.setState({ period }, this.load);
  };

  /** A tab that was shown before keeps its rows. */
  private readonly load = () => {
    const { tabs, activeTab } = this.state;
    const list = tabs[activeTab] && this.listOf(tabs[activeTab]);
    if (list?.adapter.isEmpty) list.refresh();
  };

  private listOf({ value: navigateFlag }: OverviewTab) {
    const { start, end, type } = this.state.period;
    const known = this.lists[navigateFlag];
    if (known) return known;
    const query = {
      navigateFlag,
      date_type: type,
      start_date: start,
      end_date: end,
      ...(!isEmpty(this.positionId) && { mock_position_id: this.positionId }),
    };
    const list = new PagedList<VisitOverviewRow>({
      pageSize: 15,
      load: async ({ pageNum, pageSize: pagesize }) => {
        // The service calls the first page 0 and the one after it 2.
        const page = pageNum === 1 ? 0 : pageNum;
        const { list: rows, total } = await getVisitRecordList({ ...query, page, pagesize });
        return { rows, total: Number(total ?? 0) };
      },
    });
    this.lists[navigateFlag] = list;
    return list;
  }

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
        key={tab.value}
        list={this.listOf(tab)}
        loadAllText="已加载到底"
        emptyText={<TextHolder title="暂无拜访记录" fillParent />}
        ItemSeparatorComponent={null}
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
    const { period, tabs, activeTab } = this.state;
    return (
      <View style={commonStyles.page}>
        <ImageBackground source={blueGradient}>
          <NavigationBar title={this.getParam('pageTitle') ?? '拜访概况'} />
          <DateChoseGradual
            value={period.shown}
            startDate="2020-01-01"
            endDate={new Date()}
            onSelectDate={day => this.choosePeriod(dayPeriod(day, period.type))}
            onPressCurDate={this.askPeriod}
          />
        </ImageBackground>
        {tabs.length > 0 && (
          <>
            <Tabs
              tabs={tabs}
              activeTab={activeTab}
              autoWidth
              scrollEnable
              onChange={({ label }, index) => {
                this.setState({ activeTab: index }, this.load);
                this.clickTrace(salesClickIds.ViewVisitRecordAll.tab, { data_name: label });
              }}
            />
            {this.renderList(tabs[activeTab])}
          </>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ card: { marginTop: 12 } });

import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { explainData } from '#/features/sales/blocks/popupCard';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { Good } from '#/ui/common/cards/Good/Good';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import type { CalendarCell } from '#/ui/common/monthCalendar/MonthWeeks';
import { popupSimple } from '#/ui/common/popups/PopupSimpleView';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { Tabs } from '#/ui/sales/Tabs';
import { CategoryShareList } from '../cards/CategoryShareList';
import { type AnalysisGoodsRow, GOODS_TABS, OrderAnalysis } from './OrderAnalysis';
import { OrderCalendar } from './OrderCalendar';
import { TrendCard } from './TrendCard';

const clicks = salesClickIds.ViewOrderAnalysis;
const periodNames = ['日', '周', '月'];
const EXPLANATION =
  '日维度：可查看最近60天的数据\n周维度：可查看最近8周的数据\n月维度：可查看最近6个月的数据';

interface Params {
  companyId: Id;
}

interface State {
  /** `type` 1 a day, 2 a week, 3 a month; the days as "YYYYMMDD". */
  date: { type: 1 | 2 | 3; start: string; end: string };
  /** The place of the tab above the goods. */
  activeTab: number;
  chartOptions: string[];
}

/** What a merchant buys, how often and for how much, in a period that the salesperson chooses. */
export default class OrderAnalysisPage extends PageBase<Params, State> {
  private readonly yesterday = dayKey(dayjs().subtract(1, 'day'));
  override state: State = {
    date: { type: 1, start: this.yesterday, end: this.yesterday },
    activeTab: 0,
    chartOptions: ['1'],
  };

  private readonly analysis = new OrderAnalysis(this.getParam('companyId'));

  override componentDidMount() {
    nativeBridge.supportPan(false);
    this.checkParams(['companyId'], this.load);
  }

  private readonly load = () => {
    const { date, activeTab } = this.state;
    this.analysis.show({ date_key: date.end, date_type: date.type }, GOODS_TABS[activeTab].value);
  };

  private readonly choosePeriod = async () => {
    const period = await this.askPage('ViewCalendar', {
      maxDate: this.yesterday,
      date: this.state.date.end,
      dataType: this.state.date.type,
      dayRender: this.renderDay,
    });
    if (!period) return;
    const { startData: start, endData: end, dataType: type } = period;
    this.setState({ date: { start, end, type } }, this.load);
    this.clickTrace(clicks.date, { select_bar_type: periodNames[type - 1] });
  };

  /** Marks the day on which the merchant became the salesperson's own. */
  private readonly renderDay = (cell: CalendarCell & { render: (cell: CalendarCell) => ReactNode }) => {
    const { joinDate } = this.analysis;
    if (!joinDate || !dayjs.unix(joinDate).isSame(cell.dateDay, 'day')) return cell.render(cell);
    if (!cell.isValid) return null;
    return (
      <View style={[styles.joinDay, (cell.isInRange || cell.isChecked) && styles.chosenDay]}>
        <Text style={styles.joinText}>私海</Text>
      </View>
    );
  };

  private readonly openCalendar = submitOnce(async (item: AnalysisGoodsRow) => {
    const order = await this.analysis.calendarOf(item.id);
    popupSimple({
      animationType: 'slide-up',
      style: styles.transparent,
      content: close => (
        <OrderCalendar
          item={item}
          order={order}
          join={this.analysis.joinDate}
          range={this.state.date}
          onClose={() => close()}
        />
      ),
    });
  });

  private renderCards() {
    const { date, activeTab, chartOptions } = this.state;
    const { trending, category, tabs } = this.analysis;
    const days = date.type === 1 ? [date.start] : [date.start, date.end];
    return (
      <>
        <TouchableOpacity accessibilityRole="button" style={styles.period} onPress={this.choosePeriod}>
          <Text style={styles.periodText}>
            {days.map(day => dayjs(day).format('YYYY年MM月DD日')).join('-')}
          </Text>
          <CommonIcon name="ic_triangle_down" size={8} color={colors.ink} />
        </TouchableOpacity>
        <AnswerView answer={trending}>
          {points => (
            <TrendCard
              trending={points}
              chosen={chartOptions}
              onChoose={chosen => this.setState({ chartOptions: chosen })}
              onTouch={() => this.clickTrace(clicks.trading)}
            />
          )}
        </AnswerView>
        <View style={styles.card}>
          <DateSectionHeader title="购买品类分布" style={styles.title} />
          <AnswerView answer={category} height={60}>
            {shares => <CategoryShareList list={shares} />}
          </AnswerView>
        </View>
        <View style={styles.card}>
          <DateSectionHeader title="SKU购买情况" style={styles.title} />
          <Tabs
            tabs={tabs}
            activeTab={activeTab}
            visibleTabsCount={3}
            onPress={(_, index) => {
              this.setState({ activeTab: index });
              this.analysis.showGoods(GOODS_TABS[index].value);
              this.clickTrace(clicks.tab, { select_bar_type: GOODS_TABS[index].label });
            }}
          />
        </View>
      </>
    );
  }

  override render() {
    return (
      <SalesPage
        title="订单分析"
        style={styles.white}
        right="数据说明"
        onPressRight={() => explainData(EXPLANATION)}
      >
        <SalesList
          list={this.analysis.goods}
          onRefresh={this.load}
          style={styles.list}
          contentContainerStyle={styles.content}
          ListHeaderComponent={this.renderCards()}
          ItemSeparatorComponent={null}
          emptyText={<EmptyPlaceholder tip="暂无SKU数据" centerY style={styles.empty} />}
          renderItem={({ item }) => (
            <Good
              data={item}
              btns={[{ label: '订单日历' }]}
              btnPositon="right"
              onPressBtn={() => {
                this.clickTrace(clicks.calendar);
                this.openCalendar(item);
              }}
            />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  transparent: { backgroundColor: 'transparent' },
  list: { flex: 1 },
  content: { paddingBottom: Math.max(12, bottomHeight) },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    backgroundColor: colors.white,
  },
  periodText: { fontSize: 14, color: colors.ink },
  card: { marginTop: 12, backgroundColor: colors.white },
  title: { height: 44 },
  empty: { height: 160, flex: undefined },
  joinDay: {
    alignSelf: 'stretch',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosenDay: { backgroundColor: colors.paleBlue },
  joinText: {
    paddingVertical: 6,
    paddingHorizontal: 4,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 14,
    color: colors.white,
    backgroundColor: colors.blue,
  },
});

import dayjs, { type Dayjs } from 'dayjs';
import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { dayKey } from '#/ui/common/calendar/dates';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { Tabs } from '#/ui/sales/Tabs';
import { DayOrders } from './DayOrders';
import { isOwn, NeedHead } from './NeedHead';
import { OrderMonth } from './OrderMonth';
import { orderCalendarOperations } from './operations';
import type { Need } from './records';

const { getNeedList, getNeedDataBlock, getOrderListByDay } = callsOf(orderCalendarOperations);
const clicks = salesClickIds.ViewOrderCalender;

interface Params {
  companyId: Id;
  needId?: Id;
}

interface State {
  /** The category that was chosen here; at first it is the one that the page was opened for. */
  needId?: Need['id'];
  /** The first day of the month that shows. */
  month: Dayjs;
  /** The day that was chosen in each month, by its month. */
  days: Record<number, Dayjs | undefined>;
}

/** On which days a merchant ordered goods of a category, and what. */
export default class OrderCalendarPage extends PageBase<Params, State> {
  private readonly isKnown = this.checkParams(['companyId']);
  private readonly companyId = this.getParam('companyId');

  override state: State = {
    needId: this.getParam('needId'),
    month: dayjs().startOf('month'),
    days: { [dayjs().month()]: dayjs() },
  };

  private async loadFigures(need: Need) {
    const figures = await getNeedDataBlock({ company_id: this.companyId, need_id: need.id });
    const others = figures.owner_info?.bd_name ? '他人负责' : '待捡取';
    const charge_type = isOwn(figures) ? '我负责的' : others;
    if (this.props.navigation.isFocused())
      this.clickTrace(clicks.tab, { button_name: need.name, charge_type });
    return figures;
  }

  private changeMonth(month: Dayjs, { name }: Need) {
    const button_name = month.isSame(dayjs(), 'month') ? '本月' : '上月';
    this.clickTrace(clicks.monthChange, { page_type: name, comp_id: this.companyId, button_name });
    this.setState({ month });
  }

  private chooseDay(day: Dayjs, { name }: Need) {
    this.clickTrace(clicks.date, { page_type: name, comp_id: this.companyId });
    this.setState(({ days }) => ({ days: { ...days, [day.month()]: day } }));
  }

  private readonly renderNeeds = ({ need_list: needs = [] }: { need_list?: Need[] }) => {
    const { needId, month, days } = this.state;
    const found = needs.findIndex(({ id }) => same(id, needId));
    const need = needs[Math.max(found, 0)];
    if (!need) return <NoDataText text="当前日期暂无商品信息" />;
    const day = days[month.month()];
    const date = day && dayKey(day);
    return (
      <>
        <Tabs
          autoWidth
          tabs={needs.map(({ name }) => name)}
          activeTab={Math.max(found, 0)}
          onChange={(_, index) => this.setState({ needId: needs[index].id })}
        />
        <PageScroll>
          <AnswerView isLasting key={need.id} height={100} load={() => this.loadFigures(need)}>
            {figures => <NeedHead need={figures} />}
          </AnswerView>
          <OrderMonth
            companyId={this.companyId}
            need={need}
            month={month}
            day={day}
            onChangeMonth={shown => this.changeMonth(shown, need)}
            onChoose={chosen => this.chooseDay(chosen, need)}
          />
          {date ? (
            <AnswerView
              load={choice => getOrderListByDay({ ...choice, company_id: this.companyId })}
              choice={{ need_id: need.id, date }}
            >
              {DayOrders}
            </AnswerView>
          ) : (
            <DayOrders />
          )}
        </PageScroll>
      </>
    );
  };

  override render() {
    return (
      <SalesPage title="订单日历" white>
        {this.isKnown && (
          <AnswerView isLasting load={getNeedList}>
            {this.renderNeeds}
          </AnswerView>
        )}
      </SalesPage>
    );
  }
}

import { emit } from '#/platform/events';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { DateRangeView, type DateRangeViewProps } from '#/ui/sales/calendar/DateRangeView';

type Params = Pick<DateRangeViewProps, 'maxDate' | 'tabName' | 'dayRender'>;

/** Asks for the period of a report. The page that opened it hears of the choice through the event. */
export default class CalendarPage extends PageBase<Params> {
  override render() {
    const { maxDate, tabName, dayRender } = this.params ?? {};
    return (
      <DateRangeView
        maxDate={maxDate}
        tabName={tabName}
        dayRender={dayRender}
        onClick={click => this.clickTrace(salesClickIds.ViewCalendar[click])}
        onConfirm={period => {
          emit('TeamCalender', period);
          this.goBack();
        }}
        onBack={this.goBack}
      />
    );
  }
}

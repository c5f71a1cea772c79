import { emit } from '#/platform/events';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { DateRangeView } from '#/ui/sales/calendar/DateRangeView';

/** Asks for the period of a report. The page that opened it hears of the choice through the event. */
export default class CalendarPage extends PageBase {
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

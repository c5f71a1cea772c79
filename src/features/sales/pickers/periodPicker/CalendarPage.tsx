/*
 * Wraps the date range view as a page that answers with a period. The caller's parameters go to
 * the view unchanged, confirming hands the period back, and going back leaves without one.
 */
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { DateRangeView, type DateRangeViewProps } from '#/ui/sales/calendar/DateRangeView';
import type { ChosenPeriod } from '#/ui/sales/calendar/period';

type Params = Pick<DateRangeViewProps, 'maxDate' | 'date' | 'dataType' | 'tabName' | 'dayRender'> &
  Answers<ChosenPeriod>;

/** Asks for the period of a report. */
export default class CalendarPage extends PageBase<Params> {
  /**
   * A page opened without parameters gets undefined for each of them, which leaves the defaults to
   * the view.
   */
  override render() {
    const { maxDate, date, dataType, tabName, dayRender } = this.params ?? {};
    return (
      <DateRangeView
        maxDate={maxDate}
        date={date}
        dataType={dataType}
        tabName={tabName}
        dayRender={dayRender}
        onClick={click => this.clickTrace(salesClickIds.ViewCalendar[click])}
        onConfirm={this.handBack}
        onBack={this.goBack}
      />
    );
  }
}

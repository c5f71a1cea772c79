import { StyleSheet, Text } from 'react-native';
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import { colors } from '#/ui/common/theme/colors';
import { ResetSubmit } from '#/ui/sales/filterPanel/ResetSubmit';

/** Days as "YYYYMMDD". */
export interface ChosenDays {
  start: string;
  end: string;
  label: string;
}

/** Requests are kept from this day on. */
const FIRST_DAY = '2019-04-16';

const compact = (day: string) => day.replaceAll('-', '');
const inWords = (day: string) => `${day.replace('-', '年').replace('-', '月')}日`;

function captionOf([start, end]: readonly string[]) {
  if (start === end) return inWords(start);
  const isSameYear = start.slice(0, 4) === end.slice(0, 4);
  return `${inWords(start)}─${isSameYear ? inWords(end).slice(5) : inWords(end)}`;
}

/** Hands back null for all days. */
interface Params extends Answers<ChosenDays | null> {
  isSelected?: boolean;
  defaultStartDate?: string;
  defaultEndDate?: string;
}

interface State {
  days: readonly [string, string];
}

/** Asks for a range of days. */
export default class DaysPage extends PageBase<Params, State> {
  override state: State = { days: this.preset() };

  private preset(): State['days'] {
    const { isSelected, defaultStartDate: start, defaultEndDate: end } = this.params ?? {};
    return isSelected ? [dayText(start), dayText(end || start)] : [dayText(), dayText()];
  }

  private readonly submit = () => {
    const [start, end] = this.state.days.map(compact);
    this.handBack({ start, end, label: start === end ? start : `${start}-${end}` });
  };

  override render() {
    const { days } = this.state;
    return (
      <SalesPage title="选择日期" style={styles.white}>
        <Text style={styles.caption}>{`查询日期：${captionOf(days)}`}</Text>
        <Calendar
          mode="month"
          reportsFirst
          value={days}
          ranges={[FIRST_DAY, dayText()]}
          style={[styles.white, styles.calendar]}
          onPress={chosen => this.setState({ days: chosen })}
        />
        <ResetSubmit reset={() => this.handBack(null)} submit={this.submit} />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  caption: { padding: 16, fontSize: 14, color: colors.darkGrey },
  calendar: { flex: 1 },
});

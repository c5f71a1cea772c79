import { Text, TouchableOpacity } from 'react-native';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import { colors } from '#/ui/common/theme/colors';
import { firstKnownDay, monthsAgo } from './days';

interface Params {
  date?: string;
  selectDateCallback?: (day: string) => void;
  monthBefore?: string | number;
}

/** Asks for a day of the last months, or of the last 90 days, and hands it to `selectDateCallback`. */
export default class ChooseDayPage extends PageBase<Params> {
  private day = this.getParam('date') ?? '';

  private readonly confirm = () => {
    this.params?.selectDateCallback?.(this.day);
    this.goBack();
  };

  override render() {
    const { date, monthBefore } = this.params ?? {};
    const firstDay = monthBefore ? monthsAgo(Number(monthBefore)) : firstKnownDay();
    return (
      <SalesPage
        safe
        title="选择日期"
        style={{ backgroundColor: colors.white }}
        onPressLeft={this.goBack}
        right={
          <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={this.confirm}>
            <Text style={{ fontWeight: 'bold', color: colors.blue }}>完成</Text>
          </TouchableOpacity>
        }
      >
        <Calendar
          value={date}
          ranges={[firstDay, dayText()]}
          range={false}
          style={{ backgroundColor: colors.white }}
          onPress={day => {
            this.day = day;
          }}
        />
      </SalesPage>
    );
  }
}

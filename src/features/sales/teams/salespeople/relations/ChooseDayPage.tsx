import type { Answers } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import { colors } from '#/ui/common/theme/colors';
import { firstKnownDay, KNOWN_DAYS, monthsAgo } from './days';

interface Params extends Answers<string> {
  date?: string;
  monthBefore?: string | number;
}

/** Asks for a day of the last months, or of the last 90 days. */
export default class ChooseDayPage extends PageBase<Params> {
  private day = this.getParam('date') ?? '';

  override render() {
    const { date, monthBefore } = this.params ?? {};
    const firstDay = monthBefore ? monthsAgo(Number(monthBefore)) : firstKnownDay();
    return (
      <SalesPage
        title="选择日期"
        style={{ backgroundColor: colors.white }}
        styles={{ link: { fontSize: 14, fontWeight: 'bold', color: colors.blue } }}
        right="完成"
        onPressRight={() => this.handBack(this.day)}
      >
        <Calendar
          value={date}
          ranges={[firstDay, dayText()]}
          range={false}
          style={{ backgroundColor: colors.white }}
          onRefuse={day => {
            const limit = monthBefore ? `${monthBefore}个月内` : `${KNOWN_DAYS}天以内`;
            const isFuture = day > new Date();
            nativeBridge.showToast(isFuture ? '不可以选择未来的日期' : `只能选择${limit}的日期`);
          }}
          onPress={day => {
            this.day = day;
          }}
        />
      </SalesPage>
    );
  }
}

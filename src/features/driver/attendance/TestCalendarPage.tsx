/*
 * Draws a month calendar between two texts, with a cell renderer that puts the day number three
 * times below each other. The bounds are worked out anew at each render and serve twice: as the
 * calendar's ranges and to fade the days outside them. Presses on days do nothing.
 */
import dayjs from 'dayjs';
import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';

/** Shows what a calendar can draw in place of a day. */
export default class TestCalendarPage extends PageBase {
  override render() {
    // dayjs keeps to the end of a shorter month: 13 months before 2024-03-31 is 2023-02-28.
    const [earliest, latest] = [dayText(dayjs().subtract(13, 'month')), dayText()];
    return (
      <DriverPage title="TestIndexBarPage">
        <View style={styles.page}>
          <Text>日历上方的文字</Text>
          <Calendar
            mode="month"
            range={false}
            ranges={[earliest, latest]}
            onPress={() => {}}
            dayRender={({ dateDay, isValid }) => {
              // The day goes through the same dayText as the bounds, because the comparison below
              // is between texts, not dates.
              const day = dayText(dateDay);
              return (
                isValid && (
                  <View style={day < earliest || day > latest ? styles.outside : undefined}>
                    {['top', 'middle', 'bottom'].map(place => (
                      <Text key={place} style={styles.day}>
                        {dateDay.getDate()}
                      </Text>
                    ))}
                  </View>
                )
              );
            }}
          />
          <Text>日历下方的文字</Text>
        </View>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  day: { lineHeight: 16 },
  outside: { opacity: 0.4 },
});

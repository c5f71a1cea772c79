/*
 * Shows the popup, panel and month calendars with dates reckoned from the current day, so the
 * samples never go stale. The parent component holds the selections and passes each one back as a
 * controlled value, while the popup sample keeps its own.
 */
import { useState } from 'react';
import { Button } from '#/ui/base/Button';
import { CalendarPanel } from '#/ui/base/Calendar/CalendarPanel';
import { MonthCalendar } from '#/ui/base/Calendar/MonthCalendar';
import { PopupCalendar } from '#/ui/base/Calendar/PopupCalendar';
import { Text } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * Read once at module load, so the dates stay put until the module is loaded again.
 */
const today = new Date();
/**
 * The Date constructor carries days over month ends: January 30 plus 2 gives February 1, and
 * negative offsets go back the same way. The result is local midnight.
 */
const inDays = (days: number) => new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
/**
 * Month 12 rolls over to January of the next year, and day 1 exists in every month, so no month is
 * skipped.
 */
const nextMonth = new Date(today.getFullYear(), today.getMonth() + 1, 1);
/** Over a month's end. */
const range = [inDays(-3), new Date(nextMonth.getFullYear(), nextMonth.getMonth(), 9)];

function Popups() {
  const [open, setOpen] = useState(false);
  // Undefined until the first confirmation, and the text above the button is empty until then.
  const [chosen, setChosen] = useState<Date[]>();
  return (
    <>
      <Text style={{ color: '$text_color' }}>
        {chosen?.map(day => day.toLocaleDateString('zh-CN')).join(' 至 ')}
      </Text>
      <Button onPress={() => setOpen(true)}>选择日期</Button>
      <PopupCalendar
        type="range"
        visible={open}
        onVisibleChange={setOpen}
        maskClosable
        onConfirm={(selection, close) => {
          setChosen(selection);
          // The handler closes the popup itself, after the selection is stored.
          close();
        }}
      />
    </>
  );
}

export default function Calendars() {
  const [day, setDay] = useState(inDays(2));
  // Shared by both range panels and both range month calendars, so a choice in one shows in the
  // other three.
  const [days, setDays] = useState(range);
  // Tomorrow comes before yesterday, so the panel is given days out of order.
  const [many, setMany] = useState([inDays(1), inDays(-1)]);
  return (
    <>
      <Sample name="PopupCalendar">
        <Popups />
      </Sample>
      <Sample name="CalendarPanel: range over a month's end">
        <CalendarPanel type="range" selectedDate={days} onChange={setDays} />
        <CalendarPanel type="range" selectedDate={days} onChange={setDays} currentMonth={nextMonth} />
      </Sample>
      <Sample name="CalendarPanel: several days, from Monday">
        <CalendarPanel
          type="mutiple"
          firstDayOfWeek={1}
          minDate={inDays(-4)}
          selectedDate={many}
          onChange={setMany}
        />
      </Sample>
      <Sample name="MonthCalendar: one day">
        <MonthCalendar value={day} onChange={setDay} maxDate={inDays(5)} />
      </Sample>
      <Sample name="MonthCalendar: range">
        <MonthCalendar type="range" value={days} onChange={setDays} />
        <MonthCalendar type="range" value={days} onChange={setDays} month={nextMonth} header={false} />
      </Sample>
    </>
  );
}

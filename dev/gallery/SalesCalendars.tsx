/*
 * Shows a week calendar limited to the recent past and a view for choosing a date range. The
 * calendar's chosen day and open state live in History, while the range view only logs what it
 * reports.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { DateRangeView } from '#/ui/sales/calendar/DateRangeView';
import { WeekCalendar } from '#/ui/sales/calendar/WeekCalendar';
import { Sample } from './Sample';

/**
 * Taken once when the module loads, so it does not move on at midnight.
 */
const today = dayjs().format('YYYY-MM-DD');
/**
 * The first day of the previous month: on 2024-03-31, going back a month lands on 2024-02-29, and
 * the start of that month is 2024-02-01.
 */
const firstDay = dayjs().subtract(1, 'month').startOf('month').format('YYYY-MM-DD');

function History() {
  const [open, setOpen] = useState(false);
  // Starts at maxDate, so the first selection lies within the allowed range.
  const [day, setDay] = useState(today);
  return (
    <View style={{ height: 420 }}>
      <TouchableOpacity onPress={() => setOpen(!open)} style={{ padding: 8, backgroundColor: '#3C394B' }}>
        <Text style={{ textAlign: 'center', color: '#FFFFFF' }}>{day}</Text>
      </TouchableOpacity>
      <WeekCalendar
        openStatus={open}
        selected={day}
        minDate={firstDay}
        maxDate={today}
        onSelectDay={({ dateString }) => setDay(dateString)}
      />
    </View>
  );
}

/** How sales pages ask for a day or for the period of a report. */
export default function SalesCalendars() {
  return (
    <>
      <Sample name="WeekCalendar">
        <History />
      </Sample>
      <Sample name="DateRangeView">
        <View style={{ height: 667, marginHorizontal: -12 }}>
          <DateRangeView onConfirm={console.log} onBack={() => console.log('back')} onClick={console.log} />
        </View>
      </Sample>
    </>
  );
}

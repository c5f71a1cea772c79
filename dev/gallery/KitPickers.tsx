import { useState } from 'react';
import { Button } from '#/common-components/Button';
import { CalendarList, type ChosenDays, dayText, popupCalendarList } from '#/common-components/calendar';
import { View } from '#/common-components/primitives';
import { Sample } from './Sample';

const inDays = (days: number) => dayText(new Date(Date.now() + days * 86_400_000));

function Calendars() {
  const [days, setDays] = useState<ChosenDays>([inDays(-9), inDays(-2)]);
  return (
    <>
      <Sample name="popupCalendarList: at most 8 days more">
        <Button onPress={() => popupCalendarList({ days, maxRange: 8, onConfirmPress: setDays })}>
          {days.join(' 至 ') || '选择时间'}
        </Button>
      </Sample>
      <Sample name="CalendarList: one day, until next month">
        <View style={{ height: 420 }}>
          <CalendarList chooseType="day" maxDate={inDays(30)} days={days.slice(0, 1)} />
        </View>
      </Sample>
    </>
  );
}

export default function KitPickers() {
  return <Calendars />;
}

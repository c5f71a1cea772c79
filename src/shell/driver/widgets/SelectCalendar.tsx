import dayjs from 'dayjs';
import type { StyleProp } from 'react-native';
import { dayText } from '#/ui/common/calendar/dates';
import { popupCalendarList } from '#/ui/common/calendar/PopupCalendarList';
import { TouchableOpacity, type ViewStyle } from '#/ui/common/primitives';
import { PeriodTitle } from './PeriodTitle';

export interface SelectCalendarProps {
  title: string;
  /** The shown day, in unix seconds. */
  curTime: number;
  /** Gets the midnight at which the chosen day begins, in unix seconds. */
  selectCalendarData: (time: number) => void;
  /** Offers the next 30 days too. */
  allowSelectAfterTime?: boolean;
  timeMode?: 'month' | (string & {});
  style?: StyleProp<ViewStyle>;
}

/** A page's title with the day that it shows; a press on it opens a calendar to choose another. */
export function SelectCalendar(props: SelectCalendarProps) {
  const { title, curTime, selectCalendarData, allowSelectAfterTime, timeMode, style } = props;
  const choose = async () => {
    const days = await popupCalendarList({
      chooseType: 'day',
      days: [dayText(dayjs.unix(curTime))],
      maxRange: 0,
      maxDate: allowSelectAfterTime ? dayText(dayjs().add(30, 'day')) : undefined,
      displayLoadingBarBeforeViewLoaded: true,
    });
    if (days) selectCalendarData(dayjs(days[0]).unix());
  };
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.9} onPress={choose}>
      <PeriodTitle
        title={title}
        period={dayjs.unix(curTime).format(timeMode === 'month' ? 'MM月D日' : 'YYYY-MM-DD')}
        style={style}
      />
    </TouchableOpacity>
  );
}

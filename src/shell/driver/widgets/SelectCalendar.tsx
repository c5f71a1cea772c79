import dayjs from 'dayjs';
import type { StyleProp } from 'react-native';
import { type ChosenDays, calendarSheet, dayText, PopupCalendarList } from '#/common-components/calendar';
import { PickerOpener } from '#/common-components/pickers';
import { CStyleSheet, FastImage, Text, View, type ViewStyle } from '#/common-components/primitives';
import { imgUrl } from '../images';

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
  return (
    <PickerOpener
      renderPicker={closeFirst => (
        <PopupCalendarList
          chooseType="day"
          maxRange={0}
          maxDate={allowSelectAfterTime ? dayText(dayjs().add(30, 'day')) : undefined}
          displayLoadingBarBeforeViewLoaded
          style={calendarSheet}
          onConfirmPress={closeFirst(([day]: ChosenDays) => selectCalendarData(dayjs(day).unix()))}
          onPressClose={closeFirst()}
        />
      )}
    >
      <View style={[styles.box, style]}>
        <Text style={styles.title}>{title}</Text>
        <View style={styles.row}>
          <Text style={styles.day}>
            {dayjs.unix(curTime).format(timeMode === 'month' ? 'MM月D日' : 'YYYY-MM-DD')}
          </Text>
          <FastImage style={styles.arrow} source={{ uri: imgUrl('common/icon_timeSelect', false) }} />
        </View>
      </View>
    </PickerOpener>
  );
}

const styles = CStyleSheet.create({
  box: { alignItems: 'center' },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center' },
  day: { fontSize: 12, lineHeight: 16, color: '#FFFFFF' },
  arrow: { width: 10, height: 7, marginLeft: 4 },
});

import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { bottomHeight } from '#/platform/screen';
import { ConfirmBtns } from '../ConfirmBtns';
import { CommonIcon } from '../icons/CommonIcon';
import { DEVICE_HEIGHT } from '../layout/measures';
import { popupSimple } from '../popups/PopupSimpleView';
import { toast } from '../popups/ToastView';
import {
  ActivityIndicator,
  CStyleSheet,
  Platform,
  type StyleProp,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import { CalendarList, type CalendarListProps, type ChosenDays, nothing } from './CalendarList';
import { getSubDaysCount } from './dates';

interface PopupCalendarListProps extends Omit<CalendarListProps, 'onDayPress' | 'style'> {
  /** Shows while nothing is chosen. */
  title?: string;
  /** The most days that the last day may lie after the first; any number with 0. */
  maxRange?: number;
  onConfirmPress?: (days: ChosenDays) => void;
  onReset?: () => void;
  onPressClose?: () => void;
  /** Lets a slow phone open the sheet before it draws the months. */
  displayLoadingBarBeforeViewLoaded?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

const titleOf = ([first, last = first]: ChosenDays) =>
  [...new Set([first, last])].map(day => dayjs(day).format('YYYY年MM月DD日')).join('-');

/** A calendar under a title with what is chosen, over buttons to reset and to confirm it. */
export function PopupCalendarList({
  days: initialDays = nothing,
  title = '时间选择',
  maxRange,
  onConfirmPress,
  onReset,
  onPressClose,
  displayLoadingBarBeforeViewLoaded = Platform.OS === 'android',
  style,
  styles: overrides,
  ...calendar
}: PopupCalendarListProps) {
  const styles = useStyles(stylesDefault, overrides);
  const [days, setDays] = useState(initialDays);
  const [isLoading, setLoading] = useState(displayLoadingBarBeforeViewLoaded);
  useEffect(() => setLoading(false), []);

  const isTooLong = Boolean(maxRange && days.length === 2 && getSubDaysCount(days[0], days[1]) > maxRange);
  const press = {
    reset() {
      setDays(nothing);
      onReset?.();
    },
    confirm() {
      if (isTooLong) toast(`最多可选择${maxRange}天`);
      else onConfirmPress?.(days);
    },
  };
  return (
    <View style={[styles.outBox, style]}>
      <View style={styles.titleBox}>
        <View style={own.counterweight} />
        <Text style={styles.textTitle}>{days.length ? titleOf(days) : title}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={20}
          style={styles.closeIcon}
          onPress={onPressClose}
        >
          <CommonIcon name="ic_close" size={18} />
        </TouchableOpacity>
      </View>
      <View style={own.calendar}>
        {isLoading ? (
          <ActivityIndicator size="large" color="$primary_color" style={own.loading} />
        ) : (
          <CalendarList {...calendar} days={days} onDayPress={({ curRange }) => setDays(curRange)} />
        )}
      </View>
      <ConfirmBtns
        leftLabel="重置"
        rightLabel="确认"
        rightType={isTooLong ? 'disabled' : 'primary'}
        style={bottomHeight > 0 && { paddingBottom: bottomHeight }}
        onItemPress={kind => press[kind]()}
      />
    </View>
  );
}

export type CalendarSheetOptions = Omit<PopupCalendarListProps, 'style' | 'onConfirmPress' | 'onPressClose'>;

/** Opens the calendar in a sheet from the bottom. Gives the days that were confirmed, which can be none. */
export const popupCalendarList = (options: CalendarSheetOptions) =>
  popupSimple<ChosenDays>({
    animationType: 'slide-up',
    style: { backgroundColor: 'transparent' },
    content: close => (
      <PopupCalendarList
        {...options}
        style={calendarSheet}
        onConfirmPress={close}
        onPressClose={() => close()}
      />
    ),
  });

export const stylesDefault = CStyleSheet.create({
  outBox: { flexGrow: 1, flexShrink: 1, backgroundColor: '$container_bg_color' },
  titleBox: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    paddingLeft: 16,
    // Keeps a long choice clear of the close icon.
    paddingRight: 40,
    backgroundColor: '$container_bg_color',
  },
  textTitle: {
    flexShrink: 1,
    fontSize: '$font_size_md',
    color: '$text_color',
    fontWeight: 'bold',
    textAlign: 'center',
  },
  closeIcon: { position: 'absolute', right: 16 },
});

/** Of a calendar in a sheet at the bottom of the window. */
const calendarSheet: ViewStyle = {
  height: DEVICE_HEIGHT * 0.8,
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  overflow: 'hidden',
};

const own = CStyleSheet.create({
  // Centres a title in the window. A range, which needs the whole line on a narrow phone, leaves it no room.
  counterweight: { flexGrow: 1, maxWidth: 24 },
  calendar: { flex: 1 },
  loading: { flex: 1, justifyContent: 'center' },
});

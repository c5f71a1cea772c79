import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { dayText } from '#/ui/common/calendar/dates';
import { DEVICE_HEIGHT } from '#/ui/common/layout/measures';
import { Calendar } from '#/ui/common/monthCalendar';
import { popupSimple } from '#/ui/common/popups/PopupSimpleView';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';
import { Button } from '#/ui/sales/Button';
import { earliestDay } from './days';

interface Props {
  /** As "20261223", like the chosen one. */
  day: string;
  onChoose: (day: string) => void;
  onClose: () => void;
}

function DayLayer({ day, onChoose, onClose }: Props) {
  const [chosen, choose] = useState(day);
  return (
    <View style={styles.layer}>
      <View style={styles.head}>
        <Text style={styles.title}>选择日期</Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.close} onPress={onClose}>
          <Text style={styles.closeText}>关闭</Text>
        </TouchableOpacity>
      </View>
      <Calendar
        value={day}
        ranges={[earliestDay(), dayText()]}
        range={false}
        format="YYYYMMDD"
        onPress={choose}
      />
      <View style={styles.foot}>
        <Button type="primary" size="large" style={styles.confirm} onPress={() => onChoose(chosen)}>
          确定
        </Button>
      </View>
    </View>
  );
}

/** Lets the user choose another day in a calendar over the page. */
export const pickDay = (day: string) =>
  popupSimple<string>({
    animationType: 'slide-up',
    content: close => <DayLayer day={day} onChoose={close} onClose={() => close()} />,
  });

const styles = StyleSheet.create({
  layer: {
    flexShrink: 1,
    height: DEVICE_HEIGHT,
    paddingTop: topHeight,
    paddingBottom: bottomHeight,
    backgroundColor: colors.white,
  },
  head: { height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  close: { position: 'absolute', right: 16 },
  closeText: { fontSize: 14, color: colors.darkGrey },
  foot: {
    height: 73,
    marginTop: 'auto',
    paddingHorizontal: 16,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  confirm: { width: 120, height: 49 },
});

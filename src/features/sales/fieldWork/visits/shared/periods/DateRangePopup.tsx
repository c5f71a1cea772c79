import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { bottomHeight, hasNotch } from '#/platform/screen';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { FadingScreen } from '#/ui/sales/FadingScreen';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Gets the first and the last day, or the single one, as "YYYY-MM-DD". */
  onConfirm: (days: string[]) => void;
  /** Asks for one day. */
  single?: boolean;
}

/** Asks which days of this month and the last one are meant. What was chosen is still chosen the next time. */
export function DateRangePopup({ visible, onClose, onConfirm, single = false }: Props) {
  const [chosen, setChosen] = useState(() => (single ? [dayText()] : [dayText(), dayText()]));
  const choosing = single
    ? ({ range: false, onPress: (day: string) => setChosen([day]) } as const)
    : { reportsFirst: true, onPress: setChosen };
  return (
    <FadingScreen visible={visible} onClose={onClose}>
      <View style={styles.screen}>
        <View style={styles.header}>
          <Text style={styles.title}>选择日期</Text>
          <Text accessibilityRole="button" style={styles.close} onPress={onClose}>
            关闭
          </Text>
        </View>
        <Calendar
          {...choosing}
          value={chosen}
          ranges={[dayText(dayjs().subtract(1, 'month').startOf('month')), dayText()]}
          style={styles.calendar}
        />
        <View style={styles.footer}>
          <Button
            type="primary"
            size="large"
            width={120}
            onPress={() => {
              onConfirm(chosen);
              onClose();
            }}
          >
            确定
          </Button>
        </View>
      </View>
    </FadingScreen>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: {
    height: hasNotch ? 90 : 70,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingBottom: 12,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  close: { position: 'absolute', right: 0, bottom: 0, padding: 12, fontSize: 14, color: colors.ink },
  calendar: { flex: 1 },
  footer: { alignItems: 'center', paddingTop: 8, paddingBottom: Math.max(12, bottomHeight) },
});

import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { parseTimeData } from '#/platform/timeLeft';
import { colors } from '#/ui/common/theme/colors';
import { useRemaining } from '#/ui/common/useRemaining';

interface Props {
  /** In seconds since 1970. */
  endTime?: number | string;
  /** Whether it says what happens then. */
  showEnd?: boolean;
  /** Whether it also names no days. */
  show0Day?: boolean;
  style?: StyleProp<TextStyle>;
}

/** How long something still runs, in words. */
export function EndTimeCountdown({ endTime, showEnd = true, show0Day = true, style }: Props) {
  const { days, hours, minutes, seconds } = parseTimeData(useRemaining(endTime));
  return (
    <Text style={[styles.text, style]}>
      {(show0Day || days > 0) && `${days}天`}
      {`${hours}小时${minutes}分${seconds}秒`}
      {showEnd && '后结束'}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 12, fontVariant: ['tabular-nums'], color: colors.grey },
});

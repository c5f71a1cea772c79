import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  value?: Id;
  /** Has "s%" where the number goes. Without a sentence there is no limit. */
  desc?: string;
}

/** How many salespeople can still earn the bonus. */
export function NewRest({ value, desc }: Props) {
  if (!desc) return <Text style={styles.text}>不限名额</Text>;
  const [before, after] = desc.split('s%');
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{before}</Text>
      <Text style={styles.number}>{value}</Text>
      <Text style={styles.text}>{after}</Text>
    </View>
  );
}

interface RestProps {
  value: number;
  /** On whose day it is over; in seconds. */
  endTime: number;
}

/** The same for campaigns that tell no sentence, only when they end. */
export const Rest = ({ value, endTime }: RestProps) =>
  value > 0 && dayjs().isBefore(dayjs.unix(endTime), 'day') ? (
    <NewRest value={value} desc="先到先得，仅剩s%个名额" />
  ) : (
    <Text style={styles.text}>活动已结束</Text>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: colors.ink },
  number: {
    marginHorizontal: 4,
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: colors.red,
  },
});

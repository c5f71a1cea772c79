import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { TakenTarget } from '../records';
import { GrabButton } from './GrabButton';
import { REACHED, RECEIVED, statusOf, statusText } from './targets';

interface Props {
  item: TakenTarget;
  onPress: (item: TakenTarget) => void;
}

/** A target of an earlier day and what came of it. */
export function HistoryCard({ item, onPress }: Props) {
  const { status, target_name, target_start_date, target_desc, complete_percent, worth_desc } = item;
  const press = () => onPress(item);
  return (
    <TouchableOpacity activeOpacity={0.8} style={styles.card} onPress={press}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {target_name}
        </Text>
        <Text style={styles.note}>{target_start_date}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.note}>
            {target_desc} | 完成{complete_percent}%
          </Text>
          <Text style={styles.note}>{worth_desc}</Text>
        </View>
        {[REACHED, RECEIVED].includes(statusOf(item)) ? (
          <GrabButton isBright text={statusText(status)} onPress={press} />
        ) : (
          <Text style={styles.missed}>{statusText(status)}</Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 8,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  texts: { flex: 1, gap: 4 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  missed: { fontSize: 12, color: colors.red },
});

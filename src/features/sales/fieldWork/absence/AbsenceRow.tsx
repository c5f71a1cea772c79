import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { Absence } from './records';

interface Props {
  absence: Absence;
  onPress: () => void;
}

export const AbsenceRow = ({ absence, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.ground} onPress={onPress}>
    <View style={styles.row}>
      <View style={styles.absence}>
        <Text style={styles.title}>{absence.title}</Text>
        <Text style={styles.small}>{`开始时间：${absence.from_dt ?? ''}`}</Text>
        <Text style={styles.small}>{`结束时间：${absence.to_dt ?? ''}`}</Text>
      </View>
      <View style={styles.state}>
        <Text style={styles.small}>{absence.create_time}</Text>
        <Text style={[styles.status, { color: absence.status_color }]}>{absence.status_text}</Text>
      </View>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  ground: { paddingLeft: 16, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 16,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  absence: { flex: 1, gap: 4 },
  state: { alignItems: 'flex-end', justifyContent: 'space-between' },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
  small: { fontSize: 12, lineHeight: 16, color: colors.grey },
  status: { fontSize: 14, lineHeight: 20 },
});

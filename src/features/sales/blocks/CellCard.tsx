import { StyleSheet, Text, View } from 'react-native';

interface Props {
  name?: string;
  /** Stands under the name: a day or a period. */
  timeLimit?: string;
  right?: string | number;
  rightColor?: string;
  showLine?: boolean;
}

/** A row of a list of records: what it was, when, and the amount. */
export const CellCard = ({ name, timeLimit, right, rightColor = '#333333', showLine = true }: Props) => (
  <View style={[styles.row, showLine && styles.line]}>
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.time}>{timeLimit}</Text>
    </View>
    <Text style={[styles.name, { color: rightColor }]}>{right}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#EEEEEE' },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  time: { fontSize: 12, color: '#999999' },
});

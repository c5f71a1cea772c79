import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

export interface Figure {
  name?: string;
  /** Its value in words. */
  format?: string | number;
  /** 1 up, -1 down. */
  trend?: number | string;
}

const UP = colors.green;
const DOWN = colors.red;

/** How much something has changed. The triangle tells in which direction. */
export function TrendFigure({ figure: { name, format = '', trend } }: { figure: Figure }) {
  const direction = Math.trunc(Number(trend));
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      {direction === 1 && <View style={[styles.triangle, styles.up]} />}
      {direction === -1 && <View style={[styles.triangle, styles.down]} />}
      <Text style={[styles.value, direction === 1 && styles.risen]}>{String(format).replace(/^-/, '')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { fontSize: 12, color: colors.darkGrey },
  triangle: {
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  up: { borderBottomWidth: 6, borderBottomColor: UP },
  down: { borderTopWidth: 6, borderTopColor: DOWN },
  value: { fontSize: 12, fontWeight: 'bold', color: DOWN },
  risen: { color: UP },
});

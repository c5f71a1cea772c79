/*
 * Lists the series marked with `legend` in a centred row within the chart's top padding. It
 * receives the series in layout order, so bars are named before the others. Without a marked
 * series it renders nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../common/theme/plainTheme';
import type { SeriesOption } from './option';

interface ChartLegendProps {
  series: readonly SeriesOption[];
  padding: readonly [top: number, right: number, bottom: number, left: number];
}

/** The names of the series above the plot. */
export function ChartLegend({ series, padding }: ChartLegendProps) {
  // The top padding becomes the legend's height, and the side paddings keep the names centred over
  // the plot rather than over the whole chart.
  const [height, paddingRight, , paddingLeft] = padding;
  const listed = series.filter(({ legend }) => legend);
  if (listed.length === 0) return null;
  // The fallback colour is the one `LineSeries` uses, so a line without a colour matches its mark.
  return (
    <View pointerEvents="none" style={[styles.legend, { height, paddingLeft, paddingRight }]}>
      {listed.map(({ name, color = theme.$global_base }) => (
        <View key={name} style={styles.entry}>
          <View style={[styles.mark, { backgroundColor: color }]} />
          <Text>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  entry: { flexDirection: 'row', alignItems: 'center', marginRight: 10 },
  mark: { width: 16, height: 4, marginRight: 5, borderRadius: 2 },
});

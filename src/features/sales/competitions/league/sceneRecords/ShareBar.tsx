import { StyleSheet, Text, View } from 'react-native';
import { RateBar } from '#/features/sales/district/districtHome/shared/RateBar';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  title?: string;
  /** Of all that was reached: from 0 to 1. */
  share: number;
  value?: number;
  /** Writes the share beside the bar. */
  showPercent?: boolean;
  color: string;
}

/** What one of several has reached. Who has nothing yet still has a bar to see. */
export const ShareBar = ({ title, share, value, showPercent, color }: Props) => (
  <View style={styles.side}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <View style={styles.row}>
      <RateBar
        unfilled={false}
        percent={10 + 90 * share}
        style={styles.bar}
        barStyle={{ backgroundColor: color }}
      />
      {showPercent && <Text style={[styles.percent, { color }]}>{`${(100 * share).toFixed(2)}%`}</Text>}
      {value !== undefined && (
        <Text numberOfLines={1} style={styles.value}>
          {value.toFixed(2)}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  side: { gap: 4 },
  title: { fontSize: 12, color: colors.white },
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 1 },
  percent: { marginLeft: 8, fontSize: 12 },
  value: { width: 66, fontSize: 12, textAlign: 'right', color: colors.white },
});

/*
 * Shows a merchant's figures as a strip that scrolls sideways, or nothing when there are none.
 * Each figure becomes a cell with its formatted value above its name, and its trend picks the
 * color and arrow of the value. A press reports the figure and its place to the caller.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { deviceWidth } from '#/common-components/sales/palette';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import type { HeaderFigure } from '../shared/records';

interface CellProps {
  /** The figure, and what it tells. */
  title?: string;
  desc?: string;
  /** 0 nothing to compare with, 1 rising, anything else falling. */
  up?: number | string;
  onPress?: () => void;
}

/**
 * Number makes 1 and '1' count alike. No change has no icon, and whatever is neither 0 nor 1 falls
 * through to the last line, so -1 and 2 both show as falling.
 */
function trendOf(up: number | string) {
  if (Number(up) === 0) return { color: '#333333' };
  if (Number(up) === 1) return { color: '#30C790', icon: 'icon/icon_store_up' };
  return { color: '#FD615B', icon: 'icon/icon_store_down' };
}

/**
 * A missing trend counts as 0, so the figure stays dark and without an arrow.
 */
function HeaderQuotaItem({ title, desc, up = 0, onPress }: CellProps) {
  const { color, icon } = trendOf(up);
  return (
    <TouchableOpacity style={styles.cell} onPress={onPress}>
      <View style={styles.value}>
        <Text style={[styles.figure, { color }]} numberOfLines={1}>
          {title}
        </Text>
        {icon && <StaticIcon icon={icon} style={styles.trend} />}
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {desc}
      </Text>
    </TouchableOpacity>
  );
}

interface Props {
  quotas?: readonly HeaderFigure[];
  onPress?: (figure: HeaderFigure, index: number) => void;
}

/** The merchant in figures. */
export function Quota({ quotas = [], onPress }: Props) {
  if (quotas.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      {quotas.map((figure, index) => (
        <HeaderQuotaItem
          key={figure.name}
          title={figure.format}
          desc={figure.name}
          up={figure.trend}
          onPress={() => onPress?.(figure, index)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * Five cells fill a window of up to 375 less 32: 320 gives 57.6 each, 375 gives 68.6. Wider
 * windows keep 68.6, so they show more cells instead of broader ones.
 */
const styles = StyleSheet.create({
  strip: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#EEEEEE' },
  cell: {
    width: deviceWidth > 375 ? 68.6 : (deviceWidth - 32) / 5,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
  },
  value: { flexDirection: 'row', alignItems: 'center' },
  figure: { fontSize: 12, fontWeight: 'bold' },
  trend: { width: 6, height: 4, marginLeft: 4 },
  name: { marginTop: 8, fontSize: 10, color: '#999999' },
});

import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  /** Places won or lost. A text says why there are none to tell. */
  change?: number | string;
  unit?: string;
  color?: string;
}

/** How a place has changed since the last ranking. */
export const RankChange = ({ change, unit = '', color = colors.darkGrey }: Props) => {
  const isNumber = typeof change === 'number';
  return (
    <View style={styles.row}>
      {isNumber && change !== 0 && (
        <StaticIcon icon={`icon/icon_rank_${change > 0 ? 'up_red' : 'down_blue'}`} size={10} />
      )}
      <Text style={[styles.text, { color }]}>{isNumber ? `${change}${unit}` : change}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { fontSize: 12 },
});

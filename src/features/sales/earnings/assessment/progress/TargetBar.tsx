import { StyleSheet, Text, View } from 'react-native';
import type { Figure } from '#/platform/numbers';
import { LinearGradientView } from '#/ui/common/drawing/LinearGradientView';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  caption: string;
  value?: Figure;
  target?: Figure;
}

/** How much of a target is reached. */
export function TargetBar({ caption, value, target }: Props) {
  const [reached, whole] = [Number(value) || 0, Number(target) || 0];
  const filled = Math.max(Math.min(reached, whole), 0) / (whole || 1);
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Text style={styles.caption}>{caption}</Text>
        <Text style={styles.target}>
          <Text style={styles.value}>{reached}</Text>/{whole}
        </Text>
      </View>
      <View style={styles.track}>
        <LinearGradientView
          startColor="#81A9FA"
          stopColor={colors.blue}
          x2="100%"
          y2="0%"
          style={[styles.filled, { width: `${filled * 100}%` }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  caption: { fontSize: 12, color: colors.grey },
  target: { fontSize: 12, color: colors.grey },
  value: { fontSize: 18, fontWeight: 'bold', color: colors.blue },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.ground },
  filled: { height: 8, borderRadius: 4, overflow: 'hidden' },
});

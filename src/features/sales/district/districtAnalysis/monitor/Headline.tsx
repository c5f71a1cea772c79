import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** A number that counts up to its value, without needless zeros. */
function useCount(value: number) {
  const [shown, show] = useState(0);
  useEffect(() => {
    if (!Number.isFinite(value)) return;
    const count = new Animated.Value(0);
    count.addListener(now => show(Number(now.value.toFixed(2))));
    const run = Animated.timing(count, { toValue: value, duration: 1000, useNativeDriver: false });
    run.start();
    return () => run.stop();
  }, [value]);
  return shown;
}

/** How much of all data has been collected. What is no number shows as it came. */
export function Headline({ rate = '' }: { rate?: string }) {
  const value = Number(rate.replace('%', ''));
  const count = useCount(value);
  return (
    <View>
      <StaticIcon icon="icon/radar" resizeMode="cover" style={styles.radar} />
      <View style={styles.text}>
        <Text style={styles.rate}>
          {Number.isNaN(value) ? rate : count}
          {rate.includes('%') && <Text style={styles.unit}> %</Text>}
        </Text>
        <Text style={styles.caption}>总收集完成率</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  radar: { width: deviceWidth, height: deviceWidth / 1.9 },
  text: { position: 'absolute', top: 24, left: 24 },
  rate: { fontSize: 40, lineHeight: 48, fontWeight: 'bold', color: colors.white },
  unit: { fontSize: 18 },
  caption: { marginTop: 4, fontSize: 14, color: 'rgba(255, 255, 255, 0.7)' },
});

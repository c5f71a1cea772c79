import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { KZModal } from '#/ui/sales/KZModal';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** How long the service takes to make a task of an application. */
const SECONDS = 9;
const WIDTH = 312;

/** Covers the page until the task that was applied for can be expected to be there. */
export function CreationWait({ title, onDone }: { title: string; onDone: () => void }) {
  const [passed, setPassed] = useState(0);
  const width = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const timer = setInterval(() => setPassed(seconds => seconds + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  useEffect(() => {
    // The bar is full a second before the page goes.
    const toValue = (Math.min(passed, SECONDS - 1) / (SECONDS - 1)) * WIDTH;
    Animated.spring(width, { toValue, useNativeDriver: false }).start();
  }, [passed, width]);

  const isDone = passed >= SECONDS;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is done once
  useEffect(() => {
    if (isDone) onDone();
  }, [isDone]);

  return (
    <KZModal visible animationType="none" style={styles.frame} maskStyle={styles.mask}>
      <View style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        <StaticIcon icon="loading/hourglass_loading" size={180} />
        <View style={styles.track}>
          <Animated.View style={[styles.bar, { width }]} />
        </View>
        <Text style={styles.hint}>任务创建中，请耐心等待</Text>
      </View>
    </KZModal>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: 'transparent' },
  mask: { backgroundColor: '#000000CC' },
  card: {
    width: WIDTH,
    height: 300,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  title: { fontSize: 18, color: colors.ink },
  track: { width: WIDTH, height: 10, overflow: 'hidden', backgroundColor: colors.line },
  bar: { height: 10, backgroundColor: colors.blue },
  hint: { fontSize: 12, color: colors.grey },
});

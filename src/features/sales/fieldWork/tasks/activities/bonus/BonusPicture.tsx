/*
 * Draws the amount of a bonus on a picture that depends on whether the amount is zero. A nonzero
 * amount also makes the picture rock: one animated value runs between 0 and 1, and the
 * interpolation turns it into angles.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * The angles are spread evenly over 0 to 1, so the value 0.2 gives 15 degrees and 0.4 gives -10.
 * Both ends are 0, so the picture is upright whenever the movement turns back or starts over.
 */
const swings = [0, 15, -10, 5, -5, 0];

/** What can be earned; it rocks until it is. */
export function BonusPicture({ money = 0 }: { money?: Id }) {
  // Compares as a number, so "0.00" and an empty text count as zero too.
  const isOpen = Number(money) !== 0;
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOpen) return;
    const step = { duration: 1000, easing: Easing.inOut(Easing.ease), useNativeDriver: true };
    const forth = Animated.timing(turn, { ...step, toValue: 1 });
    const back = Animated.timing(turn, { ...step, toValue: 0 });
    const rocking = Animated.sequence([
      Animated.delay(1000),
      Animated.loop(Animated.sequence([forth, back])),
    ]);
    rocking.start();
    // Ends the endless loop when the picture goes away or the amount becomes zero.
    return () => rocking.stop();
  }, [isOpen, turn]);

  const rotate = turn.interpolate({
    inputRange: swings.map((_, place) => place / (swings.length - 1)),
    outputRange: swings.map(angle => `${angle}deg`),
  });
  return (
    <Animated.View style={[styles.picture, isOpen && { transform: [{ rotate }] }]}>
      <StaticIcon icon={isOpen ? 'icon/pending_receive_blank' : 'icon/bonus_not_open'} style={styles.image} />
      <View style={styles.amount}>
        <Text style={styles.text}>
          <Text style={styles.yuan}>￥</Text>
          {money}
        </Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 64, height: 46, marginTop: 12 },
  image: { width: 64, height: 46 },
  amount: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, fontWeight: 'bold', color: colors.white },
  yuan: { fontSize: 10 },
});

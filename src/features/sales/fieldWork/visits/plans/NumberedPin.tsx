import { Animated, StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  color: 'gray' | 'red';
  number: number;
  /** How far it stands below its place. */
  offset?: Animated.Value;
}

/** Marks one of several places on a map. */
export const NumberedPin = ({ color, number, offset }: Props) => (
  <Animated.View style={[styles.pin, offset && { transform: [{ translateY: offset }] }]}>
    <StaticIcon icon={`icon/img_point_${color}`} style={styles.image} />
    <Text style={styles.number}>{number}</Text>
  </Animated.View>
);

const styles = StyleSheet.create({
  pin: { width: 32, height: 48 },
  image: { position: 'absolute', width: 32, height: 48 },
  number: { marginTop: 8, fontSize: 16, textAlign: 'center', color: colors.black },
});

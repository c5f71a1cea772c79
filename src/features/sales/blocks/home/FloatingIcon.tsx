import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, TouchableOpacity } from 'react-native';
import { StaticIcon } from '#/ui/sales/StaticIcon';

const SIZE = 56;

export interface FloatingIconProps {
  /** The address of a picture, or the name of a static image. */
  icon: string;
  /** How far it is from the upper or the lower edge of the page. */
  place: { top: number } | { bottom: number };
  /** Half of it has left the page. */
  isAside: boolean;
  onPress: () => void;
}

/** A round icon at the right edge of a page. */
export function FloatingIcon({ icon, place, isAside, onPress }: FloatingIconProps) {
  const aside = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(aside, { toValue: isAside ? 1 : 0, useNativeDriver: true }).start();
  }, [aside, isAside]);
  const between = (shown: number, hidden: number) =>
    aside.interpolate({ inputRange: [0, 1], outputRange: [shown, hidden] });
  return (
    <Animated.View
      style={[
        styles.icon,
        place,
        { opacity: between(1, 0.5), transform: [{ translateX: between(0, SIZE / 2) }] },
      ]}
    >
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="活动" onPress={onPress}>
        <StaticIcon icon={icon} size={SIZE} style={styles.image} />
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  icon: { position: 'absolute', right: 0 },
  image: { borderRadius: SIZE / 2 },
});

/*
 * Shows a short text that fades and removes itself, with no press needed. toast mounts the view
 * through Portal; the view runs one animation, and the end of that calls onClose, which removes
 * the element by its key.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { CStyleSheet, Text } from '../primitives';
import { useStyles } from '../theme/Provider';
import { Portal } from './Portal';

interface ToastViewProps {
  content?: string;
  /** In ms, with the fading at its end. */
  duration?: number;
  onClose?: () => void;
}

/** A short text over the middle of the page, which stays usable. */
export function ToastView({ content, duration = 1800, onClose }: ToastViewProps) {
  const styles = useStyles(toastStyles);
  const [opacity] = useState(() => new Animated.Value(1));
  // Keeps the values of the first render, so that a later one with a new onClose doesn't start the
  // time again.
  const first = useRef({ duration, onClose });
  useEffect(() => {
    const { duration, onClose } = first.current;
    const towards = (toValue: number, part: number) =>
      Animated.timing(opacity, { toValue, duration: duration * part, useNativeDriver: true });
    // The opacity starts at 1, so the first step is only a wait. With 1800 ms the text stands for
    // 1500 and fades for 300.
    const showing = Animated.sequence([towards(1, 5 / 6), towards(0, 1 / 6)]);
    showing.start(({ finished }) => {
      // An animation stopped by the unmounting ends with finished false, and onClose is not called
      // then.
      if (finished) onClose?.();
    });
    return () => showing.stop();
  }, [opacity]);
  return (
    <View style={styles.layer} pointerEvents="none">
      <Animated.View style={[styles.box, { opacity }]}>
        <Text style={styles.text}>{content}</Text>
      </Animated.View>
    </View>
  );
}

export function toast(content: string, duration?: number) {
  const key = Portal.add(
    <ToastView content={content} duration={duration} onClose={() => Portal.remove(key)} />,
  );
}

const toastStyles = CStyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    backgroundColor: '$mask_color',
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 2,
    marginHorizontal: 32,
    alignItems: 'center',
  },
  text: { color: '$text_color_revert', fontSize: '$font_size_sm', textAlign: 'center' },
});

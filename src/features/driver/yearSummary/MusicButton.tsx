/*
 * Draws the switch for the music, below the status bar at the right. It holds no state: the caller
 * owns `isOn`, which picks the icon, feeds the loop and is told to screen readers.
 */
import { Animated } from 'react-native';
import { StatusBarHeight } from '#/ui/common/layout/measures';
import { CStyleSheet, TouchableOpacity } from '#/ui/common/primitives';
import { picture, SCALE } from './PicturePage';
import { turned, useLoop } from './useLoop';

/** Turns while the music plays. */
export function MusicButton({ isOn, onPress }: { isOn: boolean; onPress: () => void }) {
  const loop = useLoop(2000, isOn);
  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel="音乐"
      accessibilityState={{ checked: isOn }}
      style={styles.place}
      onPress={onPress}
    >
      <Animated.Image source={picture(isOn ? 'musie_open' : 'music_close')} style={[button, turned(loop)]} />
    </TouchableOpacity>
  );
}

/**
 * Both sides share one factor, so the icon stays square while it turns.
 */
const button = { width: 42 * SCALE, height: 42 * SCALE };

const styles = CStyleSheet.create({
  place: { position: 'absolute', top: StatusBarHeight + 64, right: 20 },
});

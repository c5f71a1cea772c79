import { Animated, type ImageSourcePropType } from 'react-native';
import { DEVICE_WIDTH, StatusBarHeight } from '../layout/measures';
import { CStyleSheet, TouchableOpacity } from '../primitives';
import { turned, useLoop } from './useLoop';

interface Props {
  isOn: boolean;
  /** Shows whether it plays. */
  icon: ImageSourcePropType;
  onPress: () => void;
}

/** Turns while a story's music plays. */
export function MusicButton({ isOn, icon, onPress }: Props) {
  const loop = useLoop(2000, isOn);
  return (
    <TouchableOpacity
      accessibilityRole="switch"
      accessibilityLabel="音乐"
      accessibilityState={{ checked: isOn }}
      style={styles.place}
      onPress={onPress}
    >
      <Animated.Image source={icon} style={[size, turned(loop)]} />
    </TouchableOpacity>
  );
}

/** As large as it was drawn for a screen 414 wide. */
const SIDE = (42 * DEVICE_WIDTH) / 414;
const size = { width: SIDE, height: SIDE };

const styles = CStyleSheet.create({
  place: { position: 'absolute', top: StatusBarHeight + 64, right: 20 },
});

import type { ReactNode } from 'react';
import {
  ImageBackground,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { imgUrl } from '#/platform/images';
import { grabColors } from './targets';

interface Props {
  text?: string;
  /** Stands in the place of the text. */
  children?: ReactNode;
  /** Golden, otherwise pale. */
  isBright?: boolean;
  /** Without it the button only tells how things are. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A button of the campaign, drawn on its picture. */
export function GrabButton({ text, children, isBright = false, onPress, style }: Props) {
  const picture = (
    <ImageBackground
      source={{ uri: imgUrl(`icon/btn_bg_gradient_${isBright ? 'enabled' : 'disabled'}`) }}
      resizeMode="stretch"
      style={styles.ground}
    >
      {children || (
        <Text numberOfLines={1} style={[styles.text, !isBright && styles.pale]}>
          {text}
        </Text>
      )}
    </ImageBackground>
  );
  if (!onPress) return <View style={[styles.button, style]}>{picture}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.button, style]} onPress={onPress}>
      {picture}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 80, height: 28, overflow: 'hidden', borderRadius: 22 },
  ground: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, fontWeight: 'bold', color: grabColors.brown },
  pale: { color: grabColors.paleBrown },
});

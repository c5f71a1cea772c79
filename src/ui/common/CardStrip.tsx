import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, GHScrollView, TouchableOpacity } from './primitives';
import type { ViewStyle } from './theme/resolve';

interface Props {
  /** What a press on the card does. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A strip that scrolls within a card to press. It takes presses for the card: on an iPhone, it wouldn't scroll under a finger
 * that the card has taken.
 */
export const CardStrip = ({ onPress, style, children }: Props) => (
  <GHScrollView horizontal showsHorizontalScrollIndicator={false}>
    <TouchableOpacity activeOpacity={1} disabled={!onPress} style={[styles.row, style]} onPress={onPress}>
      {children}
    </TouchableOpacity>
  </GHScrollView>
);

const styles = CStyleSheet.create({ row: { flexDirection: 'row' } });

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { usePress } from '../../base/core/pendingInput';
import { TapView } from '../../base/core/TapView';
import { useStyleNew, useWindowDimensions } from '../../base/theme/hooks';
import type { StyleOverrides } from '../../base/theme/mergeStyles';

const createStyles = () => ({
  wrapper: { alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
});

export interface CarouselItemProps {
  /** Any width makes the item as wide as the window; without one it fills its page. */
  width?: number;
  height?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

/** A page of a carousel that can be pressed. */
export function CarouselItem({ width, height, onPress, style, styles, children }: CarouselItemProps) {
  const { wrapper } = useStyleNew(createStyles, styles);
  const window = useWindowDimensions();
  return (
    <TapView
      onPress={usePress(onPress)}
      style={[wrapper, style, { height }, Boolean(width) && { width: window.width }]}
    >
      {children}
    </TapView>
  );
}

import * as Framework from 'react-native';
import { drawTouchable } from '#/platform/ui/drawTouchable';
import { usePress } from '#/ui/base/core/pendingInput';
import { useThemeProps } from './themed';
import type { TouchableHighlightProps, TouchableOpacityProps } from './types';

export function TouchableOpacity({ onPress, ...props }: TouchableOpacityProps) {
  return drawTouchable({ ...useThemeProps(props), onPress: usePress(onPress) });
}

export function TouchableHighlight({ onPress, ...props }: TouchableHighlightProps) {
  return <Framework.TouchableHighlight {...useThemeProps(props)} onPress={usePress(onPress)} />;
}

/** Draws nothing of its own, so there is nothing to theme. */
export function TouchableWithoutFeedback({ onPress, ...props }: Framework.TouchableWithoutFeedbackProps) {
  return <Framework.TouchableWithoutFeedback {...props} onPress={usePress(onPress)} />;
}

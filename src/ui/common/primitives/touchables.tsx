import {
  TouchableHighlight as FrameworkHighlight,
  TouchableWithoutFeedback as FrameworkTouchable,
  type TouchableWithoutFeedbackProps,
} from 'react-native';
import { drawTouchable } from '#/platform/ui/drawTouchable';
import { usePress } from '#/ui/base/core/pendingInput';
import { useThemeProps } from './themed';
import type { TouchableHighlightProps, TouchableOpacityProps } from './types';

export function TouchableOpacity({ onPress, ...props }: TouchableOpacityProps) {
  return drawTouchable({ ...useThemeProps(props), onPress: usePress(onPress) });
}

export function TouchableHighlight({ onPress, ...props }: TouchableHighlightProps) {
  return <FrameworkHighlight {...useThemeProps(props)} onPress={usePress(onPress)} />;
}

/** Draws nothing of its own, so there is nothing to theme. */
export function TouchableWithoutFeedback({ onPress, ...props }: TouchableWithoutFeedbackProps) {
  return <FrameworkTouchable {...props} onPress={usePress(onPress)} />;
}

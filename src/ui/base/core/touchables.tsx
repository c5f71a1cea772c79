/*
 * Wraps the touchables so that a press first flushes typed text that is still waiting. If there
 * was any, the handler runs in a later timer tick, after its owner could draw again.
 */
import type { ComponentProps } from 'react';
import {
  TouchableHighlight as FrameworkHighlight,
  type TouchableOpacity as FrameworkOpacity,
  TouchableWithoutFeedback as FrameworkTouchable,
} from 'react-native';
import { drawTouchable } from '#/platform/ui/drawTouchable';
import { usePress } from './pendingInput';

/**
 * Handlers take no arguments here, so the press event is never passed on.
 */
type WithPress<Touchable extends React.ElementType> = Omit<ComponentProps<Touchable>, 'onPress'> & {
  onPress?: () => void;
};

/** What was just typed reaches its owner first. A touchable that does nothing takes no focus. */
const usePressProps = (onPress?: () => void) => ({
  onPress: usePress(onPress && (() => onPress())),
  focusable: Boolean(onPress),
});

/**
 * The press properties are spread last, so a `focusable` from the caller has no effect.
 */
export const TouchableOpacity = ({ onPress, ...props }: WithPress<typeof FrameworkOpacity>) =>
  drawTouchable({ ...props, ...usePressProps(onPress) });

export const TouchableHighlight = ({ onPress, ...props }: WithPress<typeof FrameworkHighlight>) => (
  <FrameworkHighlight {...props} {...usePressProps(onPress)} />
);

export const TouchableWithoutFeedback = ({ onPress, ...props }: WithPress<typeof FrameworkTouchable>) => (
  <FrameworkTouchable {...props} {...usePressProps(onPress)} />
);

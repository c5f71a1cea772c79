import type { ComponentProps } from 'react';
import * as Framework from 'react-native';
import { drawTouchable } from '#/platform/ui/drawTouchable';
import { usePress } from './pendingInput';

type WithPress<Touchable extends React.ElementType> = Omit<ComponentProps<Touchable>, 'onPress'> & {
  onPress?: () => void;
};

/** What was just typed reaches its owner first. A touchable that does nothing takes no focus. */
const usePressProps = (onPress?: () => void) => ({
  onPress: usePress(onPress && (() => onPress())),
  focusable: Boolean(onPress),
});

export const TouchableOpacity = ({ onPress, ...props }: WithPress<typeof Framework.TouchableOpacity>) =>
  drawTouchable({ ...props, ...usePressProps(onPress) });

export const TouchableHighlight = ({ onPress, ...props }: WithPress<typeof Framework.TouchableHighlight>) => (
  <Framework.TouchableHighlight {...props} {...usePressProps(onPress)} />
);

export const TouchableWithoutFeedback = ({
  onPress,
  ...props
}: WithPress<typeof Framework.TouchableWithoutFeedback>) => (
  <Framework.TouchableWithoutFeedback {...props} {...usePressProps(onPress)} />
);

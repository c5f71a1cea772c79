import { Children, type ComponentType, cloneElement, type ReactElement, type ReactNode } from 'react';
import type { Insets } from 'react-native';
import * as web from 'react-native-web';

interface TouchableProps {
  hitSlop?: Insets | number | null;
  children?: ReactNode | ((state: never) => ReactNode);
}

/** Lies under what a touchable shows and catches the presses beside it. */
function PressArea({ slop }: { slop: Insets | number }) {
  const {
    top = 0,
    left = 0,
    bottom = 0,
    right = 0,
  } = typeof slop === 'number' ? { top: slop, left: slop, bottom: slop, right: slop } : slop;
  return (
    <web.View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />
  );
}

type Place = (area: ReactElement, children: TouchableProps['children']) => TouchableProps['children'];

const before: Place = (area, children) =>
  typeof children === 'function' ? (
    state => (
      <>
        {area}
        {children(state)}
      </>
    )
  ) : (
    <>
      {area}
      {children}
    </>
  );

/** These touchables have one child and become it, or style it. */
const withinOnlyChild: Place = (area, children) => {
  const child = Children.only(children) as ReactElement<{ children?: ReactNode }>;
  return cloneElement(child, undefined, area, child.props.children);
};

function withHitSlop<Touchable>(Original: Touchable, place: Place): Touchable {
  const WebTouchable = Original as ComponentType<TouchableProps>;
  function PhoneTouchable({ hitSlop, children, ...props }: TouchableProps) {
    return (
      <WebTouchable {...props}>
        {hitSlop ? place(<PressArea slop={hitSlop} />, children) : children}
      </WebTouchable>
    );
  }
  return PhoneTouchable as Touchable;
}

export const Pressable = withHitSlop(web.Pressable, before);
export const TouchableOpacity = withHitSlop(web.TouchableOpacity, before);
export const TouchableHighlight = withHitSlop(web.TouchableHighlight, withinOnlyChild);
export const TouchableWithoutFeedback = withHitSlop(web.TouchableWithoutFeedback, withinOnlyChild);

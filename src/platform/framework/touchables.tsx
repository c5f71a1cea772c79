/*
 * Gives touchables a hitSlop by putting an unseen area among their children, which reaches past
 * their edges. As the area lies inside the touchable, a press on it bubbles up like one on the
 * content. Where the area goes depends on whether the touchable draws an element of its own or
 * relies on its only child.
 */
import { Children, type ComponentType, cloneElement, type ReactElement, type ReactNode } from 'react';
import type { Insets } from 'react-native';
import * as web from 'react-native-web';
import { takingPresses } from '../takingPresses';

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
  // Negative offsets push the edges outwards: a slop of 10 gives -10, so the area ends 10 beyond
  // each side.
  return (
    <web.View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />
  );
}

type Place = (area: ReactElement, children: TouchableProps['children']) => TouchableProps['children'];

/**
 * Children given as a function stay one, so they still receive the press state.
 */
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
  // Throws unless there is exactly one element.
  const child = Children.only(children) as ReactElement<{ children?: ReactNode }>;
  // Children passed to cloneElement replace the old ones, so the child's own are handed over
  // again.
  return cloneElement(child, undefined, area, child.props.children);
};

function phoneLike<Touchable>(Original: Touchable, place: Place): Touchable {
  const WebTouchable = takingPresses(Original) as ComponentType<TouchableProps>;
  function PhoneTouchable({ hitSlop, children, ...props }: TouchableProps) {
    // Without a slop, or with 0, the children pass through untouched.
    return (
      <WebTouchable {...props}>
        {hitSlop ? place(<PressArea slop={hitSlop} />, children) : children}
      </WebTouchable>
    );
  }
  return PhoneTouchable as Touchable;
}

export const Text = takingPresses(web.Text);
export const Pressable = phoneLike(web.Pressable, before);
export const TouchableOpacity = phoneLike(web.TouchableOpacity, before);
export const TouchableHighlight = phoneLike(web.TouchableHighlight, withinOnlyChild);
export const TouchableWithoutFeedback = phoneLike(web.TouchableWithoutFeedback, withinOnlyChild);

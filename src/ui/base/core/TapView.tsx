import { useRef } from 'react';
import { type NativeTouchEvent, View, type ViewProps } from 'react-native';
import { touches } from '#/platform/ui/touches';

const LONGEST_TAP = 300;
/** How far a finger may move in a tap. */
const REACH = 10;

type Point = Pick<NativeTouchEvent, 'pageX' | 'pageY'>;

export interface TapViewProps extends ViewProps {
  onPress?: () => void;
  ref?: React.Ref<View>;
}

/** A view that can be measured and tells of quick taps, also of those that its content handles. */
export function TapView({ onPress, ...rest }: TapViewProps) {
  const began = useRef({ at: 0, pageX: 0, pageY: 0 });
  const begin = ({ pageX, pageY }: Point) => {
    began.current = { at: Date.now(), pageX, pageY };
  };
  const end = ({ pageX, pageY }: Point) => {
    const { at, pageX: x, pageY: y } = began.current;
    if (Date.now() - at <= LONGEST_TAP && Math.hypot(pageX - x, pageY - y) <= REACH) onPress?.();
  };
  return <View collapsable={false} {...rest} {...touches(begin, end)} />;
}

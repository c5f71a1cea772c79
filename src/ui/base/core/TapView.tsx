import { useRef } from 'react';
import { type NativeTouchEvent, View, type ViewProps } from 'react-native';
import { touches } from '#/platform/ui/touches';

/** How far a finger may move in a tap. */
const REACH = 10;

type Point = Pick<NativeTouchEvent, 'pageX' | 'pageY'>;

interface TapViewProps extends ViewProps {
  onPress?: () => void;
  ref?: React.Ref<View>;
}

/** A view that can be measured and tells of taps, also of those that its content handles. */
export function TapView({ onPress, ...rest }: TapViewProps) {
  const began = useRef<Point>({ pageX: 0, pageY: 0 });
  const begin = ({ pageX, pageY }: Point) => {
    began.current = { pageX, pageY };
  };
  const end = ({ pageX, pageY }: Point) => {
    if (Math.hypot(pageX - began.current.pageX, pageY - began.current.pageY) <= REACH) onPress?.();
  };
  return (
    <View
      collapsable={false}
      // Else a phone takes the tap for one beside everything, which ends typing.
      onStartShouldSetResponder={() => true}
      {...rest}
      {...touches(begin, end)}
    />
  );
}

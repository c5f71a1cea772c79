import { useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { touches } from '#/platform/ui/touches';

const LONGEST_TAP = 300;

export interface TapViewProps extends ViewProps {
  onPress?: () => void;
  ref?: React.Ref<View>;
}

/** A view that can be measured and tells of quick taps, also of those that its content handles. */
export function TapView({ onPress, ...rest }: TapViewProps) {
  const began = useRef(0);
  const end = () => {
    if (Date.now() - began.current <= LONGEST_TAP) onPress?.();
  };
  return (
    <View
      collapsable={false}
      {...rest}
      {...touches(() => {
        began.current = Date.now();
      }, end)}
    />
  );
}

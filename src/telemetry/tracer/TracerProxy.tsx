import { TouchableHighlight, type TouchableHighlightProps } from 'react-native';
import { shared } from '#/platform/shared';

interface Props extends Omit<TouchableHighlightProps, 'onPress'> {
  /** The click's position code; without one, a press reports nothing. */
  traceSpm?: string;
  traceParam?: Record<string, unknown>;
  /** Names of parameters that go with the page's later clicks. */
  traceMarked?: string[];
  onPress?: () => void;
}

/** A touchable that reports its presses. */
export function TracerProxy({ traceSpm = '0.0', traceParam, traceMarked, onPress, ...props }: Props) {
  const press = () => {
    onPress?.();
    if (traceSpm && traceSpm !== '0.0') shared.tracer?.click(traceSpm, traceParam, traceMarked);
  };
  return <TouchableHighlight {...props} underlayColor="transparent" onPress={press} />;
}

export { TracerProxy as TouchTick };

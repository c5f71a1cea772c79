import { salesSpm } from '#/telemetry/sales/salesSpms';
import { clickVirtual } from '#/telemetry/sales/tracerEvents';
import { TouchableOpacity, type TouchableOpacityProps } from '../common/primitives';

interface TouchTickProps extends Omit<TouchableOpacityProps, 'onPress'> {
  /** The name of the click that a press reports; nothing for a name that has no id. */
  tickModule?: string;
  tickParam?: Record<string, unknown>;
  onPress?: () => void;
}

/** A touchable of the sales pages that reports its presses. */
export function TouchTick({ tickModule, tickParam, onPress, ...props }: TouchTickProps) {
  const press = () => {
    const id = salesSpm(tickModule);
    // It belongs to the page that was pressed, not to the one that it opens.
    if (id) clickVirtual('ViewVirtualStore', id, tickParam);
    onPress?.();
  };
  return <TouchableOpacity activeOpacity={1} {...props} onPress={press} />;
}

import { TouchableOpacity, type TouchableOpacityProps } from '../common/primitives';
import { StaticIcon } from './StaticIcon';

/** Points that a thumb hits well. */
const TARGET = 44;

interface Props extends Pick<TouchableOpacityProps, 'style' | 'hitSlop' | 'onPress'> {
  /** What it does, for those who can't see it. */
  label: string;
  icon: string;
  size?: number;
}

/** An icon to press, with room for a thumb around it. */
export const IconButton = ({ label, icon, size = 16, ...touchable }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={Math.max(0, (TARGET - size) / 2)}
    {...touchable}
  >
    <StaticIcon icon={icon} size={size} />
  </TouchableOpacity>
);

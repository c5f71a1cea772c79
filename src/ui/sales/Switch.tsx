import {
  type ColorValue,
  Switch as PhoneSwitch,
  Platform,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { colors } from '../common/theme/colors';
import { useTheme } from '../common/theme/plainStyles';

interface SwitchProps {
  /** The owner keeps it. */
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  /** Of the track while it is on, and while it is off. */
  color?: ColorValue;
  closedColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The phone's own switch in the sales apps' colour. */
export function Switch({
  checked = false,
  onChange,
  disabled = false,
  color,
  closedColor,
  style,
}: SwitchProps) {
  const theme = useTheme();
  return (
    <PhoneSwitch
      value={checked}
      onValueChange={onChange}
      disabled={disabled}
      trackColor={{ true: color ?? theme.$global_base, false: closedColor }}
      thumbColor={Platform.OS === 'android' ? colors.white : undefined}
      style={style}
    />
  );
}

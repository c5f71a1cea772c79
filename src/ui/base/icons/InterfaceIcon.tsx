import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from '#/platform/ui/Svg';
import { useTheme } from '../theme/hooks';
import { type IconSize, iconSide } from './Icon';
import { type InterfaceIconName, interfaceIcons } from './interfaceIcons';

interface InterfaceIconProps {
  icon?: InterfaceIconName;
  size?: IconSize;
  /** The theme's primary colour when empty. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  onTouchStart?: (event: GestureResponderEvent) => void;
}

export function InterfaceIcon({ icon, size, color, style, onTouchStart }: InterfaceIconProps) {
  const theme = useTheme();
  const side = iconSide(size);
  return (
    <View style={style} onTouchStart={onTouchStart}>
      <Svg
        xml={icon && interfaceIcons[icon]}
        width={side}
        height={side}
        viewBox="0 0 48 48"
        fill={color || theme.$primary_color}
      />
    </View>
  );
}

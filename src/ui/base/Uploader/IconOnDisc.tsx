/*
 * Draws an icon over a filled circle of the same size, so that it stands out from what lies
 * behind.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';

interface IconOnDiscProps {
  icon: IconName;
  color: string;
  disc: string;
  size: number;
}

/** An icon that can be seen on any picture. */
export function IconOnDisc({ icon, color, disc, size }: IconOnDiscProps) {
  // The disc comes first and the icon is laid over it, so their order matters.
  return (
    <View style={{ width: size, height: size }}>
      <Icon icon="icon_circle_filled" size={size} color={disc} />
      <Icon icon={icon} size={size} color={color} style={StyleSheet.absoluteFill} />
    </View>
  );
}

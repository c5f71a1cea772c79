import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** A round picture; without one, an empty circle. */
export const RoundImg = ({ icon, size = 66 }: { icon?: string; size?: number }) => (
  <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
    {Boolean(icon) && <StaticIcon icon={icon} size={size} resizeMode="cover" />}
  </View>
);

const styles = StyleSheet.create({ circle: { overflow: 'hidden', backgroundColor: colors.line } });

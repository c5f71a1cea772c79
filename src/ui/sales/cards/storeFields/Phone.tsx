/*
 * Shows a person's name behind a telephone icon and passes the number to the phone service on a
 * press.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { salesServices } from '#/ui/sales/services';
import { colors } from '../../../common/theme/colors';

interface PhoneProps {
  /**
   * Never drawn. It reaches the service as given, number or string, even when it is undefined.
   */
  phone?: string | number;
  /**
   * The only text shown; without it just the icon is left to press.
   */
  name?: string;
  style?: StyleProp<ViewStyle>;
}

/** Someone to call. */
export const Phone = ({ phone, name, style }: PhoneProps) => (
  <TouchableOpacity hitSlop={8} style={[styles.row, style]} onPress={() => salesServices().callPhone(phone)}>
    <StaticIcon icon="icon/blue_telephone" size={14} />
    <Text numberOfLines={1} style={styles.text}>
      {name}
    </Text>
  </TouchableOpacity>
);

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, marginLeft: 4, fontSize: 12, fontWeight: 'bold', color: colors.blue },
});

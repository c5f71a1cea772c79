/*
 * Shows an address on one line behind an icon and hands it to the map service on a press. Line
 * breaks turn into spaces on screen only; the service gets the address as it came.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { salesServices } from '#/ui/sales/services';
import { colors } from '../../../common/theme/colors';

interface LocationProps {
  address?: string;
  /**
   * Goes to the service as two strings: 30.5 becomes "30.5", a missing coordinate becomes an empty
   * string, and 0 stays "0".
   */
  location?: { lat?: number | string; lon?: number | string };
  style?: StyleProp<ViewStyle>;
}

/** An address; a press shows the way there. */
export const Location = ({ address = '', location, style }: LocationProps) => (
  <TouchableOpacity
    style={[styles.row, style]}
    onPress={() => salesServices().callMap(`${location?.lat ?? ''}`, `${location?.lon ?? ''}`, address)}
  >
    <StaticIcon icon="icon/gray_location" style={styles.icon} />
    <Text numberOfLines={1} style={styles.text}>
      {address.replace(/\r?\n/g, ' ')}
    </Text>
  </TouchableOpacity>
);

/**
 * The text may shrink, so a long address is cut instead of overflowing the row.
 */
const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 12, height: 14 },
  text: { flexShrink: 1, marginLeft: 4, fontSize: 12, fontWeight: 'bold', color: colors.grey },
});

/*
 * Draws a pressable row with an icon, the address and the distance, and on a press hands the
 * coordinates to the native map. The distance is shown as given; nothing is computed here.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { MerchantStore } from './MerchantStore';

interface Props {
  distanceInfo: MerchantStore['distanceInfo'];
  /**
   * Runs before the map is called, and also when there are no coordinates to show.
   */
  onPress?: () => void;
}

/** Where somebody is and how far away; a press shows the way there. */
export function StoreLocation({ distanceInfo, onPress }: Props) {
  const { lat, lon = '', address = '', distance } = distanceInfo;
  const navigate = () => {
    onPress?.();
    // Without a latitude the map isn't called. The templates turn coordinates into texts, as they
    // may come as numbers.
    if (!isEmpty(lat)) nativeBridge.callMap(`${lat}`, `${lon}`, address);
  };
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={navigate}>
      <StaticIcon icon="icon/new/icon_navigation" />
      <Text style={styles.address}>{address}</Text>
      <Text style={styles.distance}>{distance}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4 },
  address: { flex: 1, fontSize: 14, lineHeight: 18, color: colors.ink },
  distance: { width: 80, fontSize: 12, textAlign: 'right', color: colors.grey },
});

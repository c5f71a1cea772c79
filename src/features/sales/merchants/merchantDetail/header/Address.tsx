import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { useDetailPage } from '../detailPage';

interface Props {
  address?: string;
  /** From the salesperson, in words. */
  distance?: string;
  location?: { lat?: Id; lng?: Id };
  hideCallPhone?: boolean;
  onTel?: () => void;
}

/** Where the merchant is, and how to reach him. */
export function Address({ address, distance, location, hideCallPhone = false, onTel }: Props) {
  const { clickCommon } = useDetailPage();
  if (!address) return null;
  const navigate = () => {
    clickCommon(salesClickIds.ViewNewStoreDetail.address);
    if (location) nativeBridge.callMap(`${location.lat ?? ''}`, `${location.lng ?? ''}`, address);
  };
  return (
    <View style={styles.row}>
      <StaticIcon icon="icon/icon_store_location" style={styles.pin} />
      <Text style={styles.address} onPress={navigate}>
        {address}
        {Boolean(distance) && `，距离你${distance}`}
      </Text>
      {!hideCallPhone && <IconButton label="打电话" icon="icon/icon_store_tel" size={34} onPress={onTel} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingVertical: 8 },
  pin: { width: 12, height: 16 },
  address: { flex: 1, marginLeft: 6, marginRight: 20, fontSize: 12, lineHeight: 16, color: colors.ink },
});

import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  /** The name of a static image. */
  icon: string;
}

/** The marker of the merchant whose card is shown: a large pin above his place. */
export const MapPinMarker = ({ icon }: Props) => (
  <View style={styles.marker}>
    <StaticIcon icon={icon} style={styles.pin} />
    <View style={styles.place} />
  </View>
);

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  pin: { width: 38, height: 44 },
  place: { width: 8, height: 8, marginTop: 2, borderRadius: 4, backgroundColor: colors.blue },
});

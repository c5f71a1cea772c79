import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  name?: string;
  /** Something is missing in the merchant's record. */
  isIncomplete: boolean;
}

/** A merchant's name in the blue header. */
export const MerchantName = ({ name, isIncomplete }: Props) => (
  <View style={styles.row}>
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
    {isIncomplete && <View style={styles.dot} />}
    {Boolean(name) && <View style={styles.triangle} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.white },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#FF0000' },
  triangle: {
    borderLeftWidth: 6,
    borderLeftColor: colors.white,
    borderTopWidth: 4,
    borderBottomWidth: 4,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
});

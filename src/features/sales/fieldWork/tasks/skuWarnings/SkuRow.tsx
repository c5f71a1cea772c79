import type { ReactElement } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import type { SkuTask } from '../shared/records';

interface Props {
  task: SkuTask;
  /** Stands at the end. */
  right?: ReactElement;
  onPress?: () => void;
}

/** The goods that a SKU warning is about. */
export const SkuRow = ({ task: { pics, sku_name, sku_format }, right, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    style={styles.row}
    onPress={onPress}
  >
    <StoredPicture name={pics} size={60} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {sku_name}
      </Text>
      <Text numberOfLines={1} style={styles.format}>
        {sku_format}
      </Text>
    </View>
    {right}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  picture: { borderRadius: 2, backgroundColor: colors.line },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, color: colors.ink },
  format: { fontSize: 14, color: colors.grey },
});

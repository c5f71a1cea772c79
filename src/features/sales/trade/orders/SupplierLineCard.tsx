import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';

/** One kind of goods in an order, with those who deliver it. */
export interface SupplierLine {
  /** Of the line in the order. */
  oi_id?: Id;
  item_pic?: string;
  sku_name?: string;
  price_unit?: string;
  format?: string;
  supplier_info?: { supplier_name?: string; supplier_id?: Id }[];
}

const NAME_LENGTH = 15;

/** Cuts a name that is wider than so many Chinese characters; Latin ones are half as wide. */
export function shortName(name = '') {
  const width = [...name].reduce((sum, character) => sum + (character > 'ÿ' ? 2 : 1), 0);
  return width > NAME_LENGTH * 2 ? `${[...name].slice(0, NAME_LENGTH).join('')}...` : name;
}

export const SupplierLineCard = ({ item }: { item: SupplierLine }) => (
  <View style={styles.card}>
    <View style={styles.goods}>
      <StoredPicture name={item.item_pic} size={54} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {item.sku_name}
        </Text>
        <Text style={styles.grey}>{`￥${item.price_unit ?? ''}/${item.format ?? ''}`}</Text>
      </View>
    </View>
    {item.supplier_info?.map(({ supplier_name, supplier_id }) => (
      <View key={supplier_id} style={styles.supplier}>
        <Text style={styles.grey}>供应商</Text>
        <Text style={styles.supplierName}>{shortName(supplier_name)}</Text>
        <Text style={styles.grey}>{supplier_id}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, backgroundColor: colors.white },
  goods: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  picture: { borderRadius: 2, backgroundColor: colors.ground },
  texts: { flex: 1, justifyContent: 'center', gap: 6 },
  name: { fontSize: 14, color: colors.ink },
  grey: { fontSize: 12, color: colors.grey },
  supplier: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  supplierName: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
});

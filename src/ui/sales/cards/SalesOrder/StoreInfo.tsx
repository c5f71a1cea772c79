import { StyleSheet, Text, View } from 'react-native';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { colors } from '../../../common/theme/colors';
import { Phone } from '../storeFields/Phone';

export interface StoreInfoProps {
  name?: string;
  id?: number | string;
  phone?: string;
}

/** Whose order it is, with a way to call him. */
export const StoreInfo = ({ name, id, phone }: StoreInfoProps) => (
  <View style={styles.bar}>
    <StaticIcon icon="icon/icon_shop_b" size={16} />
    <Text style={styles.name} numberOfLines={1}>
      {name}
    </Text>
    <Text style={styles.id}>{id}</Text>
    <Phone name="联系商户" phone={phone} style={styles.call} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 49,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  name: { flexShrink: 1, fontSize: 14, color: colors.ink },
  id: { fontSize: 12, color: colors.grey },
  call: { marginLeft: 'auto' },
});

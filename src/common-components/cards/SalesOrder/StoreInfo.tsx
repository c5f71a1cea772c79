import { Text, View } from 'react-native';
import { TouchableOpacity } from '../../primitives';
import { createAppStyles } from '../../sales/appStyles';
import { StaticIcon } from '../../sales/StaticIcon';
import { salesServices } from '../../sales/services';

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
    <TouchableOpacity hitSlop={12} style={styles.call} onPress={() => salesServices().callPhone(phone)}>
      <StaticIcon icon="icon/blue_telephone" size={14} />
      <Text style={styles.callText}>联系商户</Text>
    </TouchableOpacity>
  </View>
);

const row = { flexDirection: 'row', alignItems: 'center', gap: 4 } as const;

const styles = createAppStyles({
  bar: { ...row, height: 49, paddingHorizontal: 16, backgroundColor: '#FFFFFF' },
  name: { flexShrink: 1, fontSize: 14, color: '$textDark' },
  id: { fontSize: 12, color: '$textRemind' },
  call: { ...row, marginLeft: 'auto' },
  callText: { fontSize: 12, fontWeight: 'bold', color: '$global_base' },
});

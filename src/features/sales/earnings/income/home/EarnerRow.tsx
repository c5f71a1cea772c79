import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Earner } from '../records';

/** Whose income it is. */
export const EarnerRow = ({ earner = {} }: { earner?: Earner }) => (
  <View style={styles.row}>
    <StaticIcon icon={earner.head_img} size={40} resizeMode="cover" style={styles.head} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {earner.user_name}
        </Text>
        {!isEmpty(earner.sale_code) && <Tag text={`ID: ${earner.sale_code}`} style={styles.tag} />}
      </View>
      <Text numberOfLines={1} style={styles.org}>
        {earner.org_path_name}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { height: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  head: { borderRadius: 20, backgroundColor: '#FFFFFF33' },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.white },
  tag: { backgroundColor: colors.blue },
  org: { fontSize: 12, color: colors.white },
});

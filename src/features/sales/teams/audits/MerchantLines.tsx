/*
 * Draws a merchant's name beside a shop icon, with the id and, if there is one, the address in
 * small print below.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * All fields are optional, as callers may pass a record that is only partly filled; an empty
 * address takes up no line.
 */
interface Props {
  name?: string;
  id?: number | string;
  address?: string;
}

/** The merchant that a request is about, or one like it. */
export const MerchantLines = ({ name, id, address }: Props) => (
  <View style={styles.lines}>
    <View style={styles.title}>
      <StaticIcon icon="icon/icon_shop_b" />
      <Text style={styles.name}>{name}</Text>
    </View>
    <Text style={styles.small}>{id}</Text>
    {!isEmpty(address) && <Text style={styles.small}>{address}</Text>}
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  small: { marginLeft: 22, fontSize: 12, lineHeight: 18, color: colors.grey },
});

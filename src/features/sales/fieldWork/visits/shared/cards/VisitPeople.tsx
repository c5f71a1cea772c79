/*
 * Puts the salesperson and the accompanying manager side by side, each with an icon. The two are
 * independent: an empty name takes its icon with it, and with neither the row stays without
 * content.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  seller?: string;
  /** The manager who came along. */
  companion?: string;
}

/** Who visited a merchant. */
export const VisitPeople = ({ seller, companion }: Props) => (
  <View style={styles.row}>
    {!isEmpty(seller) && (
      <>
        <StaticIcon icon="icon/icon_baifang_sale" size={18} />
        <Text numberOfLines={1} style={styles.name}>
          {seller}
        </Text>
      </>
    )}
    {!isEmpty(companion) && (
      <>
        <StaticIcon icon="icon/icon_baifang_peifang" size={18} />
        <Text numberOfLines={1} style={styles.name}>{`陪访${companion}`}</Text>
      </>
    )}
  </View>
);

/**
 * Both names may shrink, so two long ones share the line and are cut off instead of pushing each
 * other out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, marginRight: 8, fontSize: 12, color: colors.darkGrey },
});

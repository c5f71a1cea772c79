import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';

interface Props {
  image?: string;
  name?: string;
  packagePrice?: string;
  unitPrice?: string;
  /** How much the merchant wants to buy. It is left out beside `state`. */
  count?: string;
  /** How far the request has come, where nothing above tells it. */
  state?: { text: string; color: string };
}

/** Goods with the prices that are asked for. */
export const GoodsPrice = ({ image, name, packagePrice, unitPrice, count, state }: Props) => (
  <View style={styles.row}>
    <StoredPicture name={image} size={state ? 72 : 58} style={styles.image} />
    <View style={styles.texts}>
      <View style={[styles.head, state && styles.underlined]}>
        <Text style={styles.name}>{name}</Text>
        {state && <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>}
      </View>
      <Text style={styles.package}>{packagePrice}</Text>
      <View style={styles.line}>
        <Text style={styles.unit}>{unitPrice}</Text>
        {!state && !isEmpty(count) && <Text style={styles.count}>{count}</Text>}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  image: { borderRadius: 2 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  underlined: {
    paddingBottom: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  state: { fontSize: 12, lineHeight: 20 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.ink },
  package: { fontSize: 12, color: colors.grey },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  unit: { fontSize: 14, color: colors.vermilion },
  count: {
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.vermilion,
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 15,
    color: colors.vermilion,
  },
});

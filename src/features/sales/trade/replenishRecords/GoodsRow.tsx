import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { type SaleUnit, unitText } from '#/ui/sales/cards/SalesOrder/goodsLine';
import { StoredPicture } from '#/ui/sales/StoredPicture';

interface Props {
  image?: string;
  name?: string;
  /** In which units they were bought, and how many of each. */
  units?: readonly SaleUnit[];
  /** Stands under the prices. */
  children?: ReactNode;
}

export const GoodsPicture = ({ image }: Pick<Props, 'image'>) => (
  <StoredPicture name={image} size={54} style={styles.picture} />
);

/** Goods with their prices and how many there are. */
export const GoodsRow = ({ image, name, units = [], children }: Props) => (
  <View style={styles.row}>
    <GoodsPicture image={image} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      {units.map((unit, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nothing tells two units apart for sure
        <Text key={index} style={styles.price}>
          {unitText(unit)}
        </Text>
      ))}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 2, backgroundColor: colors.ground },
  texts: { flex: 1, gap: 4, justifyContent: 'space-around' },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  price: { fontSize: 12, color: colors.darkGrey },
});

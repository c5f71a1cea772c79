import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';

interface Props {
  pictures?: readonly string[];
  /** Of the row in which they stand. */
  style?: StyleProp<ViewStyle>;
}

/** All goods of an order, each by its picture. */
export const OrderPictures = ({ pictures = [], style }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={[styles.row, style]}>
    {pictures.map((picture, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two kinds of goods may have the same picture
      <StoredPicture key={index} name={picture} size={54} style={styles.picture} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { gap: 12 },
  picture: { borderRadius: 2, backgroundColor: colors.ground },
});

/*
 * Draws goods as a small picture with a name and a line of price, unit and count. The picture
 * stands on its own too, for places that show only images.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FastImage } from '#/common-components/primitives';
import { imageURL, resizeImageUrl } from '#/platform/images';

/**
 * Everything may be absent. A price of 9.8, a format of "box" and a num of 2 read "￥9.8/boxx2";
 * missing parts leave their place empty.
 */
interface Props {
  image?: string;
  name?: string;
  price?: number | string;
  format?: string;
  num?: number | string;
}

/**
 * Without an image the uri stays empty and only the grey square shows. The size asked for equals
 * the size in the styles, so change both together.
 */
export const GoodsPicture = ({ image }: Pick<Props, 'image'>) => (
  <FastImage source={{ uri: image && resizeImageUrl(imageURL(image), 54, 54) }} style={styles.picture} />
);

/** Goods with their price and how many there are. */
export const GoodsRow = ({ image, name, price = '', format = '', num = '' }: Props) => (
  <View style={styles.row}>
    <GoodsPicture image={image} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.price}>{`￥${price}/${format}x${num}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 54, height: 54, borderRadius: 2, backgroundColor: '#F5F5F5' },
  texts: { flex: 1, justifyContent: 'space-around' },
  name: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  price: { fontSize: 12, color: '#666666' },
});

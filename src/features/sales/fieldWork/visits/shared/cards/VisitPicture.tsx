/*
 * Shows the first picture of a visit as a square, or a drawing in its place.
 */
import { StyleSheet } from 'react-native';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  /** Of the visit; the first one shows, a drawing when there is none. */
  images?: readonly string[];
  /**
   * Edge of the square, and also the width and height asked of `resizeImageUrl`.
   */
  size?: number;
}

export const VisitPicture = ({ images = [], size = 80 }: Props) => {
  // An empty list gives undefined here; that and an empty path both lead to the drawing.
  const [first] = images;
  return (
    <StaticIcon
      icon={first ? resizeImageUrl(imageURL(first), size, size) : 'icon/icon_baifang_sale'}
      size={size}
      resizeMode="cover"
      style={styles.picture}
    />
  );
};

const styles = StyleSheet.create({ picture: { borderRadius: 4, backgroundColor: colors.ground } });

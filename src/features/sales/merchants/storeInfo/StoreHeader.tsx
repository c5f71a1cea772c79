import { StyleSheet, Text, View } from 'react-native';
import { imageURL } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';

interface Props {
  /** The id of the photo of the store's door. */
  photo?: string;
  name?: string;
  companyId: Id;
}

/** Which store a page is about. */
export const StoreHeader = ({ photo, name, companyId }: Props) => (
  <View style={styles.header}>
    <FastImage
      source={{ uri: photo ? imageURL(photo) : getImageUrl('icon/store_pic_d') }}
      resizeMode="cover"
      style={styles.photo}
    />
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.id}>{`ID：${companyId}`}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    marginBottom: 8,
    backgroundColor: colors.white,
  },
  photo: { width: 58, height: 58, borderRadius: 29, backgroundColor: colors.ground },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  id: { fontSize: 14, color: colors.grey },
});

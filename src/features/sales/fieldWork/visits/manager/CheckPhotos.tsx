import { Image, StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';

/** A photo shows from the file on the phone while it is on its way to the store. */
export interface CheckPhoto {
  path: string;
  /** Its id there; nothing when that failed. */
  stored: Promise<string | undefined>;
}

interface Props {
  photos: readonly CheckPhoto[];
  onAdd: () => void;
  onRemove: (photo: CheckPhoto) => void;
}

const MOST_PHOTOS = 3;

export const CheckPhotos = ({ photos, onAdd, onRemove }: Props) => (
  <View style={styles.row}>
    {photos.map((photo, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: cameras may use a path again
      <View key={index}>
        <Image source={{ uri: photo.path }} style={styles.photo} />
        <IconButton
          label="删除照片"
          icon="icon/icon_dele_r"
          size={18}
          hitSlop={8}
          style={styles.remove}
          onPress={() => onRemove(photo)}
        />
      </View>
    ))}
    {photos.length < MOST_PHOTOS && <IconButton label="拍照" icon="icon/btn_cam" size={60} onPress={onAdd} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingTop: 8, paddingLeft: 8 },
  photo: { width: 60, height: 60, borderRadius: 4, backgroundColor: colors.line },
  remove: { position: 'absolute', top: -8, left: -8 },
});

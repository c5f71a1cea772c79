/*
 * Shows the photos of a check as a row of small squares, each with a button to remove it, and a
 * camera button while there is room for more. The row keeps no list of its own: the ids come in
 * through value, and usePhotos gets the same props, onChange among them, to add and delete.
 * Deleting goes by place in the list, not by id.
 */
import { StyleSheet, View } from 'react-native';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { type PhotosProps, usePhotos } from '#/shell/sales/photos/usePhotos';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';

const MOST_PHOTOS = 3;
/**
 * One length for the picture asked for, the square it fills and the camera button, so that all
 * stand in line.
 */
const SIDE = 60;
const imageParams = { compressImageQuality: 0.2, compressImageMaxHeight: 960 };

/** What a manager photographs where he checks a visit. */
export function CheckPhotos(props: Pick<PhotosProps, 'value' | 'onChange'>) {
  const { value } = props;
  const photos = usePhotos({ ...props, maxCount: MOST_PHOTOS, delTip: '确定删除此照片？', imageParams });
  return (
    <View style={styles.row}>
      {value.map((id, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may be there twice
        <View key={index}>
          <FastImage source={{ uri: resizeImageUrl(imageURL(id), SIDE, SIDE) }} style={styles.photo} />
          <IconButton
            label="删除照片"
            icon="icon/icon_dele_r"
            size={18}
            hitSlop={8}
            style={styles.remove}
            onPress={() => photos.askToDelete(index)}
          />
        </View>
      ))}
      {value.length < MOST_PHOTOS && (
        <IconButton label="拍照" icon="icon/btn_cam" size={SIDE} onPress={photos.add} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingTop: 8, paddingLeft: 8 },
  photo: { width: SIDE, height: SIDE, borderRadius: 4, backgroundColor: colors.line },
  remove: { position: 'absolute', top: -8, left: -8 },
});

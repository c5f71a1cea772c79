import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { sessionInfo } from '../session';
import { type PhotosProps, usePhotos } from './usePhotos';

interface Props extends Omit<PhotosProps, 'imageParams'> {
  /** The side of a photo. */
  size?: number;
  /** The side of the pictures that are loaded. */
  alySize?: number;
  /** What to photograph, as long as there is no photo. */
  desc?: string;
  showDesc?: boolean;
  descStyle?: StyleProp<TextStyle>;
}

/** The photos that prove a visit, in a row. A press on one deletes it. */
export function VisitPhotoPicker({
  size = 72,
  alySize = 200,
  desc = '拍摄商户门脸照片',
  showDesc = true,
  descStyle,
  maxCount = 3,
  delTip = '确定删除此照片凭证？',
  ...props
}: Props) {
  const { value } = props;
  const photos = usePhotos({
    ...props,
    maxCount,
    delTip,
    imageParams: {
      compressImageQuality: Number(sessionInfo.app.manageModel.image_quality) || 0.2,
      compressImageMaxHeight: 1100,
    },
  });
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {value.map((id, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may be there twice
          key={index}
          accessibilityRole="button"
          accessibilityLabel="删除照片"
          onPress={() => photos.askToDelete(index)}
        >
          <FastImage
            source={{ uri: resizeImageUrl(imageURL(id), alySize, alySize) }}
            style={[styles.photo, { width: size, height: size }]}
          />
          <View style={styles.veil}>
            <StaticIcon icon="icon/new/icon_white_trash" style={styles.icon} />
          </View>
        </TouchableOpacity>
      ))}
      {value.length < maxCount && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="添加照片"
          style={styles.add}
          onPress={photos.add}
        >
          <StaticIcon icon="icon/new/icon_camera" style={styles.icon} />
        </TouchableOpacity>
      )}
      {showDesc && value.length === 0 && <Text style={[styles.desc, descStyle]}>{desc}</Text>}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, alignItems: 'center', gap: 12 },
  photo: { borderRadius: 2 },
  veil: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: '#00000066',
  },
  desc: { color: colors.darkGrey },
  icon: { width: 24, height: 19 },
  add: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.ground,
  },
});

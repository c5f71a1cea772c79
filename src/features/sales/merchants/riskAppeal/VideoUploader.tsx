import { Platform, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { imageURL } from '#/platform/images';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { Picture } from '#/shell/sales/photos/imagePickerManager';
import { videoUpload } from '#/shell/sales/photos/upload';
import { usePhotos } from '#/shell/sales/photos/usePhotos';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { VideoTile } from './VideoTile';

interface Props {
  /** Ids of the stored videos. */
  value: readonly string[];
  onChange: (ids: string[]) => void;
}

const MAX_COUNT = 4;
/** In bytes: what iPhones film here is compressed. */
const MAX_SIZE = Platform.OS === 'ios' ? 9_000_000 : 120_000_000;
/** Phones that film 30 seconds often store a little more. */
const MAX_SECONDS = 31;

async function storeVideo({ path, size = 0, duration = Infinity }: Picture) {
  // Short ones from the album can be large as well, and nothing shorter would help.
  if (size <= MAX_SIZE || duration <= MAX_SECONDS) return videoUpload(path);
  nativeBridge.showToast('文件过大，请选择30s以内视频');
  return undefined;
}

/** The videos of a form, each stored as soon as it was taken. */
export function VideoUploader({ value, onChange }: Props) {
  const videos = usePhotos({
    value,
    onChange,
    maxCount: MAX_COUNT,
    showPhotoLibrary: true,
    delTip: '确定删除此视频？',
    imageParams: { mediaType: 'video', compressImageQuality: 0.2, compressImageMaxHeight: 960 },
    store: storeVideo,
  });
  return (
    <View style={styles.row}>
      {value.map((id, index) => (
        <View key={id}>
          <VideoTile leavesSound uri={imageURL(id)} size={SIDE}>
            <View style={[StyleSheet.absoluteFill, styles.play]}>
              <CommonIcon name="ic_play" size={24} color={colors.white} />
            </View>
          </VideoTile>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="删除"
            hitSlop={20}
            style={styles.delete}
            onPress={() => videos.askToDelete(index)}
          >
            <CommonIcon name="ic_cancel" size={16} color={colors.darkGrey} />
          </TouchableOpacity>
        </View>
      ))}
      {value.length < MAX_COUNT && (
        <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={videos.add}>
          <Text style={styles.addText}>上传视频</Text>
          <Text style={styles.limit}>{`(最多${MAX_COUNT}个)`}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const SIDE = 72;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  play: { alignItems: 'center', justifyContent: 'center' },
  delete: { position: 'absolute', top: -8, right: -8 },
  add: {
    width: SIDE,
    height: SIDE,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  addText: { fontSize: 12, color: colors.ink },
  limit: { fontSize: 10, color: colors.grey },
});

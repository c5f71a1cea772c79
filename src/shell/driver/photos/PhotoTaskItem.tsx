import { Form } from '#/ui/common/forms';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { type PhotoPatch, type PhotoTask, photoEntry } from './photoTask';
import { StoredPhotos } from './StoredPhotos';

interface PhotoTaskItemProps {
  /** With what the driver has added to it so far. */
  data: PhotoTask;
  /** Gets the fields that the driver changed. */
  changeContent: (patch: PhotoPatch) => void;
}

/** The photos and the remark that a service asks for. */
export function PhotoTaskItem({ data, changeContent }: PhotoTaskItemProps) {
  const { imageTips = [], remark } = data;
  const { photoArray, photoMinCount, remarkContent } = photoEntry(data);
  return (
    <View style={styles.task}>
      <Text style={styles.title}>
        {photoMinCount > 0 ? `上传图片（至少${photoMinCount}张）` : '上传图片'}
      </Text>
      {imageTips.map(tip => (
        <Text key={tip} style={styles.tip}>
          {tip}
        </Text>
      ))}
      <StoredPhotos album photos={photoArray} onChange={photoArray => changeContent({ photoArray })} />
      {remark && (
        <Form.TextArea
          showIcon={false}
          maxLength={200}
          placeholder="请输入备注"
          value={remarkContent}
          onGetText={remarkContent => changeContent({ remarkContent })}
        />
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  task: { padding: 12, gap: 12, backgroundColor: '$container_bg_color' },
  title: { fontSize: '$font_size', color: '$text_color' },
  tip: { fontSize: '$font_size_hint', color: '$text_color_sub' },
});

import { isEmpty } from '#/platform/functions';
import { StoredPhotos } from '#/shell/driver/photos/StoredPhotos';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { PortraitChange } from './records';

/** One change that a driver proposed, and what became of it. */
export function DriverExperienceHistoryItem({ data }: { data: PortraitChange }) {
  const { name, status, statusColor, deliveryTime, content, imageList } = data;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.name}>{name}</Text>
        {!isEmpty(status) && (
          <Text style={[styles.status, !isEmpty(statusColor) && { backgroundColor: statusColor }]}>
            {status}
          </Text>
        )}
      </View>
      <Text style={styles.time}>{deliveryTime}</Text>
      {!isEmpty(content) && <Text style={styles.content}>{content}</Text>}
      {!isEmpty(imageList) && <StoredPhotos photos={imageList} />}
    </View>
  );
}

const styles = CStyleSheet.create({
  card: { gap: 8, padding: 16, backgroundColor: '$container_bg_color' },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: '$text_color' },
  status: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: '$text_color_revert',
    backgroundColor: '$text_color_forbidden',
  },
  time: { fontSize: 12, color: '$text_color_sub' },
  content: { fontSize: 14, lineHeight: 20, color: '$text_color_secondary' },
});

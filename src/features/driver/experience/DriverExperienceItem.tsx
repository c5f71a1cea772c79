import { isEmpty } from '#/platform/functions';
import { StoredPhotos } from '#/shell/driver/photos/StoredPhotos';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { PortraitEntry, PortraitGroup } from './records';

interface EntryProps {
  data: PortraitEntry;
  onPress: (entry: PortraitEntry) => void;
}

function DriverExperienceEntry({ data, onPress }: EntryProps) {
  const { type, name, content, imageList, actionType = '' } = data;
  if (type !== 'text' && type !== 'image') return null;
  const photos = type === 'image' && !isEmpty(imageList) ? imageList : undefined;
  return (
    <TouchableOpacity style={styles.entry} onPress={() => onPress(data)}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.content}>
        {photos ? (
          <StoredPhotos photos={photos} />
        ) : (
          <Text style={styles.text}>{(type === 'text' && content) || '暂无'}</Text>
        )}
      </View>
      {actionType.toLowerCase() === 'page' && (
        <CommonIcon name="ic_arrow_right" size={16} color="$text_color_sub" />
      )}
    </TouchableOpacity>
  );
}

interface Props {
  data: PortraitGroup;
  onPress: (entry: PortraitEntry) => void;
}

/** What is known of a store on one subject. */
export function DriverExperienceItem({ data, onPress }: Props) {
  return (
    <View style={styles.group}>
      <Text style={styles.title}>{data.title}</Text>
      {data.informationList?.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: names may be equal
        <DriverExperienceEntry key={place} data={entry} onPress={onPress} />
      ))}
    </View>
  );
}

const styles = CStyleSheet.create({
  group: { paddingHorizontal: 16, backgroundColor: '$container_bg_color' },
  title: { paddingVertical: 12, fontSize: 16, fontWeight: 'bold', color: '$text_color' },
  entry: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
  name: {
    width: 100,
    paddingRight: 8,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: '$text_color',
  },
  content: { flex: 1, marginRight: 8 },
  text: { fontSize: 14, lineHeight: 20, color: '$text_color_secondary' },
});

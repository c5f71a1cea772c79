/*
 * Shows a hint bar of text with an optional small picture before it. Both parts come from one
 * record, and the text decides whether the bar is drawn at all.
 */
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import type { TipRecord } from './records';

/** What the service wants drivers to know; nothing without a text. */
export function PunishimentTips({ data = {} }: { data?: TipRecord }) {
  const { content, imageUrl } = data;
  // A picture alone doesn't bring up the bar, and data left out counts as an empty record, so
  // pages can pass a header that hasn't arrived.
  if (isEmpty(content)) return null;
  return (
    <View style={styles.bar}>
      {!isEmpty(imageUrl) && (
        <FastImage style={styles.image} resizeMode="stretch" source={{ uri: imageUrl }} />
      )}
      <Text style={styles.text}>{content}</Text>
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 12,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: '#FFF8E1',
  },
  image: { width: 20, height: 20 },
  text: { flexShrink: 1, fontSize: '$font_size_hint', lineHeight: 18, color: '$text_color' },
});

import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { Tag, type TagRecord } from '#/ui/common/tags/Tag';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';

/** One tag or several, as the records of orders bring them. */
export type OrderTags = TagRecord | readonly TagRecord[];

interface CommonTagsProps {
  data?: OrderTags;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** The small tags of an order or of its goods. */
export function CommonTags({ data, style, styles: overrides }: CommonTagsProps) {
  const styles = useStyles(defaults, overrides);
  if (!data || isEmpty(data)) return null;
  const isList = !('name' in data);
  return (
    <View style={[styles.tags, isList && style]}>
      {[data].flat().map((tag, index) => (
        <Tag
          // biome-ignore lint/suspicious/noArrayIndexKey: two tags may have the same name
          key={index}
          data={tag}
          style={[
            styles.tagBox,
            tag.name?.length === 1 && styles.tagSingleLabelBox,
            isList ? styles.tagsItem : style,
          ]}
          textStyle={styles.text}
        />
      ))}
    </View>
  );
}

const defaults = CStyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tagsItem: {},
  tagBox: { height: 14 },
  /** Nearly as wide as high. */
  tagSingleLabelBox: { paddingHorizontal: 3 },
  text: { fontSize: 10, lineHeight: 14 },
});

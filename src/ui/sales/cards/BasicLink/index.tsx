import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import type { CommonIconName } from '#/ui/common/icons/names';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { type TagRecord, Tags } from '#/ui/common/tags/Tag';
import type { ViewStyle } from '#/ui/common/theme/resolve';

interface BasicLinkEntry {
  icon_name?: CommonIconName;
  /** An entry without a text isn't drawn. */
  desc?: string;
  text_color?: string;
}

interface BasicLinkData {
  company_name?: string;
  main_tags?: readonly TagRecord[];
  assist_list?: readonly BasicLinkEntry[];
}

interface BasicLinkProps<Data extends BasicLinkData> {
  data: Data;
  onPress?: (data: Data) => void;
  onLongPress?: (data: Data) => void;
  onLinkPress?: (entry: BasicLinkEntry) => void;
  style?: StyleProp<ViewStyle>;
}

/** A merchant's name over a row of small links. */
export function BasicLink<Data extends BasicLinkData>(props: BasicLinkProps<Data>) {
  const { data, onPress, onLongPress, onLinkPress, style } = props;
  const { assist_list = [] } = data;
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[styles.card, style]}
      onPress={() => onPress?.(data)}
      onLongPress={() => onLongPress?.(data)}
    >
      <View style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {data.company_name}
        </Text>
        <Tags data={data.main_tags} />
      </View>
      <View style={[styles.row, styles.links]}>
        {assist_list.map((entry, index) => {
          const { icon_name, desc, text_color: color } = entry;
          if (isEmpty(desc)) return null;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
            <View key={index} style={styles.row}>
              <TouchableOpacity hitSlop={6} style={styles.row} onPress={() => onLinkPress?.(entry)}>
                {icon_name && (
                  <CommonIcon name={icon_name} size={12} color={color} style={{ marginRight: 4 }} />
                )}
                <Text style={[styles.link, color && { color }]}>{desc}</Text>
              </TouchableOpacity>
              {index < assist_list.length - 1 && <View style={styles.separator} />}
            </View>
          );
        })}
      </View>
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  card: { backgroundColor: '$container_bg_color' },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: {
    flexShrink: 1,
    marginRight: 8,
    fontSize: '$font_size_md',
    fontWeight: 'bold',
    color: '$text_color',
  },
  links: { flexWrap: 'wrap', marginTop: 6 },
  link: { fontSize: '$font_size_sm', color: '$text_color' },
  separator: { width: 0.5, height: 12, marginHorizontal: 6, backgroundColor: '$crm_separate_color1' },
});

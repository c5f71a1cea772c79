import { imgUrl } from '#/platform/images';
import { known } from '#/shell/common/text';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { ExplainEntry } from './records';

interface DExplainProps {
  data: ExplainEntry[];
  onPress: (entry: ExplainEntry) => void;
}

const isCall = (type = '') => ['call', 'phone'].includes(type.toLowerCase());

/** Named facts, one a row. */
export function DExplain({ data, onPress }: DExplainProps) {
  return (
    <View style={styles.block}>
      {data.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows of the answer, which never move
        <View key={index} style={styles.row}>
          <Text style={styles.name}>{known`${entry.name}:`}</Text>
          <TouchableOpacity style={styles.press} onPress={() => onPress(entry)}>
            <Text style={styles.value}>{entry.value}</Text>
            {isCall(entry.actionType) && (
              <FastImage style={styles.phone} source={{ uri: imgUrl('common/icon_phone') }} />
            )}
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const line = { paddingVertical: 6, fontSize: '$font_size_sm', lineHeight: 20 } as const;

const styles = CStyleSheet.create({
  block: { padding: 12, backgroundColor: '$container_bg_color' },
  row: { flexDirection: 'row' },
  name: { ...line, marginRight: 8, color: '$text_color_secondary' },
  press: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  value: { ...line, flexShrink: 1, color: '$text_color' },
  phone: { width: 20, height: 20, marginLeft: 8 },
});

import { nativeBridge } from '#/app/driver/nativeBridge';
import { Clipboard, CStyleSheet, Text, TouchableOpacity, View } from '#/common-components/primitives';
import { isEmpty } from '#/platform/functions';
import type { DestinationData } from './records';

export interface DestinationProps {
  data: DestinationData;
  onPress: (destination: DestinationData) => void;
}

/** Where the goods of a card go. */
export function DestinationComponent({ data, onPress }: DestinationProps) {
  const { destName, destNameColor, destStatus, destStatusColor, destDesc } = data;

  const copy = () => {
    Clipboard.setString(destDesc ?? '');
    nativeBridge.showToast('已复制到剪贴板');
  };

  return (
    <TouchableOpacity activeOpacity={1} style={styles.block} onPress={() => onPress(data)}>
      <View style={styles.row}>
        <Text style={[styles.name, destNameColor === '1' && styles.primary]}>{destName}</Text>
        {!isEmpty(destStatus) && (
          <Text style={[styles.status, destStatusColor === '1' && styles.warning]}>{destStatus}</Text>
        )}
      </View>
      {!isEmpty(destDesc) && (
        <Text style={styles.description} onPress={copy}>
          {destDesc}
          <Text style={styles.hint}>（点击复制）</Text>
        </Text>
      )}
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  block: { paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: '$font_size_md', fontWeight: '500', color: '$text_color' },
  primary: { color: '$primary_color' },
  status: {
    marginLeft: 8,
    paddingHorizontal: 4,
    lineHeight: 16,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: '$font_size_tag',
    color: '$text_color_revert',
    backgroundColor: '#bfbfbf',
  },
  warning: { backgroundColor: '$supplementary_colorFour' },
  description: { marginTop: 4, fontSize: '$font_size_hint', lineHeight: 18, color: '$text_color_secondary' },
  hint: { color: '$waiting_color' },
});

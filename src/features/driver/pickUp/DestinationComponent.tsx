import { isEmpty } from '#/platform/functions';
import { CopyableText } from '#/shell/driver/widgets/CopyableText';
import { DStatus } from '#/shell/driver/widgets/DStatus';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { DestinationData } from './records';

interface DestinationProps {
  data: DestinationData;
  onPress: (destination: DestinationData) => void;
}

/** Where the goods of a card go. */
export function DestinationComponent({ data, onPress }: DestinationProps) {
  const { destName, destNameColor, destStatus, destStatusColor, destDesc } = data;
  const isUrgent = destStatusColor === '1';
  return (
    <TouchableOpacity activeOpacity={1} style={styles.block} onPress={() => onPress(data)}>
      <View style={styles.row}>
        <Text style={[styles.name, destNameColor === '1' && styles.primary]}>{destName}</Text>
        {!isEmpty(destStatus) && <DStatus data={{ statusName: destStatus, statusType: isUrgent ? 0 : 3 }} />}
      </View>
      {!isEmpty(destDesc) && <CopyableText text={destDesc} />}
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  block: { paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: '$font_size_md', fontWeight: '500', color: '$text_color' },
  primary: { color: '$primary_color' },
});

/*
 * Draws one task of a node as a pressable row: coloured chip, title with optional subtitles, and
 * status. The service's codes for kind and status are turned into colours here, and a press hands
 * the whole record to `jumpTo`.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { jumpTo } from '#/shell/driver/jumpTo';
import { JoinedText } from '#/shell/driver/widgets/JoinedText';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { SubjoinTask } from './records';

/**
 * Keyed by the `taskType` text; a type not listed here gets the green fallback in the chip's
 * style.
 */
const chipColors: Record<string, string> = { 1: colors.blue, 2: colors.orange };

/** Something to be done at a node, and how far it is. */
export function SubjoinTaskCard({ data, style }: { data: SubjoinTask; style?: StyleProp<ViewStyle> }) {
  // The empty default for `taskType` gives the lookup a string key, which finds nothing and so
  // leads to the fallback colour.
  const { taskTag, taskType = '', title, subTitles = [], statusName, statusType } = data;
  // The code comes as text, hence `Number`: "1" gives grey, "2" gives red, and a missing code
  // becomes NaN and so red too. The arrow shares this colour and shows only if the record has both
  // an action type and its content.
  const color = Number(statusType) === 1 ? '#8C8C8C' : colors.red;
  return (
    <TouchableOpacity style={[styles.row, style]} onPress={() => jumpTo(data)}>
      <Text style={[styles.chip, { backgroundColor: chipColors[taskType] ?? '#0DAF52' }]}>{taskTag}</Text>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {subTitles.length > 0 && <JoinedText texts={subTitles} />}
      </View>
      <View style={styles.status}>
        <Text style={{ fontSize: 14, color }}>{statusName}</Text>
        {!isEmpty(data.actionType) && !isEmpty(data.actionContent) && (
          <CommonIcon name="ic_arrow_right" size={14} color={color} />
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 4,
    backgroundColor: '$page_bg_color',
  },
  chip: {
    width: 20,
    height: 20,
    lineHeight: 20,
    borderRadius: 2,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 12,
    color: colors.white,
  },
  texts: { flex: 1 },
  title: { fontSize: '$font_size_sm', fontWeight: 'bold', color: '$text_color' },
  status: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
});

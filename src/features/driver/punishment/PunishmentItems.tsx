/*
 * Draws one row of the penalty list: title and subtitle on the left, status and tips on the right,
 * and an arrow. It keeps no state and hands a press back to its caller.
 */
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { PunishmentRecord } from './records';

interface Props {
  data: PunishmentRecord;
  /**
   * Gets the whole record and not just an id, because the caller jumps by the action fields that
   * the record carries.
   */
  onPress: (data: PunishmentRecord) => void;
}

/** One penalty and where it stands. */
export function PunishmentItems({ data, onPress }: Props) {
  // Subtitle and tips are drawn only when they have text. An empty colorType adds no style, so the
  // status keeps the $text_color of its own style.
  const { titleName, subTitle, operationType, colorType, tips } = data;
  return (
    <TouchableOpacity style={styles.row} onPress={() => onPress(data)}>
      <View style={styles.left}>
        <Text style={styles.title}>{titleName}</Text>
        {!isEmpty(subTitle) && <Text style={styles.hint}>{subTitle}</Text>}
      </View>
      <View style={styles.right}>
        <Text style={[styles.status, !isEmpty(colorType) && { color: colorType }]}>{operationType}</Text>
        {!isEmpty(tips) && <Text style={styles.hint}>{tips}</Text>}
      </View>
      <CommonIcon name="ic_arrow_right" size={16} color="$text_color_sub" />
    </TouchableOpacity>
  );
}

/**
 * The left side takes the free width and the right side at most 40%, so a long status can't
 * squeeze out the title.
 */
const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  left: { flex: 1, gap: 4 },
  right: { maxWidth: '40%', alignItems: 'flex-end', gap: 4 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: '$text_color' },
  status: { fontSize: 14, lineHeight: 20, color: '$text_color' },
  hint: { fontSize: 12, lineHeight: 16, color: '$text_color_sub' },
});

/*
 * Draws the facts of a leave request beside its status, with the buttons the server sent below
 * them. The card holds no state. A press on a button goes up through onButtonPress together with
 * the whole record, so the page that owns the list decides what happens.
 */
import { ButtonRow } from '#/shell/driver/widgets/ButtonRow';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { RecordRows } from './RecordRows';
import type { LeaveRecord } from './records';

interface Props {
  data: LeaveRecord;
  onButtonPress: (button: ServerButton, data: LeaveRecord) => void;
}

/** One leave request, with what can still be done about it. */
export function AttendanceLeaveRecordCard({ data, onButtonPress }: Props) {
  // A record without a status gets an empty object here, as the style and the text below read
  // fields of status directly. Without labelColor the text keeps the colour of the stylesheet.
  const { datas, status = {}, buttons } = data;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.rows}>
          <RecordRows rows={datas} />
        </View>
        <Text style={[styles.status, status.labelColor ? { color: status.labelColor } : undefined]}>
          {status.label}
        </Text>
      </View>
      <ButtonRow buttons={buttons} onPress={button => onButtonPress(button, data)} />
    </View>
  );
}

const styles = CStyleSheet.create({
  card: {
    padding: 16,
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  top: { flexDirection: 'row', gap: 8 },
  rows: { flex: 1 },
  status: { maxWidth: '35%', fontSize: 14, lineHeight: 20, color: '$text_color' },
});

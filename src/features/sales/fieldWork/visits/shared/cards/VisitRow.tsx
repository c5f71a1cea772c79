/*
 * Arranges what it is given and reads neither the session nor a record, so callers decide
 * beforehand what the note and the marks say. The names reach `VisitPeople` through the rest
 * props, from which the time is also read. The last line ends either in the distance or in the
 * mark of an unfinished record, never in both.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { VisitPeople } from './VisitPeople';
import { VisitPicture } from './VisitPicture';

interface Props {
  /** Without them there is no picture; an empty list shows a drawing. */
  images?: readonly string[];
  title?: string;
  seller?: string;
  companion?: string;
  time?: string;
  /** What was written, or the merchant. */
  note?: string;
  /**
   * Shown as it comes, so it has to bring its unit; it gives way to the mark while `isUnfinished`
   * is set.
   */
  distance?: string;
  /** The manager who came along still has to record it. */
  isUnfinished?: boolean;
  /**
   * Without it the row is disabled and takes no presses.
   */
  onPress?: () => void;
}

/** A visit, or a check of one, in a few lines. */
export const VisitRow = ({ images, title, note, distance, isUnfinished, onPress, ...props }: Props) => (
  <TouchableOpacity activeOpacity={1} disabled={!onPress} style={styles.row} onPress={onPress}>
    {images && <VisitPicture images={images} />}
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <VisitPeople {...props} />
      <Text style={styles.time}>{props.time}</Text>
      <View style={styles.lastLine}>
        <Text numberOfLines={2} style={styles.note}>
          {note}
        </Text>
        {isUnfinished ? (
          <View style={styles.unfinished}>
            <StaticIcon icon="icon/icon_edit" size={12} />
            <Text style={styles.unfinishedText}>未完成</Text>
          </View>
        ) : (
          <Text style={styles.time}>{distance}</Text>
        )}
      </View>
    </View>
  </TouchableOpacity>
);

/**
 * `texts` fills the width beside the picture, or the whole row when there is none. `note` takes
 * what is left of the last line, which keeps the distance or the mark at the right edge even when
 * the note is empty.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  time: { fontSize: 12, color: colors.grey },
  lastLine: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  note: { flex: 1, fontSize: 12, lineHeight: 16, color: colors.darkGrey },
  unfinished: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  unfinishedText: { fontSize: 12, color: colors.red },
});

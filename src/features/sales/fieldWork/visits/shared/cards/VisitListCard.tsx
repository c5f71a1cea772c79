/*
 * Draws one visit as a pressable card: a picture for a visit on site, or whether the call got
 * through for one by phone. `isTel` decides between the two, so `images` has no effect on a call
 * and `status` none on a visit on site. The mark of a doubtful visit depends on the session as
 * well as on the record.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { type Flag, isYes } from '#/platform/numbers';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { VisitPicture } from './VisitPicture';

interface Props {
  /** The merchant, or the salesperson. */
  title?: string;
  /**
   * Shown under the title; the line is left out when this is empty.
   */
  id?: Id;
  /**
   * When missing or empty, `VisitPicture` shows its drawing, so a visit on site keeps its picture
   * column.
   */
  images?: readonly string[];
  time?: string;
  /** A call; 1 when it got through. It has no picture. */
  isTel?: boolean;
  status?: Flag;
  isUnusual?: Flag | boolean;
  onPress?: () => void;
}

/** A visit in the lists of one salesperson or one merchant. */
export function VisitListCard({ title, id, images, time, isTel = false, status, ...props }: Props) {
  // The number may come as text: 1 and '1' both count. A missing status becomes NaN, so such a
  // call reads as not connected, in red.
  const isConnected = Number(status) === 1;
  // Only managers learn that a visit is doubted.
  const isDoubted = isYes(props.isUnusual) && sessionInfo.app.isManager;
  return (
    <TouchableOpacity activeOpacity={1} style={styles.card} onPress={props.onPress}>
      {!isTel && <VisitPicture images={images} size={64} />}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={12} />
          {isTel && (
            <Text style={[styles.end, !isConnected && styles.wrong]}>
              {isConnected ? '已接通' : '未接通'}
            </Text>
          )}
        </View>
        {!isEmpty(id) && <Text style={styles.text}>{id}</Text>}
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.text}>
            {time}
          </Text>
          {isDoubted && <Text style={[styles.end, styles.wrong]}>疑似异常</Text>}
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * `marginLeft: 'auto'` in `end` pushes a mark to the right edge, and `flexShrink` lets a long
 * title give way before it. `wrong` has to follow `end` in the style arrays, or its red would lose
 * to the grey.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderTopWidth: 8,
    borderTopColor: colors.ground,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  text: { flexShrink: 1, fontSize: 12, color: colors.grey },
  end: { marginLeft: 'auto', fontSize: 12, color: colors.grey },
  wrong: { color: colors.red },
});

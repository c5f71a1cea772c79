import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ImRoom } from '#/platform/host/contract';
import { jumpToIMVC } from '#/shell/sales/chat/chat';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** The hour of today's messages, the day of earlier ones. */
export function chatTime(text = '') {
  if (!text) return '';
  const time = dayjs(text);
  const today = dayjs().startOf('day');
  if (time.isAfter(today)) return time.format('HH:mm');
  return time.isAfter(today.subtract(1, 'day')) ? '昨天' : time.format('MM-DD');
}

/** A merchant's chat with its last message. */
export const ChatRow = ({ room }: { room: ImRoom }) => (
  <TouchableOpacity style={styles.row} onPress={() => jumpToIMVC(room.groupid)}>
    <View style={styles.head}>
      <StaticIcon icon="icon/icon_im_chatBack" size={38} style={styles.ground} />
      <Text numberOfLines={1} style={styles.shortName}>
        {room.shortName}
      </Text>
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {room.displayName}
      </Text>
      <Text numberOfLines={1} style={styles.last}>
        {room.roomLastMessageText}
      </Text>
    </View>
    <View style={styles.side}>
      <Text style={styles.last}>{chatTime(room.roomLastMessageDateStr)}</Text>
      <CountBadge value={room.unread} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  head: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute' },
  shortName: { fontSize: 14, color: colors.white },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  last: { fontSize: 12, color: colors.grey },
  side: { minWidth: 40, minHeight: 36, alignItems: 'flex-end', gap: 4 },
});

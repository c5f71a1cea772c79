import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Message } from './operations';

export interface ListedMessage extends Message {
  /** Eight digits. */
  date: string;
  isFirstOfDay: boolean;
  /** What the messages after its page are asked for by. */
  stamp?: number | string;
}

interface Props {
  message: ListedMessage;
  onPress: (message: ListedMessage) => void;
}

/** A message; the first one of a day stands below its date. */
export const MessageRow = ({ message, onPress }: Props) => (
  <>
    {message.isFirstOfDay && (
      <Text style={styles.date}>{message.date.replace(/^(\d{4})(\d\d)(\d\d)$/, '$1年$2月$3日')}</Text>
    )}
    <TouchableOpacity style={styles.card} onPress={() => onPress(message)}>
      <View style={styles.head}>
        <Text style={styles.title}>{message.title}</Text>
        {Number(message.has_read) === 0 && <StaticIcon icon="icon/icon_readMark" size={12} />}
      </View>
      <DottedLine />
      <Text numberOfLines={2} style={styles.text}>
        {message.alert}
      </Text>
    </TouchableOpacity>
  </>
);

const styles = StyleSheet.create({
  date: {
    alignSelf: 'center',
    marginTop: 12,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    color: colors.white,
    backgroundColor: colors.grey,
  },
  card: {
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, lineHeight: 18, color: colors.darkGrey },
});

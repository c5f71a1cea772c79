import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { OrderPictures } from './OrderPictures';

interface CaseLine {
  /** Who has asked for it, and when. */
  text: string;
  kind?: string;
  status?: string;
  onPress: () => void;
}

interface Props {
  time?: string;
  /** The goods that the cases are about. */
  goods?: ReactNode;
  /** Or, of a whole order, the pictures of all its goods. */
  pictures?: readonly string[];
  cases: readonly CaseLine[];
}

/** What a merchant has asked for after a sale. Each line leads to the case. */
export const CaseHistory = ({ time, goods, pictures, cases }: Props) => (
  <View style={styles.card}>
    <Text style={styles.time}>{time}</Text>
    {goods || <OrderPictures pictures={pictures} style={styles.pictures} />}
    {cases.map(({ text, kind, status, onPress }, index) => (
      <TouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: the list tells no two cases apart
        key={index}
        accessibilityRole="button"
        style={styles.line}
        onPress={onPress}
      >
        <Text style={styles.text}>{text}</Text>
        <Text style={styles.kind}>
          {kind}
          {status && <Text style={styles.status}>{` ${status}`}</Text>}
        </Text>
        <StaticIcon icon="icon/iOS-arrow/arrow_right_black_small" size={20} />
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  time: { paddingTop: 12, paddingHorizontal: 16, fontSize: 12, color: colors.grey },
  pictures: { paddingVertical: 12, paddingHorizontal: 16 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginBottom: 12,
    marginHorizontal: 16,
  },
  text: { flex: 1, fontSize: 12, color: colors.darkGrey },
  kind: { fontSize: 14, color: colors.ink },
  status: { color: colors.vermilion },
});

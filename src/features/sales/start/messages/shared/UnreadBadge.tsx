import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

const MOST = 99;

interface Props {
  /** How many there are. */
  badge?: number;
  /** Lies over the upper right corner of what it stands in. */
  rightTop?: boolean;
}

/** How many messages are unread. Nothing shows for none. */
export const UnreadBadge = ({ badge = 0, rightTop = true }: Props) =>
  badge > 0 && (
    <View style={[styles.pill, rightTop && styles.corner]}>
      <Text style={styles.text}>{badge > MOST ? ' ··· ' : badge}</Text>
    </View>
  );

const styles = StyleSheet.create({
  pill: {
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.red,
  },
  corner: { position: 'absolute', top: -8, right: -8 },
  text: { fontSize: 10, lineHeight: 16, fontWeight: 'bold', color: colors.white },
});

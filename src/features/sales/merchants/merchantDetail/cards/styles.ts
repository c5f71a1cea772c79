import { StyleSheet } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

/** What the cards of the new merchant page have in common. */
export const cardStyles = StyleSheet.create({
  card: { borderBottomWidth: 8, borderBottomColor: colors.ground, backgroundColor: colors.white },
  empty: { flex: undefined, height: 60 },
  /** Raised above its card. */
  box: {
    marginHorizontal: 16,
    padding: 12,
    gap: 12,
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)',
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
});

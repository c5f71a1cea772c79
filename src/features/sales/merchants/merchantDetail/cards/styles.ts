import { StyleSheet } from 'react-native';

/** What the cards of the new merchant page have in common. */
export const cardStyles = StyleSheet.create({
  card: { borderBottomWidth: 8, borderBottomColor: '#F5F5F5', backgroundColor: '#FFFFFF' },
  empty: { flex: undefined, height: 60 },
  /** Raised above its card. */
  box: {
    marginHorizontal: 16,
    padding: 12,
    gap: 12,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)',
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#EEEEEE' },
});

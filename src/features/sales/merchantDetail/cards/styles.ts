import { StyleSheet } from 'react-native';

/** What the cards of the new merchant page have in common. */
export const cardStyles = StyleSheet.create({
  card: { borderBottomWidth: 8, borderBottomColor: '#F5F5F5', backgroundColor: '#FFFFFF' },
  empty: { flex: undefined, height: 60 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#EEEEEE' },
});

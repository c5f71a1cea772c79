import { StyleSheet, Text, TouchableOpacity } from 'react-native';

interface Props {
  title: string;
  isPrimary?: boolean;
  onPress: () => void;
}

/** For what is done with the merchants whose cards show. */
export const PillButton = ({ title, isPrimary, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[styles.pill, isPrimary && styles.primary]}
    onPress={onPress}
  >
    <Text style={[styles.text, isPrimary && styles.white]}>{title}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  pill: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#CCCCCC',
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  primary: { borderColor: '#3072F6', backgroundColor: '#3072F6' },
  text: { fontSize: 14, color: '#333333' },
  white: { color: '#FFFFFF' },
});

import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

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
    width: 96,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGrey,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  primary: { borderColor: colors.blue, backgroundColor: colors.blue },
  text: { fontSize: 14, color: colors.ink },
  white: { color: colors.white },
});

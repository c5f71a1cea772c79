import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text: string;
  onPress: () => void;
}

/** Another way to fill in a part of the form. */
export const FormLink = ({ text, onPress }: Props) => (
  <Text accessibilityRole="button" style={styles.link} onPress={onPress}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  // It is pressed with a thumb in the open: its padding belongs to it. The margin at its left is left to a field's cross.
  link: {
    marginVertical: -12,
    marginLeft: 12,
    marginRight: -16,
    paddingVertical: 12,
    paddingLeft: 4,
    paddingRight: 16,
    fontSize: 12,
    textDecorationLine: 'underline',
    color: colors.blue,
  },
});

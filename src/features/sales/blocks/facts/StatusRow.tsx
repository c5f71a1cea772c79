import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text?: string;
  color?: string;
  /** Tells why it stands like that. */
  explain?: () => void;
}

/** How far a request has come. */
export const StatusRow = ({ text, color = colors.ink, explain }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>当前状态</Text>
    <Text
      accessibilityRole={explain && 'button'}
      style={[styles.text, { color }, explain && styles.button]}
      onPress={explain}
    >
      {explain && <CommonIcon name="ic_explain" size={14} color={color} />} {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 58,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  label: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  button: { marginVertical: -12, paddingVertical: 12 },
});

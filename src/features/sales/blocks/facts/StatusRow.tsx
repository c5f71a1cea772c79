import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';

interface Props {
  text?: string;
  color?: string;
  /** Tells why it stands like that. */
  explain?: () => void;
}

/** How far a request has come. */
export const StatusRow = ({ text, color = '#333333', explain }: Props) => (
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
    backgroundColor: '#FFFFFF',
  },
  label: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  button: { marginVertical: -12, paddingVertical: 12 },
});

import { StyleSheet, Text, View } from 'react-native';
import { colors } from '../../../common/theme/colors';

/** A sign such as "订", what was ordered, or "收", what has come. */
export const Mark = ({ text }: { text: string }) => (
  <View style={[styles.mark, { width: text.length > 1 ? 30 : 16 }]}>
    <Text style={[styles.text, { fontSize: text.length > 1 ? 10 : 12 }]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  mark: {
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 2,
    borderColor: colors.vermilion,
    backgroundColor: '#FFEEE8',
  },
  text: { lineHeight: 15, color: colors.vermilion },
});

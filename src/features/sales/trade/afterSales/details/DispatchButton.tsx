import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

const texts = { 1: '分配销售', 2: '自行处理', 3: '去处理' };

/**
 * How a button looks that says who sees to a complaint: a manager gives it to somebody (1) or takes it on himself (2), side
 * by side, and whoever has it goes on with it (3). The page makes it one to press.
 */
export function DispatchButton({ type }: { type: keyof typeof texts }) {
  const row = useWindowDimensions().width - 48;
  const isPlain = type === 1;
  return (
    <View style={[styles.face, { width: type === 3 ? row : row / 2 }, isPlain && styles.plain]}>
      <Text style={[styles.text, isPlain && styles.plainText]}>{texts[type]}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  face: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.blue,
    borderRadius: 4,
    backgroundColor: colors.blue,
  },
  plain: { backgroundColor: colors.white },
  text: { fontSize: 16, color: colors.white },
  plainText: { color: colors.blue },
});

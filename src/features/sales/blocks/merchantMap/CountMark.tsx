import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  count?: number;
  size?: number;
}

/** Stands on a map for several merchants. */
export const CountMark = ({ count, size = 44 }: Props) => (
  <View style={[styles.group, { width: size, height: size, borderRadius: size / 2 }]}>
    <Text style={styles.count}>{count}</Text>
  </View>
);

const styles = StyleSheet.create({
  group: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.red,
  },
  count: { fontSize: 16, fontWeight: 'bold', color: colors.white },
});

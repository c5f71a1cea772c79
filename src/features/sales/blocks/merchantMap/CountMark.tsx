import { StyleSheet, Text, View } from 'react-native';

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
    borderColor: '#FFFFFF',
    backgroundColor: '#FD615B',
  },
  count: { fontSize: 16, fontWeight: 'bold', color: '#FFFFFF' },
});

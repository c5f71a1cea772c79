import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

const steps = ['团长信息', '社区信息', '完成'];

/** How far the opening of a community has come. */
export const StepBar = ({ step }: { step: number }) => (
  <View style={styles.bar}>
    {steps.map((name, place) => (
      <View key={name} style={styles.step}>
        {place > 0 && <View style={[styles.line, place <= step && styles.done]} />}
        <View style={[styles.dot, place <= step && styles.done]} />
        <Text style={[styles.name, place <= step && styles.active]}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: 16, backgroundColor: colors.white },
  step: { flex: 1, alignItems: 'center', gap: 8 },
  line: {
    position: 'absolute',
    top: 4,
    left: '-50%',
    right: '50%',
    height: 1,
    marginHorizontal: 4,
    backgroundColor: colors.lightGrey,
  },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: colors.lightGrey },
  done: { backgroundColor: colors.blue },
  name: { fontSize: 12, color: colors.darkGrey },
  active: { color: colors.blue },
});

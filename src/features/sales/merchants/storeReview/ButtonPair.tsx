import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';

interface Choice {
  name: string;
  onPress: () => void;
}

/** Two ways on; the right one is the usual one. */
export const ButtonPair = ({ left, right }: { left: Choice; right: Choice }) => (
  <View style={styles.row}>
    {[left, right].map(({ name, onPress }, index) => (
      <Button
        key={name}
        type="primary"
        height={40}
        style={[styles.button, { backgroundColor: index === 0 ? '#A3B1C6' : colors.green }]}
        onPress={onPress}
      >
        {name}
      </Button>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, borderRadius: 20 },
});

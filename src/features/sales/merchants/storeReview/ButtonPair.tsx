import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';

interface Choice {
  name: string;
  onPress: () => void;
}

interface Props {
  left: Choice;
  right: Choice;
}

/** Two ways on. */
export const ButtonPair = ({ left, right }: Props) => (
  <View style={styles.row}>
    {[left, right].map(({ name, onPress }) => (
      <Button
        key={name}
        type="primary"
        height={40}
        style={[styles.button, { backgroundColor: name === right.name ? colors.green : '#A3B1C6' }]}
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

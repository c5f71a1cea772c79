import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** How many tasks wait at the merchant. */
export const Task = ({ count, onPress }: { count: number; onPress?: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.bar} onPress={onPress}>
    <StaticIcon icon="icon/icon_store_task" size={14} />
    <Text style={styles.text}>
      <Text style={styles.count}> {count} </Text>个任务待处理
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 32,
    borderRadius: 4,
    backgroundColor: '#FFF3F2',
  },
  text: { fontSize: 12, color: colors.ink },
  count: { color: colors.red },
});

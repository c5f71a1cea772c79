import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Timeout } from '#/ui/sales/Timeout';
import type { CentreTask } from '../records';
import { UrgencyMark } from '../shared/UrgencyMark';

interface Props {
  data?: CentreTask;
  style?: StyleProp<ViewStyle>;
  /** Without it the card is only read. */
  onPress?: () => void;
}

/** A task of the task centre: how urgent it is, what it is about and how long there is for it. */
export const TaskPriorityItem = ({ data = {}, style, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    style={[styles.card, style]}
    onPress={onPress}
  >
    <View style={styles.head}>
      <UrgencyMark {...data} />
      <Text numberOfLines={1} style={styles.title}>
        {data.task_type_name_cn}
      </Text>
      {Number(data.curr_status) === 3 ? (
        <Text style={styles.note}>已完成</Text>
      ) : (
        <Timeout endTime={data.valid_end_at} />
      )}
    </View>
    <Text style={styles.note}>{data.task_type_desc}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, lineHeight: 18, color: colors.grey },
});

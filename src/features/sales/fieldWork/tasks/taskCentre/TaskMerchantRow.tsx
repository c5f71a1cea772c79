import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Timeout } from '#/ui/sales/Timeout';
import type { TaskMerchant } from '../records';
import { UrgencyMark } from '../shared/UrgencyMark';

interface Props {
  merchant: TaskMerchant;
  onPress: () => void;
}

/** A merchant, what kinds of tasks he has and how long there is for them. */
export const TaskMerchantRow = ({ merchant, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.line}>
      <UrgencyMark {...merchant} />
      <Text numberOfLines={1} style={styles.name}>
        {merchant.service_object_name}
      </Text>
      <Timeout endTime={merchant.valid_end_at} />
    </View>
    <View style={[styles.line, styles.tags]}>
      {merchant.task_type?.map(({ task_type_name_cn }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a merchant can have two tasks of a kind
        <Text key={index} numberOfLines={1} style={styles.tag}>
          {task_type_name_cn}
        </Text>
      ))}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 16, color: colors.ink },
  tags: { flexWrap: 'wrap' },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: colors.blue,
    backgroundColor: '#EBF1FE',
  },
});

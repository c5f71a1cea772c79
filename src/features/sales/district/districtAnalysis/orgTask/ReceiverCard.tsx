import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Tag } from '#/ui/common/tags/Tag';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Receiver } from './records';

interface Props {
  receiver: Receiver;
  onPress: () => void;
  onPressReward: () => void;
}

const arrow = <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" size={10} />;

/** What a salesperson has reached in an activity, and what he gets for it. */
export const ReceiverCard = ({ receiver, onPress, onPressReward }: Props) => (
  <TouchableOpacity activeOpacity={0.8} style={styles.card} onPress={onPress}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {receiver.bd_name}
      </Text>
      {receiver.role_name && (
        <Tag data={{ name: receiver.role_name }} style={styles.role} textStyle={styles.roleText} />
      )}
    </View>
    <Text style={styles.note}>{receiver.sale_code}</Text>
    <View style={styles.figures}>
      <View style={styles.figure}>
        <View style={styles.line}>
          <Text style={styles.value}>{`${receiver.complete_count ?? 0}/${receiver.item_count ?? 0}`}</Text>
          {arrow}
        </View>
        <Text style={styles.note}>任务达成数</Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={{ top: 48 }}
        style={styles.figure}
        onPress={onPressReward}
      >
        <View style={styles.line}>
          <Text style={styles.value}>{receiver.reward_value ?? 0}</Text>
          {arrow}
        </View>
        <Text style={styles.note}>累计收益</Text>
      </TouchableOpacity>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { gap: 4, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: colors.ink },
  role: { paddingHorizontal: 6, borderRadius: 4, backgroundColor: colors.blue },
  roleText: { fontSize: 11, color: colors.white },
  note: { fontSize: 12, color: colors.grey },
  figures: { flexDirection: 'row', marginTop: 12 },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  value: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
});

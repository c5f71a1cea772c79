import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ActivityRecord } from '#/features/sales/marketing/coupons/shared/records';
import { colors } from '#/ui/common/theme/colors';
import { SmallTag } from '../../../blocks/SmallTag';
import { cardStyles } from './styles';

interface Props {
  acts?: readonly ActivityRecord[];
  onPress?: (activity: ActivityRecord, index: number) => void;
}

const SHOWN = 3;

/** The first activities that a merchant can take part in. */
export const ActivityList = ({ acts = [], onPress }: Props) =>
  acts.slice(0, SHOWN).map((activity, index, { length }) => (
    <TouchableOpacity
      // biome-ignore lint/suspicious/noArrayIndexKey: an activity is its place
      key={index}
      style={[styles.activity, index < length - 1 && cardStyles.line]}
      onPress={() => onPress?.(activity, index)}
    >
      <View style={styles.title}>
        <SmallTag text={activity.activityTag} ground={activity.activityTagColor || colors.red} />
        <Text style={styles.name} numberOfLines={1}>
          {activity.activityName}
        </Text>
      </View>
      <Text style={styles.text}>
        {activity.activityStartTime}-{activity.activityEndTime}
      </Text>
      {Boolean(activity.rule) && (
        <Text style={styles.text} numberOfLines={2}>
          {activity.rule}
        </Text>
      )}
    </TouchableOpacity>
  ));

const styles = StyleSheet.create({
  activity: { gap: 6, paddingVertical: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, lineHeight: 16, color: colors.grey },
});

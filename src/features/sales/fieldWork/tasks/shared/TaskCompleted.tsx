import dayjs from 'dayjs';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  item: {
    op_name?: string;
    /** In seconds as a text, in milliseconds as a number. */
    deal_time?: string | number;
    comment?: string;
  };
  style?: StyleProp<ViewStyle>;
}

/** Who has done a task, when, and what he said about it. */
export function TaskCompleted({ item: { op_name, deal_time, comment }, style }: Props) {
  const time = typeof deal_time === 'string' ? Number(deal_time) * 1000 : deal_time;
  return (
    <View style={[styles.box, style]}>
      <Text style={styles.text}>
        <Text style={styles.name}>{op_name}</Text>
        完成任务
      </Text>
      {time !== undefined && <Text style={styles.text}>{dayjs(time).format('MM月D日 H:m')}</Text>}
      <Text style={styles.text}>{comment}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 6, padding: 12, borderRadius: 4, backgroundColor: '#F7F8FA' },
  text: { fontSize: 12, lineHeight: 18, color: colors.darkGrey },
  name: { fontWeight: 'bold' },
});

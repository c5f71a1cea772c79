import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';

/** The day, or the days, that a page shows: a bar under its title, marked as something to press. */
export const DayBar = ({ days }: { days: string }) => (
  <View style={styles.bar}>
    <Text style={styles.days}>{days}</Text>
    <CommonIcon name="ic_triangle_down" size={8} color="$text_color_sub" />
  </View>
);

const styles = CStyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    backgroundColor: '$container_bg_color',
  },
  days: { fontSize: 14, color: '$text_color' },
});

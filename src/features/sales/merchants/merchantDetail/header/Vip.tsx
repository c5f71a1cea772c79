import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { FastImage } from '#/ui/common/primitives';
import { SegmentProgress } from '#/ui/sales/controls/SegmentProgress';
import type { MemberInfo } from '../shared/records';

interface Props {
  item?: MemberInfo;
  onPress?: () => void;
}

const whole = (value: unknown) => Number.parseInt(String(value), 10) || 0;

/** The merchant's level as a member, and how far he is in it. */
export function Vip({ item = {}, onPress }: Props) {
  const { grade_name, growth_value, maximum, color = '#8A5A1C', badge_url, bg_image } = item;
  if (!grade_name) return null;
  return (
    <ImageBackground
      source={bg_image ? { uri: bg_image } : undefined}
      resizeMode="stretch"
      style={styles.row}
    >
      {Boolean(badge_url) && <FastImage source={{ uri: badge_url }} style={styles.badge} />}
      <View style={styles.growth}>
        <Text style={[styles.text, { color }]}>
          {grade_name}
          {'  '}
          {growth_value}/{maximum}
        </Text>
        <SegmentProgress
          height={4}
          total={whole(maximum)}
          list={[{ number: whole(growth_value), color, from: 'left' }]}
        />
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.help} onPress={onPress}>
        <Text style={[styles.text, { color }]}>如何获得成长值</Text>
        <CommonIcon name="ic_help" size={10} color={item.question_mark_color ?? color} />
      </TouchableOpacity>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#FBE8C8',
  },
  badge: { width: 20, height: 20 },
  growth: { flex: 1, gap: 4 },
  text: { fontSize: 10 },
  help: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 44 },
});

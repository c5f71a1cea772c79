import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';

const arrows = { right: 'ic_arrow_right', up: 'ic_arrow_up', down: 'ic_arrow_down' } as const;

interface Props {
  title?: string;
  subtitle?: string;
  /** What can be pressed at the right. */
  desc?: string;
  arrow?: boolean;
  arrowDirection?: keyof typeof arrows;
  onPress?: () => void;
}

/** The title row of a card. */
export function CardHeader({
  title,
  subtitle,
  desc,
  arrow = false,
  arrowDirection = 'right',
  onPress,
}: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.titles}>
        <Text style={styles.title}>{title}</Text>
        {Boolean(subtitle) && (
          <Text style={styles.subtitle} numberOfLines={1}>
            {subtitle}
          </Text>
        )}
      </View>
      {Boolean(desc || arrow) && (
        <TouchableOpacity accessibilityRole="button" style={styles.right} onPress={onPress}>
          <Text style={styles.desc}>{desc}</Text>
          {arrow && <CommonIcon name={arrows[arrowDirection]} size={12} color={colors.blue} />}
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  titles: { flexDirection: 'row', alignItems: 'baseline', flexShrink: 1 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  subtitle: { flexShrink: 1, marginLeft: 8, fontSize: 10, color: colors.grey },
  right: { flexDirection: 'row', alignItems: 'center', height: 48, paddingLeft: 12 },
  desc: { fontSize: 12, color: colors.blue },
});

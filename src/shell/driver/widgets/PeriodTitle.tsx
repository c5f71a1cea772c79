import type { StyleProp } from 'react-native';
import { imgUrl } from '#/platform/images';
import { CStyleSheet, FastImage, Text, View, type ViewStyle } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  title?: string;
  period?: string;
  style?: StyleProp<ViewStyle>;
}

/** A page's title with the time that it shows, marked as something to press. */
export function PeriodTitle({ title, period, style }: Props) {
  return (
    <View style={[styles.box, style]}>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <View style={styles.row}>
        <Text style={styles.period}>{period}</Text>
        <FastImage style={styles.arrow} source={{ uri: imgUrl('common/icon_timeSelect', false) }} />
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  box: { alignItems: 'center' },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: colors.white },
  row: { flexDirection: 'row', alignItems: 'center' },
  period: { fontSize: 12, lineHeight: 16, color: colors.white },
  arrow: { width: 10, height: 7, marginLeft: 4 },
});

import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  title?: string;
  onPress: () => void;
  children: ReactNode;
}

/** A card that leads to the details of a visit. */
export const VisitLinkCard = ({ title, onPress, children }: Props) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={1} style={styles.card} onPress={onPress}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.more}>查看详情</Text>
      <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={12} />
    </View>
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { gap: 6, marginTop: 12, padding: 16, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  more: { fontSize: 12, color: colors.grey },
});

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import type { NamedFigure } from '../records';

interface Props {
  icon?: ReactNode;
  title?: string;
  tag?: string;
  figures?: readonly NamedFigure[];
  onPress: () => void;
}

/** A person with his figures; three of them fit. */
export function VisitAnalysisItem({ icon, title, tag, figures = [], onPress }: Props) {
  const width = (useWindowDimensions().width - 72) / 3;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={1} style={styles.card} onPress={onPress}>
      <View style={styles.line}>
        {icon}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {!isEmpty(tag) && <Text style={styles.tag}>{tag}</Text>}
      </View>
      <ScrollView
        horizontal
        scrollEnabled={figures.length > 3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.figures}
      >
        {figures.map(({ quota_item_name, quota_item_value }) => (
          <FigureTile
            key={quota_item_name}
            value={quota_item_value}
            name={quota_item_name}
            style={[styles.figure, { width }]}
          />
        ))}
      </ScrollView>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 12, padding: 14, borderRadius: 8, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    fontSize: 10,
    fontWeight: 'bold',
    color: colors.blue,
    backgroundColor: '#EAF1FE',
  },
  figures: { gap: 10 },
  figure: { height: 46 },
});

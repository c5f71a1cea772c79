import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { GHScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props<Figure> {
  /** The outer style. */
  wrap?: StyleProp<ViewStyle>;
  /** An element, or the name of a static image. */
  icon?: ReactNode;
  title?: string;
  tag?: string;
  data?: readonly Figure[];
  /** The fields with a figure's name and its value. */
  titleKey: keyof Figure;
  valueKey: keyof Figure;
  onPress?: () => void;
}

/** A person with his figures; three of them fit. */
export function VisitAnalysisItem<Figure extends object>(props: Props<Figure>) {
  const { wrap, icon, title, tag, data = [], titleKey, valueKey, onPress } = props;
  const width = (useWindowDimensions().width - 72) / 3;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={1}
      style={[styles.card, wrap]}
      onPress={onPress}
    >
      <View style={styles.line}>
        {typeof icon === 'string' && icon ? <StaticIcon icon={icon} style={styles.icon} /> : icon}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {!isEmpty(tag) && <Text style={styles.tag}>{tag}</Text>}
      </View>
      <GHScrollView
        horizontal
        scrollEnabled={data.length > 3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.figures}
      >
        {data.map((figure, index) => (
          <FigureTile
            // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
            key={index}
            value={String(figure[valueKey] ?? '')}
            name={String(figure[titleKey] ?? '')}
            style={[styles.figure, { width }]}
          />
        ))}
      </GHScrollView>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 12, padding: 14, borderRadius: 8, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 27 },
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

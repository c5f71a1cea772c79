import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { UnreadBadge } from '../../start/messages/shared/UnreadBadge';

interface Props {
  tabs: readonly {
    name: string;
    /** How much is new: a dot tells that there is something. */
    badge?: number;
  }[];
  activeIndex: number;
  style?: StyleProp<ViewStyle>;
  onPressTab: (index: number) => void;
}

/** The types of what waits for a district manager. */
export const WorkbenchTabs = ({ tabs, activeIndex, style, onPressTab }: Props) => (
  <View role="tablist" style={[styles.tabs, style]}>
    {tabs.map(({ name, badge }, index) => {
      const isActive = index === activeIndex;
      return (
        <TouchableOpacity
          key={name}
          role="tab"
          aria-selected={isActive}
          style={styles.tab}
          onPress={() => onPressTab(index)}
        >
          <View>
            <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text>
            <UnreadBadge badge={Boolean(badge)} style={styles.dot} />
          </View>
          <View style={[styles.underline, isActive && styles.activeUnderline]} />
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { height: 44, flexDirection: 'row', gap: 24, paddingHorizontal: 16 },
  tab: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  name: { fontSize: 14, lineHeight: 24, color: colors.grey },
  activeName: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  dot: { top: 0, right: -8 },
  underline: { width: 20, height: 3, borderRadius: 1.5 },
  activeUnderline: { backgroundColor: colors.blue },
});

import type { StyleProp } from 'react-native';
import { CStyleSheet, ScrollView, Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import type { TextStyle } from '../../common/theme/resolve';
import { TouchTick } from '../TouchTick';

export interface ScrollTabBarProps {
  tabs?: readonly { key: string; title: string }[];
  activeTab?: string;
  updateTab?: (key: string) => void;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  /** Of the line under the active tab. */
  barColor?: string;
  /** Of every tab; without it they are as wide as their titles. */
  tabWidth?: number;
}

/** The tabs at the head of a merchant list. More than four scroll. */
export function ScrollTabBar({
  tabs = [],
  activeTab,
  barColor = colors.blue,
  tabWidth,
  ...props
}: ScrollTabBarProps) {
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEnabled={tabs.length > 4}
      contentContainerStyle={tabWidth === undefined && styles.spaced}
    >
      {tabs.map(({ key, title }, index) => {
        const isActive = key === activeTab;
        return (
          <TouchTick
            key={key}
            role="tab"
            aria-selected={isActive}
            tickModule="tab.0"
            tickParam={{ itemKey: key, itemIndex: index, itemName: title }}
            style={[styles.tab, { width: tabWidth }]}
            onPress={() => props.updateTab?.(key)}
          >
            <Text
              style={[
                styles.title,
                props.textStyle,
                isActive && [styles.activeTitle, props.selectedTextStyle],
              ]}
            >
              {title}
            </Text>
            <View style={[styles.line, isActive && { backgroundColor: barColor }]} />
          </TouchTick>
        );
      })}
    </ScrollView>
  );
}

const styles = CStyleSheet.create({
  spaced: { gap: 22 },
  tab: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, color: colors.ink },
  activeTitle: { fontSize: 18, fontWeight: 'bold' },
  line: { width: 32, height: 2, marginTop: 4 },
});

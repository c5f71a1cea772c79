import type { LayoutChangeEvent } from 'react-native';
import { type Labelled, labelOf } from '../labelOf';
import { CStyleSheet, Text, View } from '../primitives';
import type { PlainStyles } from '../theme/resolve';
import type { UnderlineTabsProps } from './UnderlineTabs';

interface TabTitleProps<Tab extends Labelled> {
  tab: Tab;
  index: number;
  isActive: boolean;
  /** Unknown for a tab as wide as its content. */
  width?: number;
  /** The bar's own properties. */
  bar: UnderlineTabsProps<Tab>;
  styles: PlainStyles<typeof titleStyles>;
  onMeasure: (part: 'box' | 'label') => (event: LayoutChangeEvent) => void;
}

/** A label in a tab bar, with what the page draws beside it. */
export function TabTitle<Tab extends Labelled>(props: TabTitleProps<Tab>) {
  const { tab, index, isActive, width, bar, styles, onMeasure } = props;
  const activeColor = styles.activeTextStyle.color ?? bar.activeTextColor ?? '$primary_color';
  const inactiveColor = styles.inActiveTextStyle.color ?? bar.inactiveTextColor ?? '$text_color_secondary';
  // Where the width is given, inner space would only cut labels short.
  const fixed = width !== undefined && { width: styles.tab.width ?? width, paddingHorizontal: 2 };
  return (
    <View style={[styles.tab, fixed, bar.renderTabStyle?.(index, tab, isActive)]}>
      <View style={styles.tabItemBox} onLayout={onMeasure('box')}>
        <Text
          numberOfLines={1}
          style={[
            isActive ? styles.activeTextStyle : styles.inActiveTextStyle,
            { flexShrink: 1, color: isActive ? activeColor : inactiveColor },
            bar.renderTextStyle?.(index, isActive, activeColor, inactiveColor),
          ]}
          onLayout={onMeasure('label')}
        >
          {labelOf(tab)}
        </Text>
        {bar.renderIcon?.(index, isActive)}
        {bar.renderExtra?.(index, tab, isActive)}
      </View>
    </View>
  );
}

export const titleStyles = CStyleSheet.create({
  tab: {
    height: 44,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  tabItemBox: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // Lifts the label clear of the line.
    paddingBottom: 4,
  },
  activeTextStyle: { fontSize: '$font_size', fontWeight: 'bold', color: '$primary_color' },
  inActiveTextStyle: { fontSize: '$font_size', color: '$text_color' },
});

import type { ReactNode } from 'react';
import { CStyleSheet, Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { TabButton } from '../TabButton';

interface SegmentProps<Item extends object> {
  tabs?: readonly Item[];
  /** The field with a segment's label. */
  tabKey: keyof Item;
  /** The place of the active segment. */
  activeTab?: number;
  onPress?: (index: number, item: Item) => void;
}

/** Equal segments, of which one is active. */
export const Segment = <Item extends object>({
  tabs = [],
  tabKey,
  activeTab,
  onPress,
}: SegmentProps<Item>) => (
  <View style={styles.row}>
    {tabs.map((item, index) => {
      const isActive = index === activeTab;
      return (
        <TabButton
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
          key={index}
          isActive={isActive}
          style={[
            styles.segment,
            isActive && styles.active,
            isActive && index === 0 && styles.first,
            isActive && index === tabs.length - 1 && styles.last,
          ]}
          onPress={() => onPress?.(index, item)}
        >
          <Text numberOfLines={1} style={[styles.text, isActive && styles.activeText]}>
            {item[tabKey] as ReactNode}
          </Text>
        </TabButton>
      );
    })}
  </View>
);

const styles = CStyleSheet.create({
  row: { flexDirection: 'row' },
  segment: {
    flex: 1,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  active: { borderWidth: 0, backgroundColor: '#3073F6' },
  first: { borderTopLeftRadius: 1, borderBottomLeftRadius: 1 },
  last: { borderTopRightRadius: 1, borderBottomRightRadius: 1 },
  text: { fontSize: 14, color: colors.ink },
  activeText: { color: colors.white },
});

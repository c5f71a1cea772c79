import { StyleSheet, Text, View } from 'react-native';
import { DropPanel } from '#/features/sales/blocks/DropPanel';
import { colors } from '#/ui/common/theme/colors';
import type { FeeFilter } from './records';

interface Props {
  /** Where the panel begins: what stands above it stays in sight. */
  top?: number;
  itemList: readonly FeeFilter[];
  /** The place of the chosen one. */
  chosedIndex?: number;
  onItemPress: (item: FeeFilter, index: number) => void;
  /** A press beside the filters, or the back key. */
  onBlankPress: () => void;
}

/** The filters of expenses, one below the other. */
export const TypeItems = ({ top = 0, itemList, chosedIndex = -1, onItemPress, onBlankPress }: Props) => (
  <View style={[StyleSheet.absoluteFill, { top }]}>
    <DropPanel onClose={onBlankPress}>
      {itemList.map((item, index) => (
        <Text
          key={item.key}
          accessibilityRole="button"
          aria-selected={index === chosedIndex}
          style={[styles.item, index === chosedIndex && styles.chosen]}
          onPress={() => index !== chosedIndex && onItemPress(item, index)}
        >
          {item.desc}
        </Text>
      ))}
    </DropPanel>
  </View>
);

const styles = StyleSheet.create({
  item: { paddingHorizontal: 16, fontSize: 14, lineHeight: 44, color: colors.ink },
  chosen: { fontWeight: 'bold', color: colors.blue, backgroundColor: `${colors.blue}1A` },
});

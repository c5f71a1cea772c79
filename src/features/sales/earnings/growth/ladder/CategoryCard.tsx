/*
 * Lays out the user's points as tiles: the total across the full width, then the categories two to
 * a row. Cell draws both sorts and acts as a button just when it is given onPress. The total leads
 * to openAll, and a category leads to open with the whole category, provided it has a tag.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { changeColor } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import type { PointCategory } from '../records';

interface CellProps {
  category: PointCategory;
  isLarge?: boolean;
  /**
   * Without it the tile is disabled and has neither the arrow nor the button role.
   */
  onPress?: () => void;
}

function Cell({ category: { name, cur, increase }, isLarge, onPress }: CellProps) {
  // A missing, unreadable or zero increase becomes 0, which hides the change. '5' shows as +5,
  // while -3 already carries its sign.
  const change = Number(increase) || 0;
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={[styles.cell, isLarge && styles.wide]}
      onPress={onPress}
    >
      <View style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        {onPress && <CommonIcon name="ic_arrow_right" size={12} color={colors.grey} />}
      </View>
      <View style={styles.row}>
        <Text style={[styles.figure, isLarge && styles.large]}>{cur ?? '-'}</Text>
        {change !== 0 && (
          <Text style={[styles.change, { color: changeColor(change) }]}>
            {change > 0 ? `+${change}` : change}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

interface Props {
  /** All points. */
  total: PointCategory;
  /**
   * Shown in the order given. As keys are positions, a tile that moves is treated as another
   * category in the same place.
   */
  categories: readonly PointCategory[];
  openAll: () => void;
  open: (category: PointCategory) => void;
}

/** The user's points, and what kinds of work have brought them. */
export const CategoryCard = ({ total, categories, openAll, open }: Props) => (
  <View style={styles.card}>
    <Cell category={total} isLarge onPress={openAll} />
    {categories.map((category, index) => (
      <Cell
        // biome-ignore lint/suspicious/noArrayIndexKey: a category is its place
        key={index}
        category={category}
        onPress={isEmpty(category.tag) ? undefined : () => open(category)}
      />
    ))}
  </View>
);

/**
 * With three categories the total fills the first row, two share the next and the third stretches
 * over the last. `wide` has to follow `cell` in the style array to override its width and top
 * border.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    margin: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  cell: {
    // An odd last one fills its row.
    flexGrow: 1,
    width: '50%',
    gap: 6,
    padding: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  wide: { width: '100%', borderTopWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: 12, color: colors.grey },
  figure: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  large: { fontSize: 28 },
  change: { fontSize: 12 },
});

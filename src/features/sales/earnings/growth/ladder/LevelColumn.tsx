/*
 * Draws one step of the ladder from the bottom up: an optional title, the level's tag on a
 * connecting line, a bar, the points and, on the user's own step, his picture. Its place relative
 * to the level without points sets the bar's height, and comparing that place with the user's
 * decides the colours. Selection brightens the bar and texts but leaves the line alone.
 * Neighbouring steps each draw half of the line between them.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Figure } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * The last two hex digits are the opacity, about 50% here and 20% for GREY. LevelLadder repeats
 * both values for the line's ends, so change them together.
 */
const RED = '#FD615B80';
const GREY = '#FFFFFF33';

interface Props {
  /** Places on the ladder, counted from the level that needs no points. */
  index: number;
  /**
   * Counted from the same level as `index`; otherwise comparing the two would mark the wrong
   * steps.
   */
  current: number;
  isSelected: boolean;
  level?: string;
  /** What the level is called, where that shows. */
  title?: string;
  /** The points that it needs. */
  points?: Figure;
  /** The user's picture. */
  picture?: string;
  /**
   * Must equal the column width that LevelLadder uses for its scroll offsets.
   */
  width: number;
  onPress: () => void;
}

/**
 * These sizes feed lineBottom as well as the styles. Half of what TAG leaves beside the 2 high
 * line is (16 - 2) / 2 = 7; a title adds 14 + 4, which makes 25.
 */
const TITLE = 14;
const GAP = 4;
const TAG = 16;

/** How far above a column's lower edge the line runs through its tag. */
export const lineBottom = (hasTitle: boolean) => (TAG - 2) / 2 + (hasTitle ? TITLE + GAP : 0);

function barColor(isSelected: boolean, isReached: boolean) {
  if (isReached) return isSelected ? colors.red : RED;
  return isSelected ? colors.white : '#FFFFFF4D';
}

/**
 * Above the level without points each step adds 8: place 1 gives 16, place 2 gives 24. That level
 * itself gets 8, and lower ones lose 2 a step, so -1 gives 6 and -4 or less gives 0.
 */
function barHeight(index: number) {
  return index > 0 ? 8 * (index + 1) : Math.max(0, 8 + 2 * index);
}

/** A step of the ladder: the more points it needs, the higher. */
export function LevelColumn({
  index,
  current,
  isSelected,
  level,
  title,
  points,
  picture,
  width,
  onPress,
}: Props) {
  // The user's own step counts as reached, and so do all below it.
  const isReached = current >= index;
  const background = barColor(isSelected, isReached);
  const height = barHeight(index);
  const color = { color: isSelected ? colors.white : '#FFFFFF80' };
  // With the user on step 2, that step's left half is red and its right half grey; step 1 is red
  // on both sides and step 3 grey on both. The differing comparisons, > and >=, make the halves
  // that meet between two steps agree.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={level}
      aria-selected={isSelected}
      activeOpacity={0.8}
      style={[styles.column, { width }]}
      onPress={onPress}
    >
      {current === index && (
        <View style={styles.user}>
          <StaticIcon icon={picture} size={24} resizeMode="cover" style={styles.picture} />
        </View>
      )}
      <Text numberOfLines={1} style={[styles.text, color]}>
        {points}
      </Text>
      <View
        style={{ width: 10, height, borderRadius: index > 0 ? 5 : height / 2, backgroundColor: background }}
      />
      <View style={styles.way}>
        <View style={[styles.line, { backgroundColor: index > current ? GREY : RED }]} />
        <Tag
          text={level}
          rectangle={false}
          textColor={color.color}
          style={{ backgroundColor: isReached ? background : '#5A5A66' }}
        />
        <View style={[styles.line, { backgroundColor: index >= current ? GREY : RED }]} />
      </View>
      {title !== undefined && (
        <Text numberOfLines={1} style={[styles.text, styles.title, color]}>
          {title}
        </Text>
      )}
    </TouchableOpacity>
  );
}

/**
 * Aligning to the end keeps the tags of all columns level while the bars grow upwards.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'flex-end', gap: GAP },
  user: { padding: 2, borderRadius: 14, backgroundColor: colors.red },
  picture: { borderRadius: 12, backgroundColor: colors.white },
  text: { paddingHorizontal: 2, fontSize: 10, textAlign: 'center' },
  title: { lineHeight: TITLE },
  way: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 2 },
});

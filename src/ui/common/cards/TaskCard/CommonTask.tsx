/*
 * Draws a task kind as a row with tags, a name, its progress and a button. The row and the button
 * share one press handler, which hands the caller's own item back. `doneOf` and `MustTag` are
 * exported because the tinted rows of `TaskTips` count and mark tasks in the same way.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Button } from '#/ui/common/Button';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Tag } from '#/ui/common/tags/Tag';
import { colors } from '#/ui/common/theme/colors';
import type { Token, ViewStyle } from '#/ui/common/theme/resolve';

/** A kind of task, with how many of them are done. */
export interface TaskTypeItem {
  task_type_name_cn?: string;
  complete_count?: number | string;
  total_count?: number | string;
  /**
   * Puts the default `MustTag` before the name.
   */
  must_done?: boolean;
  /**
   * Shown as it stands, in a second tag with the primary colour.
   */
  task_type?: string;
  /**
   * Missing or empty, it becomes 'ghost-primary'.
   */
  button_type?: string;
  button_desc?: string;
  /** Takes the place of how many are done. */
  custom_desc?: string;
}

/**
 * Counts of 2 and 5 give "2/5". A missing, null or empty count becomes 0, so an item without
 * counts reads "0/0" and never "undefined/undefined".
 */
export const doneOf = ({ complete_count, total_count }: TaskTypeItem) =>
  `${complete_count || 0}/${total_count || 0}`;

/**
 * The default name holds only when `name` is undefined. `style` comes after `color` in the array,
 * so a background colour in it wins.
 */
interface MustTagProps {
  name?: string;
  color?: Token;
  style?: StyleProp<ViewStyle>;
}

/** Marks what can't be left out. */
export const MustTag = ({ name = '必做', color = '$supplementary_colorTwo', style }: MustTagProps) => (
  <Tag data={{ name }} style={[styles.tag, { backgroundColor: color }, style]} textStyle={styles.tagText} />
);

/**
 * Generic, so that `onPress` receives the caller's full type and not just the fields known here.
 */
interface CommonTaskProps<Task extends TaskTypeItem> {
  item: Task;
  onPress?: (item: Task) => void;
  /** Draws a line under the row. */
  border?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A kind of task, with a button that leads to it. */
export function CommonTask<Task extends TaskTypeItem>({
  item,
  onPress,
  border,
  style,
}: CommonTaskProps<Task>) {
  // Used by both the row and its button, so either one leads to the same place. Without `onPress`
  // a press does nothing.
  const press = () => onPress?.(item);
  return (
    <TouchableOpacity style={[styles.row, border && styles.underlined, style]} onPress={press}>
      <View style={styles.left}>
        <View style={styles.title}>
          {item.must_done && <MustTag />}
          {!isEmpty(item.task_type) && <MustTag name={item.task_type} color="$primary_color" />}
          <Text style={styles.name}>{item.task_type_name_cn}</Text>
        </View>
        <Text style={styles.progress}>
          {isEmpty(item.custom_desc) ? `已完成${doneOf(item)}` : item.custom_desc}
        </Text>
      </View>
      <Button type={item.button_type || 'ghost-primary'} style={styles.button} onPress={press}>
        {item.button_desc}
      </Button>
    </TouchableOpacity>
  );
}

/**
 * The tag's height and the line height of its text are both 14, which keeps the text in the
 * middle; change them together.
 */
const styles = CStyleSheet.create({
  row: {
    minHeight: 70,
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '$container_bg_color',
  },
  underlined: { borderBottomWidth: CStyleSheet.hairlineWidth, borderColor: colors.line },
  left: { flex: 1, marginRight: 12 },
  title: { flexDirection: 'row', alignItems: 'center' },
  tag: { height: 14, marginRight: 4 },
  tagText: { fontSize: '$font_size_tag', lineHeight: 14, color: '$text_color_revert' },
  name: { flexShrink: 1, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  progress: { marginTop: 12, fontSize: '$font_size_hint', color: '$text_color_sub' },
  button: { width: 80, height: 28 },
});

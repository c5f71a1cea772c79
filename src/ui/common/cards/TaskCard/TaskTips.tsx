/*
 * Draws the first few task kinds as tinted rows and, if there are more, a further row that leads
 * to the rest. `TaskTips` cuts the list and hands its `onPress` and `styles` on to each `TaskTip`.
 * Both merge the overrides with the same `defaults`, so one object from the caller restyles the
 * list and its rows.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { doneOf, MustTag, type TaskTypeItem } from './CommonTask';

interface TaskTipProps<Task extends TaskTypeItem> {
  item: Task;
  onPress?: (item: Task) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** A kind of task in a tinted row. */
export function TaskTip<Task extends TaskTypeItem>({ item, onPress, style, ...props }: TaskTipProps<Task>) {
  // Merged here again because `TaskTips` passes on the caller's raw overrides, and a `TaskTip` can
  // also be used alone.
  const styles = useStyles(defaults, props.styles);
  // The text is the name with its count, such as "空筐(0/0)"; a missing name leaves only the count
  // in its parentheses.
  return (
    <TouchableOpacity style={[styles.container, style]} onPress={() => onPress?.(item)}>
      <View style={styles.leftContainer}>
        {item.must_done && <MustTag style={styles.tag} />}
        <Text style={styles.text} numberOfLines={1}>
          {`${item.task_type_name_cn ?? ''}(${doneOf(item)})`}
        </Text>
      </View>
      <CommonIcon name="ic_arrow_right" size={10} color="$text_color_sub" />
    </TouchableOpacity>
  );
}

interface TaskTipsProps<Task extends TaskTypeItem> {
  /**
   * Missing or empty, nothing is drawn, not even the row for more.
   */
  data?: readonly Task[];
  /** The others are behind `moreText`. */
  showCount?: number;
  moreText?: string;
  onPress?: (item: Task) => void;
  /**
   * The list doesn't unfold by itself; showing the other tasks is up to this handler.
   */
  onMorePress?: () => void;
  styles?: StyleOverrides<typeof defaults>;
}

/** The first few kinds of tasks. */
export function TaskTips<Task extends TaskTypeItem>(props: TaskTipsProps<Task>) {
  const { data = [], showCount = 3, moreText = '查看全部任务' } = props;
  // Runs before the return for an empty list, so that the hook is called on each render.
  const styles = useStyles(defaults, props.styles);
  if (data.length === 0) return null;
  // With the default of 3, four tasks give three rows and the row for more, while exactly three
  // give no such row.
  return (
    <View>
      <View style={styles.taskContent}>
        {data.slice(0, showCount).map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a task is its place
          <TaskTip key={index} item={item} onPress={props.onPress} styles={props.styles} />
        ))}
      </View>
      {data.length > showCount && (
        <TouchableOpacity style={styles.moreContent} onPress={props.onMorePress}>
          <View style={styles.moreBox}>
            <Text style={styles.moreText}>{moreText}</Text>
            <CommonIcon name="ic_arrow_down" color="$text_color_sub" style={styles.icon as ViewStyle} />
          </View>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * `tag` is empty on purpose of the overrides: it gives callers a key, and `MustTag` applies it
 * after its own style, so what they set there wins. The keys of this sheet are also the ones that
 * `styles` accepts.
 */
const defaults = CStyleSheet.create({
  container: {
    height: 38,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: '$borderRadius_m',
    backgroundColor: '$supplementary_colorThree | 0.15',
  },
  leftContainer: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: 8 },
  text: { flexShrink: 1, fontSize: '$font_size', color: '$text_color' },
  tag: {},
  taskContent: { gap: 8, paddingHorizontal: 16, paddingTop: 16 },
  moreContent: {
    height: 30,
    marginTop: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderColor: '#E5E5E5',
  },
  moreBox: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginLeft: 4 },
  moreText: { fontSize: '$font_size', color: '$text_color_sub' },
});

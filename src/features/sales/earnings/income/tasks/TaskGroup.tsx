/*
 * Draws a white block of tasks, headed by a title, tags and an end time if the group has
 * `need_info`. `TaskGroup` puts a separator before each task but the first and leaves the pressing
 * to `Task`. A task's button is live only if its `click_action` has something to jump to, and it
 * then hands that action to `jumpTo`.
 */
import { Fragment, useMemo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty, throttle } from '#/platform/functions';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { Tags } from '#/ui/common/tags/Tag';
import { colors } from '#/ui/common/theme/colors';
import { Separate } from '#/ui/sales/Separate';
import type { PointTask, PointTaskGroup } from '../records';

/** What a task opens takes a moment to show. */
const PRESS_PAUSE_MS = 2000;

function Task({ task: { title, desc, task_detail, click_action } }: { task: PointTask }) {
  const { jumpTo } = usePageMoves();
  // The throttled function has to outlive a render, because it is what remembers the last press.
  // With 2000 ms, a second press after 500 ms still falls within the pause. Each task has its own,
  // so pressing one does not hold back another.
  const open = useMemo(() => throttle(jumpTo, PRESS_PAUSE_MS), [jumpTo]);
  // Decides three things at once: whether the button is disabled, whether it is blue, and whether
  // a press calls `open`. The check in `onPress` also assures the compiler that `click_action` is
  // there.
  const leads = click_action && !isEmpty(click_action.jump_content);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.desc}>{desc}</Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!leads}
        hitSlop={10}
        style={[styles.button, leads && styles.open]}
        onPress={() => leads && open(click_action)}
      >
        <Text style={[styles.buttonText, leads && styles.openText]}>{task_detail}</Text>
      </TouchableOpacity>
    </View>
  );
}

/** Tasks that bring points together. */
export const TaskGroup = ({ group: { need_info, list = [] } }: { group: PointTaskGroup }) => (
  <View style={styles.group}>
    {need_info && (
      <View style={[styles.row, styles.line]}>
        <Text style={styles.title}>{need_info.title}</Text>
        <Tags data={need_info.tags} style={styles.tags} />
        <Text style={styles.time}>{need_info.end_time}</Text>
      </View>
    )}
    {list.map((task, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a task is its place
      <Fragment key={index}>
        {index > 0 && <Separate spacing={16} />}
        <Task task={task} />
      </Fragment>
    ))}
  </View>
);

/**
 * `open` and `openText` stand after the base styles in their arrays, so their blue wins over the
 * light grey.
 */
const styles = StyleSheet.create({
  group: { backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  texts: { flex: 1, gap: 6 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  tags: { flex: 1, flexWrap: 'wrap' },
  time: { fontSize: 12, color: colors.grey },
  desc: { fontSize: 12, color: colors.red },
  button: {
    minWidth: 64,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: colors.lightGrey,
  },
  open: { borderColor: colors.blue },
  buttonText: { fontSize: 12, color: colors.lightGrey },
  openText: { color: colors.blue },
});

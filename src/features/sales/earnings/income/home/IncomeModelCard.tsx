/*
 * Shows one income model as a card that begins folded, with its name, period and income. A press
 * unfolds a grid of figures and, below it, the goals with their progress bars. The figures come
 * with the model, so unfolding loads nothing, and as each card keeps its own state, several can be
 * open at once. Figures and goals of status 2 show a placeholder instead of their numbers.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { Progress } from '#/ui/sales/levels/Progress';
import type { IncomeModel, ModelGoal } from '../records';
import { UpdateLine } from './UpdateLine';

/**
 * The status may come as a number or a text, so 2 and '2' both count. A missing one becomes NaN
 * and counts as already reckoned.
 */
const isToCome = (status?: Id) => Number(status) === 2;

/**
 * A value of 3 and a total of 4 show as 3/4 with the bar at 75 percent. The defaults apply only to
 * missing fields: a null or unreadable total becomes 0, and the bar then divides by 1, so that 0
 * of 0 gives 0 percent instead of NaN.
 */
function Goal({ goal: { title, tag, desc, value = 0, total = 1, status } }: { goal: ModelGoal }) {
  const [reached, whole] = [Number(value) || 0, Number(total) || 0];
  // With status 2 the description and both numbers turn into dashes, while the title, the tag and
  // the bar stay as they are.
  const shown = (text?: string | number) => (isToCome(status) ? '-' : text);
  return (
    <View style={styles.goal}>
      <View style={styles.row}>
        <Text style={styles.label}>{title}</Text>
        {!isEmpty(tag) && <Tag text={tag} style={styles.tag} />}
      </View>
      <View style={styles.row}>
        <Text style={styles.desc}>{shown(desc)}</Text>
        <Text style={styles.label}>
          <Text style={styles.reached}>{shown(reached)}</Text>/{shown(whole)}
        </Text>
      </View>
      <Progress
        percent={(reached / (whole || 1)) * 100}
        height={6}
        style={styles.track}
        barStyle={styles.bar}
      />
    </View>
  );
}

/** One way to earn with its income; a press unfolds the figures behind it. */
export function IncomeModelCard({ model }: { model: IncomeModel }) {
  // The dash for a missing message is a text like any other, so a press on the update line opens a
  // dialog here even then. The total card sets no such default and opens none.
  const { model_name, model_income = '-', update_message = '-', cycle_date = '-' } = model;
  // Missing lists unfold to nothing. A figure to come reads 开发中 in place of its value, and in
  // orange only if it has no tip.
  const { quota_list = [], progress_list = [] } = model;
  // Held by the card and not by the list, so a card that is mounted anew begins folded.
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <View style={[styles.row, styles.header]}>
        <View style={styles.texts}>
          <View style={styles.row}>
            <View style={styles.mark} />
            <Text style={styles.name}>{model_name}</Text>
            <Text style={styles.hint}>(预估)</Text>
          </View>
          <UpdateLine text={`统计周期：${cycle_date}`} message={update_message} />
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          accessibilityLabel={`${model_name}明细`}
          hitSlop={16}
          style={styles.row}
          onPress={() => setOpen(!isOpen)}
        >
          <Text style={styles.income}>{model_income}</Text>
          <CommonIcon name={isOpen ? 'ic_arrow_up' : 'ic_arrow_down'} size={16} color={colors.grey} />
        </TouchableOpacity>
      </View>
      {isOpen && (
        <>
          <View style={styles.grid}>
            {quota_list.map(({ name, value, tip, status }, index) => (
              <FigureTile
                // biome-ignore lint/suspicious/noArrayIndexKey: a figure is its place
                key={index}
                nameFirst
                name={name}
                value={isToCome(status) ? '开发中' : value}
                tip={tip}
                style={styles.tile}
                valueStyle={isToCome(status) && isEmpty(tip) && styles.toCome}
              />
            ))}
          </View>
          {progress_list.map((goal, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a goal is its place
            <Goal key={index} goal={goal} />
          ))}
        </>
      )}
    </View>
  );
}

/**
 * Tiles of half the width wrap into two columns, so five figures take three rows.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  header: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  texts: { flex: 1, gap: 8 },
  mark: { width: 3, height: 14, borderRadius: 2, backgroundColor: colors.yellow },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  hint: { fontSize: 12, color: colors.grey },
  income: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '50%', height: 66, alignItems: 'flex-start', paddingHorizontal: 16 },
  toCome: { color: colors.orange },
  goal: { gap: 8, padding: 16 },
  label: { fontSize: 12, color: colors.darkGrey },
  tag: { backgroundColor: colors.green },
  desc: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  reached: { color: colors.blue },
  track: { backgroundColor: colors.ground },
  bar: { backgroundColor: colors.blue },
});

/*
 * Draws one salesperson's name and a row of figures, either about visits or about plans, each of
 * which can be tapped. Two tables decide which field is shown under which name and what a tap
 * opens, so a figure is added or changed there and not in the markup. The component itself knows
 * no pages; it reports only the target, and the caller decides where that leads.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { SalespersonVisits } from '../records';

/** What a figure opens. */
export type FigureTarget = 'visits' | 'doubted' | 'today' | 'tomorrow';

/**
 * The key must be a field of SalespersonVisits, which the compiler checks. It also serves as the
 * React key, so it may occur only once in a table.
 */
interface Figure {
  key: keyof SalespersonVisits;
  name: string;
  target: FigureTarget;
}

/**
 * Several figures may share a target: the first three all open the visits. A figure missing in the
 * record shows as 0.
 */
const visitFigures: Figure[] = [
  { key: 'count', name: '拜访数', target: 'visits' },
  { key: 'avg_visit_time', name: '均拜访时长(分)', target: 'visits' },
  { key: 'unvisit_op_num', name: '未到店操作', target: 'visits' },
  { key: 'unusual_num', name: '疑似异常', target: 'doubted' },
];

const planFigures: Figure[] = [
  { key: 'today_visit_plan_count', name: '今日拜访计划', target: 'today' },
  { key: 'visited_in_plan', name: '计划内拜访', target: 'today' },
  { key: 'tomorrow_visit_plan_count', name: '明日拜访计划', target: 'tomorrow' },
];

/**
 * The index decides the badge: 0 gives icon/top_label1, 2 gives icon/top_label3, and from 3 on
 * there is none.
 */
interface Props {
  info: SalespersonVisits;
  /** His place among the others, from 0. */
  index: number;
  /**
   * Chooses between the tables, and so between four visit figures and three plan figures.
   */
  showPlans: boolean;
  onPress: (target: FigureTarget) => void;
}

/** The figures of one salesperson. */
export const SalespersonFigures = ({ info, index, showPlans, onPress }: Props) => (
  <View style={styles.card}>
    <View style={styles.person}>
      {index < 3 && <StaticIcon icon={`icon/top_label${index + 1}`} size={16} />}
      <Text numberOfLines={1} style={styles.name}>
        {info.bd_name}
      </Text>
    </View>
    <View style={styles.line}>
      {(showPlans ? planFigures : visitFigures).map(({ key, name, target }) => (
        <FigureTile
          key={key}
          value={info[key] ?? 0}
          name={name}
          style={styles.figure}
          nameStyle={styles.label}
          onPress={() => onPress(target)}
        />
      ))}
    </View>
  </View>
);

/**
 * Each figure has flex 1, so three or four tiles share the width of the card equally.
 */
const styles = StyleSheet.create({
  card: { gap: 8, paddingHorizontal: 12, paddingVertical: 12, backgroundColor: colors.white },
  person: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  figure: { flex: 1, paddingVertical: 6 },
  label: { fontSize: 11 },
});

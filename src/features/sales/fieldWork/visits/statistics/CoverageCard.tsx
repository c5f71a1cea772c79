/*
 * Draws the team's figures in one of two forms: the visits of a period with a ring for the
 * coverage, or the planned visits. The caller owns the figures and the switch between the forms; a
 * period chosen in the menu is only passed up through onSearch. Both forms end in the same row of
 * three figures, built from one shared count object.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PercentRing } from '#/ui/common/drawing/PercentRing';
import { colors } from '#/ui/common/theme/colors';
import { QuotaFlexWrapTab } from '#/ui/sales/dataCards/figures';
import type { WithMenu } from '#/ui/sales/Menu';
import type { TeamVisits } from '../records';
import { PeriodMenu } from '../shared/periods/PeriodMenu';
import type { PeriodSearch } from '../shared/periods/periods';

interface Props extends WithMenu {
  showPlans: boolean;
  /** Missing as long as nobody knows them. */
  figures?: TeamVisits;
  onSearch: (search: PeriodSearch) => void;
}

/**
 * A rate of 0 gives '0%'; only undefined gives '-'.
 */
const percentText = (rate?: number | string) => (rate === undefined ? '-' : `${rate}%`);

/** The figures of the whole team: how many merchants were visited in a period, or what is planned. */
export function CoverageCard({ menu, showPlans, figures, onSearch }: Props) {
  // Three cases for the total: without figures it is '-', with figures but no all_num it is 0,
  // otherwise it is the number itself. A missing visit_count becomes an empty object, so the
  // single figures below fall back to '-'.
  const { visit_count: count = {}, all_num = 0 } = figures ?? { all_num: '-' };
  // The ring wants a fraction: a rate of 45 becomes 0.45. A missing, zero or unreadable rate is
  // drawn as 0.1 percent, that is 0.001, while the text beside it still shows the real value or
  // '-'.
  const rate = count.sum_visit_num_rate;
  const shown = showPlans
    ? [
        { name: '今日拜访计划', value: count.today_visit_plan_count ?? '-' },
        { name: '计划内拜访', value: count.visited_in_plan ?? '-' },
        { name: '明日拜访计划', value: count.tomorrow_visit_plan_count ?? '-' },
      ]
    : [
        { name: '均拜访时长', value: count.sum_avg_visit_time ?? '-' },
        { name: '未到店操作', value: count.sum_unvisit_op_num ?? '-' },
        { name: '未到店操作覆盖率', value: percentText(count.unvisit_op_num_rate) },
      ];
  return (
    <View style={styles.card}>
      {showPlans && <Text style={styles.title}>总计划数据</Text>}
      {/* Stays while the plans show, so that the chosen period does. */}
      <View style={[styles.coverage, showPlans && styles.hidden]}>
        <PercentRing
          size={132}
          strokeWidth={22}
          startAngle={90}
          style={styles.ring}
          percent={(Number(rate) || 0.1) / 100}
          defaultColor={colors.ground}
          strokeColor={colors.blue}
        />
        <View style={styles.total}>
          <Text style={styles.label}>拜访总数</Text>
          <Text style={styles.number}>{all_num}</Text>
          <Text style={styles.label}>{`拜访覆盖率 ${percentText(rate)}`}</Text>
        </View>
        <View style={styles.period}>
          <PeriodMenu menu={menu} onSearch={onSearch} />
        </View>
      </View>
      <QuotaFlexWrapTab data={shown} titleKey="name" valueKey="value" />
    </View>
  );
}

/**
 * The ring's margin of -11 belongs to its strokeWidth of 22 and has to change with it.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 16, backgroundColor: colors.white },
  title: { paddingHorizontal: 16, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  coverage: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  hidden: { display: 'none' },
  // Around the ring, half its stroke is free.
  ring: { margin: -11 },
  total: { flex: 1, justifyContent: 'center', gap: 4 },
  label: { fontSize: 12, color: colors.darkGrey },
  number: { fontSize: 28, fontWeight: 'bold', color: colors.blue },
  period: { alignSelf: 'flex-start' },
});

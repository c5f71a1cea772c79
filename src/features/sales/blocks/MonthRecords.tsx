import { StyleSheet, Text, View } from 'react-native';
import type { Figure } from '#/platform/numbers';
import type { PagedListViewProps } from '#/shell/common/PagedListView';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { MonthPill } from './MonthPill';

interface Props<Row, Choice, Rest> extends PagedListViewProps<Row, Choice, Rest> {
  /** Kinds of records, where the user can choose among them. */
  tabs?: readonly { label: string }[];
  /** The place of the chosen one; the first tab counts as chosen when it isn't among them. */
  activeTab?: number;
  onTab?: (place: number) => void;
  months: readonly string[];
  month: string;
  /** Also hears of the month that shows already. */
  onMonth: (month: string) => void;
  /** The month was touched, whether or not another one is chosen. */
  onTouchMonth?: () => void;
  /** How many records there are, in words. */
  count?: string;
  totalName?: string;
  /** What the records add up to. */
  total?: Figure;
}

/** The records of a month, with their sum and the other months to choose. */
export function MonthRecords<Row, Choice, Rest>(props: Props<Row, Choice, Rest>) {
  const { tabs = [], activeTab = 0, onTab, months, month, onMonth, onTouchMonth, ...rest } = props;
  const { count, totalName, total = '-', ...list } = rest;
  // Leaves the touch to the month.
  const touchMonth = () => {
    onTouchMonth?.();
    return false;
  };
  return (
    <>
      {tabs.length > 0 && (
        <Tabs
          tabs={tabs}
          visibleTabsCount={4}
          activeTab={Math.max(0, activeTab)}
          onChange={(_, place) => onTab?.(place)}
        />
      )}
      <View style={styles.head}>
        <View onStartShouldSetResponderCapture={touchMonth}>
          <MonthPill months={months} month={month} onChoose={onMonth} />
        </View>
        <Text style={[styles.text, styles.count]}>{count}</Text>
        <Text style={styles.text}>
          {totalName}
          <Text style={styles.total}>{total}</Text>
        </Text>
      </View>
      <SalesList ItemSeparatorComponent={null} {...list} />
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  text: { fontSize: 12, color: colors.ink },
  count: { flex: 1 },
  total: { fontSize: 20, fontWeight: 'bold' },
});

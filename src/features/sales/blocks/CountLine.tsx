import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { FilteredList } from './merchantFilter/FilteredList';

interface Props {
  source: Pick<FilteredList<unknown>, 'total' | 'filter'>;
  /** How many merchants are the salesperson's own, whatever he filters; only his own pool knows. */
  privateSeaNum?: () => number;
  poolName?: string;
}

/** How many merchants the list has; nothing while it has none. */
export const CountLine = observer(function CountLine({ source, privateSeaNum, poolName = '私海数' }: Props) {
  const { total, filter } = source;
  if (!total) return null;
  const isFiltered = (['base_filter', 'common_use_filter'] as const).some(key => filter.title(key));
  const text = privateSeaNum
    ? `${poolName}:${privateSeaNum()}/筛选结果:${total}`
    : `${isFiltered ? '筛选结果' : '全部门店数'}:${total}`;
  return <Text style={styles.count}>{text}</Text>;
});

const styles = StyleSheet.create({
  count: { paddingHorizontal: 16, paddingVertical: 8, fontSize: 12, color: colors.grey },
});

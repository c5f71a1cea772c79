import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { FilteredList } from './merchantFilter/FilteredList';

interface Props {
  source: Pick<FilteredList<unknown>, 'counts' | 'filter'>;
  /** Names the salesperson's own merchants where the line tells how many there are, whatever he filters. */
  poolName?: string;
  /** What is counted, when that isn't merchants. */
  name?: string;
  /** The line is there also when nothing is left of a filtered list. */
  showsNone?: boolean;
}

/** How many merchants, or other rows, the list has; nothing while it has none, unless it says otherwise. */
export const CountLine = observer(function CountLine({ source, poolName, name, showsNone }: Props) {
  const { counts, filter } = source;
  const { total, own = '-' } = counts;
  if (showsNone ? total === undefined : !total) return null;
  const textOfMerchants = () => {
    if (poolName) return `${poolName}:${own}/筛选结果:${total}`;
    const isFiltered = (['base_filter', 'common_use_filter'] as const).some(key => filter.title(key));
    return `${isFiltered ? '筛选结果' : '全部门店数'}:${total}`;
  };
  return <Text style={styles.count}>{name ? `${name}：${total}` : textOfMerchants()}</Text>;
});

const styles = StyleSheet.create({
  count: { paddingHorizontal: 16, paddingVertical: 8, fontSize: 12, color: colors.grey },
});

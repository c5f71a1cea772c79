import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { WithMenu } from '#/ui/sales/Menu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { DateRangePopup } from './DateRangePopup';
import { type PeriodSearch, periods, usePeriod } from './periods';

interface Props extends WithMenu {
  onSearch: (search: PeriodSearch) => void;
}

/** The current period, with a small menu of the others. */
export function PeriodMenu({ menu, onSearch }: Props) {
  const { current, choose, popup } = usePeriod(onSearch);
  const options = periods.map(period => ({ text: period.text, onSelect: () => choose(period) }));
  return (
    <>
      {menu.getMenuDecorator({ options })(
        <View style={styles.trigger}>
          <Text style={styles.text}>{current.text}</Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_down_black_small" size={20} />
        </View>,
      )}
      <DateRangePopup {...popup} />
    </>
  );
}

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, color: colors.ink },
});

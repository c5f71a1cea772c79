/*
 * Shows a salesperson's figures under today's date, with one menu for the kind of merchants and
 * one for the period. The entries, the current choice and the figures all come from the source
 * that is passed in. A choice goes back to that source, and the card holds no state of its own.
 */
import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { PopoverMenu } from '#/common-components/sales/controls';
import { TabInfo } from '#/common-components/sales/dataCards';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { reportFault } from '#/shell/common/reportFault';
import type { Achievements } from './Achievements';
import type { FigureKey } from './achievementList';
import type { MenuEntry } from './operations';

/**
 * The chosen value is looked up among the entries to get its name. When it is missing or unknown,
 * the label stays blank and the menu still works.
 */
interface ChoiceProps {
  entries: readonly MenuEntry[];
  chosen?: number;
  onChoose: (value: number) => void;
}

const Choice = ({ entries, chosen, onChoose }: ChoiceProps) => (
  <PopoverMenu
    dataList={entries.map(({ name, value }) => ({ title: name, value }))}
    placement="bottom"
    onSelect={onChoose}
  >
    <View style={styles.choice}>
      <Text style={styles.text}>{entries.find(({ value }) => value === chosen)?.name}</Text>
      <StaticIcon icon="icon/iOS-arrow/arrow_down_black_small" size={20} />
    </View>
  </PopoverMenu>
);

/**
 * Here onChoose only tells the parent about a choice; the card itself passes the new value to the
 * source.
 */
interface Props {
  source: Achievements;
  onPress: (figure: FigureKey) => void;
  onChoose: (menu: 'pool_type' | 'date_type', value: number) => void;
}

/** A salesperson's figures, for the period and the merchants that his manager chooses. */
export const AchievementCard = observer(function AchievementCard({ source, onPress, onChoose }: Props) {
  // These are read during the render, so the observer draws the card again when observable ones
  // among them change.
  const { days, pools, query, figures } = source;
  // Takes the menu first and the value later, so both menus share it: choose('date_type') called
  // with 2 gives the source { date_type: 2 }. The parent hears of it before the source starts.
  // Nobody awaits the promise, so a failure has to be caught here and reported.
  const choose = (menu: 'pool_type' | 'date_type') => (value: number) => {
    onChoose(menu, value);
    source.choose({ [menu]: value }).catch(reportFault);
  };
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.text}>{dayjs().format('YYYY-MM-DD')}</Text>
        <Choice entries={pools} chosen={query.pool_type} onChoose={choose('pool_type')} />
        <Choice entries={days} chosen={query.date_type} onChoose={choose('date_type')} />
      </View>
      <TabInfo colums={4} tabs={figures} onPress={key => onPress(key as FigureKey)} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { margin: 10, borderRadius: 4, backgroundColor: '#FFFFFF' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 36,
    paddingHorizontal: 12,
    paddingTop: 8,
  },
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  text: { fontSize: 14, color: '#333333' },
});

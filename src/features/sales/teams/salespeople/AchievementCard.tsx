import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { PopoverMenu } from '#/ui/sales/controls/PopoverMenu';
import { TabInfo } from '#/ui/sales/dataCards/figures';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { MenuEntry } from '../../blocks/operations';
import type { Achievements } from './Achievements';
import { type FigureKey, figuresOf } from './achievementList';

export type FigureMenu = 'pool_type' | 'date_type';

interface ChoiceProps {
  entries: readonly MenuEntry[];
  chosen?: number;
  onOpen: () => void;
  onChoose: (value: number) => void;
}

const Choice = ({ entries, chosen, onOpen, onChoose }: ChoiceProps) => (
  <PopoverMenu
    dataList={entries.map(({ name, value }) => ({ title: name, value }))}
    placement="bottom"
    onSelect={onChoose}
  >
    <View style={styles.choice} onTouchStart={onOpen}>
      <Text style={styles.text}>{entries.find(({ value }) => value === chosen)?.name}</Text>
      <StaticIcon icon="icon/iOS-arrow/arrow_down_black_small" size={20} />
    </View>
  </PopoverMenu>
);

interface Props {
  source: Achievements;
  onPress: (figure: FigureKey) => void;
  onOpen: (menu: FigureMenu) => void;
  onChoose: (menu: FigureMenu, value: number) => void;
}

/** A salesperson's figures, for the period and the merchants that his manager chooses. */
export const AchievementCard = observer(function AchievementCard({
  source,
  onPress,
  onOpen,
  onChoose,
}: Props) {
  const { days, pools, query, performance } = source;
  const choice = (menu: FigureMenu, entries: readonly MenuEntry[]) => (
    <Choice
      entries={entries}
      chosen={query[menu]}
      onOpen={() => onOpen(menu)}
      onChoose={value => {
        onChoose(menu, value);
        source.choose({ [menu]: value });
      }}
    />
  );
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.text}>{dayText()}</Text>
        {pools.length > 0 && choice('pool_type', pools)}
        {days.length > 0 && choice('date_type', days)}
      </View>
      <AnswerView answer={performance} height={80}>
        {answer => <TabInfo colums={4} tabs={figuresOf(answer)} onPress={key => onPress(key as FigureKey)} />}
      </AnswerView>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { margin: 10, borderRadius: 4, backgroundColor: colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 36,
    paddingHorizontal: 12,
    paddingTop: 8,
  },
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  text: { fontSize: 14, color: colors.ink },
});

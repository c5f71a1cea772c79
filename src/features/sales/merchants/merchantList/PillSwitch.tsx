import { StyleSheet } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { SwitchTabs } from '../../blocks/SwitchTabs';

interface Props<Key extends string | number> {
  pills: readonly { key: Key; title: string }[];
  chosen: Key;
  onChoose: (key: Key) => void;
}

/** Pills to switch what a list shows. */
export const PillSwitch = <Key extends string | number>({ pills, chosen, onChoose }: Props<Key>) => (
  <SwitchTabs
    tabs={pills}
    activeKey={chosen}
    onClick={onChoose}
    style={styles.row}
    switchStyle={styles.pill}
    activeSwitchStyle={[styles.pill, styles.chosenPill]}
    textStyle={styles.text}
    activeTextStyle={styles.chosenText}
  />
);

const styles = StyleSheet.create({
  row: {
    height: 42,
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    borderRadius: 0,
    backgroundColor: colors.white,
  },
  pill: {
    minWidth: 64,
    height: 26,
    paddingHorizontal: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGrey,
  },
  chosenPill: { borderColor: colors.blue, backgroundColor: '#EBF1FE' },
  text: { color: colors.darkGrey },
  chosenText: { color: colors.blue },
});

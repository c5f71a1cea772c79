import { useWindowDimensions } from 'react-native';
import { chosenAfterPress, withChoice } from '#/platform/choice';
import { useDraft } from '#/ui/base/core/useDraft';
import { CStyleSheet, ScrollView, Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { TouchTick } from '../TouchTick';
import { ResetSubmit } from './ResetSubmit';
import type { ChosenOptions, OptionGroup } from './types';

const GAP = 10;
const LONG = 4;

export interface OptionChipsProps {
  /** The first option of a group stands for all of it. */
  selectList?: readonly OptionGroup[];
  activeSelect?: ChosenOptions;
  multiSelect?: boolean;
  /** Without the buttons, the scrolling is left to what lies around the chips. */
  showResetSubmit?: boolean;
  /** Told of every press. */
  onValueChanged?: (chosen: ChosenOptions) => void;
  /** Told of the choice when it is confirmed. */
  onSelect?: (chosen: ChosenOptions) => void;
}

/** The first option of each group. */
export const allOf = (keys: readonly string[]): ChosenOptions =>
  Object.fromEntries(keys.map(key => [key, [0]]));

/** Groups of options as chips on a dark ground. One of each group is always chosen. */
export function OptionChips({
  selectList = [],
  activeSelect = {},
  multiSelect = true,
  showResetSubmit = true,
  onValueChanged,
  onSelect,
}: OptionChipsProps) {
  const [chosen, setChosen] = useDraft(activeSelect, JSON.stringify(activeSelect));
  const change = (next: ChosenOptions) => {
    setChosen(next);
    onValueChanged?.(next);
  };
  const press = (key: string, index: number) => {
    const rule = { multiple: multiSelect, isSingle: (place: number) => place === 0, allowDeselected: false };
    const places = chosenAfterPress(chosen[key] ?? [], index, rule);
    if (places) change(withChoice(chosen, key, places));
  };
  const groups = (
    <View style={styles.groups}>
      {selectList.map(group => (
        <Chips
          key={group.key}
          group={group}
          chosen={chosen[group.key]}
          onPress={index => press(group.key, index)}
        />
      ))}
    </View>
  );
  if (!showResetSubmit) return groups;
  return (
    <>
      <ScrollView style={styles.panel}>{groups}</ScrollView>
      <ResetSubmit
        look="dark"
        reset={() => change(allOf(Object.keys(activeSelect)))}
        submit={() => onSelect?.(chosen)}
      />
    </>
  );
}

interface ChipsProps {
  group: OptionGroup;
  chosen?: readonly number[];
  onPress: (index: number) => void;
}

function Chips({ group: { key, filter_name, menu = [] }, chosen = [], onPress }: ChipsProps) {
  const columns = menu.some(option => option.filter_name.length > LONG) ? 3 : 4;
  const room = useWindowDimensions().width - GAP * (columns + 1) - 20;
  return (
    <View>
      <Text style={styles.title}>{filter_name}</Text>
      <View style={styles.chips}>
        {menu.map(({ filter_name: name, value, desc }, index) => {
          const isChosen = chosen.includes(index);
          return (
            <View key={name} style={{ width: Math.floor(room / columns) }}>
              <TouchTick
                role="checkbox"
                aria-checked={isChosen}
                tickModule="filterview.select"
                tickParam={{
                  filter: key,
                  filterName: filter_name,
                  itemKey: value,
                  itemIndex: index,
                  itemName: name,
                }}
                style={[styles.chip, isChosen && styles.chosen]}
                onPress={() => onPress(index)}
              >
                <Text numberOfLines={1} style={styles.chipText}>
                  {name}
                </Text>
              </TouchTick>
              {Boolean(desc) && <Text style={styles.desc}>{desc}</Text>}
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  panel: { flex: 1, backgroundColor: colors.slate },
  groups: { gap: 20, padding: 15, backgroundColor: colors.slate },
  title: { marginBottom: GAP, fontSize: 14, color: colors.white },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  chip: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: '#565268',
  },
  chosen: { backgroundColor: colors.green },
  chipText: { fontSize: 12, color: colors.white },
  desc: { marginTop: 4, fontSize: 10, textAlign: 'center', color: '#95A5C7' },
});

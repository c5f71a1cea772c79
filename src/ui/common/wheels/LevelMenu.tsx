import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { walkCascade } from '#/platform/cascade';
import { same } from '#/platform/functions';
import { TouchableOpacity } from '#/ui/base/core/touchables';
import { endAboveEdge } from '../layout/measures';
import { theme } from '../theme/plainTheme';
import { defaultFieldNames, type FieldNames, type Option, type Value } from './options';
import { withLeftBar } from './withLeftBar';

interface LevelMenuProps {
  data?: readonly Option[];
  /** The number of columns. */
  level: number;
  /** The chosen path, which the owner keeps. */
  value?: readonly Value[];
  fieldNames?: Partial<FieldNames>;
  /** A press on an option: the path to it, without what was chosen below. */
  onChange?: (values: Value[], options: Option[]) => void;
}

interface EntryProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

const Entry = withLeftBar(({ label, isChosen, onPress }: EntryProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityState={{ selected: isChosen }} onPress={onPress}>
    <Text style={[styles.item, isChosen && styles.checked]}>{label}</Text>
  </TouchableOpacity>
));

/** Columns side by side, each listing what lies below the option chosen before it. */
export function LevelMenu({ data = [], level = 0, value = [], onChange, ...props }: LevelMenuProps) {
  const fieldNames = { ...defaultFieldNames, ...props.fieldNames };
  const toItem = (option: Option): Option => ({
    label: option[fieldNames.label],
    value: option[fieldNames.value],
    children: option[fieldNames.children],
  });
  const levels = walkCascade(
    data,
    Array.from({ length: level }, (_, column) => value[column]),
    {
      hasValue: (option: Option, chosen) => same(option[fieldNames.value], chosen),
      childrenOf: option => option[fieldNames.children],
    },
  );
  const firstOpen = levels.findIndex(({ matches }) => !matches);
  const isShown = (column: number) => firstOpen === -1 || column <= firstOpen;

  const press = (option: Option, column: number) => {
    const path = [...levels.slice(0, column).flatMap(({ chosen }) => chosen ?? []), option].map(toItem);
    onChange?.(
      path.map(item => item.value),
      path,
    );
  };
  const barColor = (column: number, isChosen: boolean) => {
    if (column === 0) return isChosen ? 'base' : theme.$fill_body;
    return isChosen || column === level - 1 ? theme.$fill_base : theme.$fill_body;
  };

  return (
    <View style={styles.wrapper}>
      {levels.map(({ options, chosen, matches }, column) => (
        <ScrollView
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place; other options begin at their first one
          key={`${column} ${value[column - 1] ?? ''}`}
          style={[styles.list, column === level - 1 && styles.lastList]}
          contentContainerStyle={endAboveEdge}
        >
          {isShown(column) &&
            options.map(option => {
              const isChosen = matches && option === chosen;
              return (
                <Entry
                  key={option[fieldNames.value]}
                  label={option[fieldNames.label]}
                  isChosen={isChosen}
                  barColor={barColor(column, isChosen)}
                  barRadius={false}
                  onPress={() => press(option, column)}
                />
              );
            })}
        </ScrollView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Its columns scroll once the page leaves it no more height.
  wrapper: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', backgroundColor: theme.$fill_body },
  list: { flex: 1 },
  lastList: { backgroundColor: theme.$fill_base },
  item: {
    paddingVertical: 14,
    paddingLeft: 20,
    fontSize: theme.$font_size_base,
    color: theme.$color_text_base,
  },
  checked: { color: theme.$global_base, backgroundColor: theme.$fill_base },
});

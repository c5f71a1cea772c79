import { type ReactNode, useRef, useState } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, ScrollView, TouchableOpacity, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import type { ViewStyle } from '../../common/theme/resolve';
import { Filter, type FilterHandle, type FilterProps } from './Filter';
import { LeftOption } from './options';
import { ResetSubmit } from './ResetSubmit';
import type { ChosenOptions, OptionGroup } from './types';

export interface FilterPanelProps extends Pick<FilterProps, 'column' | 'renderHeader'> {
  selectList?: readonly OptionGroup[];
  /** What is chosen when the panel opens. */
  activeSelect?: ChosenOptions;
  /** Told of the choice when it is confirmed. */
  onSelect?: (chosen: ChosenOptions) => void;
  /** Told when the choice is taken back. */
  onReset?: () => void;
  renderLeftOption?: (option: {
    item: OptionGroup;
    index: number;
    selected: boolean;
    selectedOptions: number[];
  }) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The options of all groups, beside a list that leads to each group. */
export function FilterPanel(props: FilterPanelProps) {
  const { selectList = [], activeSelect = {}, onSelect, onReset, renderLeftOption, style, ...filter } = props;
  const [open, setOpen] = useState(0);
  const [chosen, setChosen] = useState(activeSelect);
  const grid = useRef<FilterHandle>(null);
  return (
    <View style={[{ flex: 1 }, style]}>
      <View style={styles.columns}>
        <ScrollView style={styles.groups}>
          {selectList.map((item, index) => {
            const selectedOptions = chosen[item.key] ?? [];
            const selected = index === open;
            return (
              <TouchableOpacity
                key={item.key}
                role="tab"
                aria-selected={selected}
                onPress={() => {
                  grid.current?.scrollToIndex(index);
                  setOpen(index);
                }}
              >
                {renderLeftOption?.({ item, index, selected, selectedOptions }) ?? (
                  <LeftOption
                    text={item.filter_name}
                    selected={selected}
                    redPoint={selectedOptions.length > 0}
                  />
                )}
              </TouchableOpacity>
            );
          })}
        </ScrollView>
        <View style={styles.options}>
          {selectList[open]?.menu && (
            <Filter
              {...filter}
              ref={grid}
              selectList={selectList}
              activeSelect={chosen}
              onValueChanged={setChosen}
              style={styles.grid}
            />
          )}
        </View>
      </View>
      <ResetSubmit
        reset={() => {
          setChosen({});
          onReset?.();
        }}
        submit={() => onSelect?.(chosen)}
      />
    </View>
  );
}

const styles = CStyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', backgroundColor: colors.white },
  groups: { flexGrow: 0, flexShrink: 0, width: 87, backgroundColor: colors.ground },
  options: { flex: 1, backgroundColor: colors.white },
  grid: { flex: 1 },
});

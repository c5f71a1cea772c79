import { StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native';
import { useBackHandler } from '#/platform/useBackHandler';
import type { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { colors } from '#/ui/common/theme/colors';
import { FilterPanel } from '#/ui/sales/filterPanel/FilterPanel';
import { LeftOption } from '#/ui/sales/filterPanel/options';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';

interface Props {
  groups: Answer<OptionGroup[]>;
  chosen: ChosenOptions;
  onConfirm: (chosen: ChosenOptions) => void;
  onClose: () => void;
}

/** The filters over the dashboard. A press below them leaves everything as it was. */
export function FilterLayer({ groups, chosen, onConfirm, onClose }: Props) {
  useBackHandler(() => {
    onClose();
    return true;
  });
  return (
    <View style={styles.layer}>
      <View style={styles.panel}>
        <AnswerView answer={groups}>
          {selectList => (
            <FilterPanel
              selectList={selectList}
              activeSelect={chosen}
              onSelect={onConfirm}
              renderHeader={group => <Text style={styles.name}>{group.filter_name}</Text>}
              renderLeftOption={({ item, selected }) => (
                <LeftOption text={item.filter_name} selected={selected} />
              )}
            />
          )}
        </AnswerView>
      </View>
      <TouchableWithoutFeedback accessibilityLabel="关闭筛选" onPress={onClose}>
        <View style={styles.rest} />
      </TouchableWithoutFeedback>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: { flex: 4, backgroundColor: colors.white },
  rest: { flex: 1 },
  name: { paddingBottom: 10, fontSize: 14, fontWeight: 'bold', color: colors.ink },
});

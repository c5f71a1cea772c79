import { StyleSheet, Text } from 'react-native';
import { DropPanel } from '#/features/sales/blocks/DropPanel';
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

/** The filters over the dashboard. */
export const FilterLayer = ({ groups, chosen, onConfirm, onClose }: Props) => (
  <DropPanel isTall onClose={onClose}>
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
  </DropPanel>
);

const styles = StyleSheet.create({
  name: { paddingBottom: 10, fontSize: 14, fontWeight: 'bold', color: colors.ink },
});

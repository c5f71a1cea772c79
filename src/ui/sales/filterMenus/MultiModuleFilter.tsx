import { replaceAt } from '#/platform/functions';
import { useDraft } from '#/ui/base/core/useDraft';
import { CStyleSheet, ScrollView } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { Filter } from '../filterPanel/Filter';
import { ResetSubmit } from '../filterPanel/ResetSubmit';
import type { ChosenOptions, OptionGroup } from '../filterPanel/types';

export interface MultiModuleFilterProps {
  /** The groups of each module. */
  selectList: readonly (readonly OptionGroup[])[];
  /** What is chosen in each module. */
  activeSelect?: readonly (ChosenOptions | undefined)[];
  /** For each module the groups that exclude each other. */
  mutexKeys?: readonly (readonly string[])[];
  onSelect?: (chosen: ChosenOptions[]) => void;
  /** Told when the choice is taken back. */
  onReset?: () => void;
}

/** Several blocks of options over one pair of buttons. */
export function MultiModuleFilter({
  selectList,
  activeSelect = [],
  mutexKeys = [],
  onSelect,
  onReset,
}: MultiModuleFilterProps) {
  const [chosen, setChosen] = useDraft(activeSelect, JSON.stringify(activeSelect));
  const all = selectList.map((_, index) => chosen[index] ?? {});
  return (
    <>
      <ScrollView style={styles.ground}>
        {selectList.map((groups, index) => (
          <Filter
            flat
            // biome-ignore lint/suspicious/noArrayIndexKey: a module is known by its place
            key={index}
            selectList={groups}
            activeSelect={chosen[index]}
            mutexKeys={mutexKeys[index]}
            style={styles.module}
            onValueChanged={next => setChosen(replaceAt(all, index, next))}
          />
        ))}
      </ScrollView>
      <ResetSubmit
        reset={() => {
          setChosen([]);
          onReset?.();
        }}
        submit={() => onSelect?.(chosen.length > 0 ? all : [])}
      />
    </>
  );
}

const styles = CStyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.ground },
  module: { marginTop: 8 },
});

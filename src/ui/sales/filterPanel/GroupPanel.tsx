import { useDraft } from '#/ui/base/core/useDraft';
import { ConfirmBtns } from '../../common/ConfirmBtns';
import { Filter } from './Filter';
import type { ChosenOptions, OptionGroup } from './types';

export interface GroupPanelProps {
  selectList?: readonly OptionGroup[];
  /** What is chosen when the panel opens. */
  activeSelect?: ChosenOptions;
  /** Any number of options can be chosen, and the first one of a group stands for all of it. Else there is one choice. */
  multiple?: boolean;
  /** Told of the choice when it is confirmed. */
  onSelect: (chosen: ChosenOptions) => void;
  onReset: () => void;
}

/** A few groups of options over one pair of buttons. */
export function GroupPanel({
  selectList = [],
  activeSelect = {},
  multiple = false,
  ...props
}: GroupPanelProps) {
  const [chosen, setChosen] = useDraft(activeSelect, JSON.stringify(activeSelect));
  return (
    <>
      <Filter
        selectList={selectList}
        activeSelect={chosen}
        // Who presses a way to sort twice means it; "重置" takes it back.
        rule={{ multiple, isSingle: place => place === 0, allowDeselected: multiple }}
        mutexKeys={multiple ? [] : selectList.map(({ key }) => key)}
        onValueChanged={setChosen}
      />
      <ConfirmBtns
        leftLabel="重置"
        rightLabel="确定"
        onItemPress={kind => (kind === 'reset' ? props.onReset() : props.onSelect(chosen))}
      />
    </>
  );
}

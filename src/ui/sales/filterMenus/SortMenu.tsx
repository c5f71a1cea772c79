import { useState } from 'react';
import { ResetSubmit } from '../filterPanel/ResetSubmit';
import { MultiSelectView, type MultiSelectViewProps } from '../multiSelect/MultiSelectView';

export interface SortMenuProps extends MultiSelectViewProps {
  /** Adds "重置", which calls it, and "确定": a press on an order alone doesn't choose it yet. */
  onDefault?: () => void;
}

/** The ways to sort a list. */
export function SortMenu({ onDefault, look = 'light', ...props }: SortMenuProps) {
  const menu = { look, ...props };
  const [chosen, setChosen] = useState(menu.activeSelect);
  if (!onDefault) return <MultiSelectView {...menu} />;
  const [field, direction] = chosen;
  return (
    <>
      <MultiSelectView {...menu} activeSelect={chosen} onSelect={(...choice) => setChosen(choice)} />
      <ResetSubmit
        look={look}
        reset={onDefault}
        submit={() => (direction === undefined ? onDefault() : menu.onSelect?.(field, direction))}
      />
    </>
  );
}

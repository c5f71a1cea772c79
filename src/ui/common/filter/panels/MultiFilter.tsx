import type { FilterGroup, FilterMenuItem } from '../model/types';
import { CheckGrid } from './CheckGrid';
import { type FilterPanelProps, PanelFrame, PanelScroll, useDraft } from './panel';

/** One grid of check boxes. */
export function MultiFilter(props: FilterPanelProps<FilterGroup, FilterMenuItem[]>) {
  const [chosen, setChosen] = useDraft(props.activeSelect, (given = []) => given);
  const reset = () => {
    setChosen([]);
    props.onReset?.([]);
  };
  return (
    <PanelFrame style={props.style} onConfirm={() => props.onConfirmPress(chosen)} onReset={reset}>
      <PanelScroll>
        <CheckGrid
          menu={props.data.menu}
          multi={props.data.multi}
          chosen={chosen}
          onChange={items => {
            setChosen(items);
            props.onChange?.();
          }}
        />
      </PanelScroll>
    </PanelFrame>
  );
}

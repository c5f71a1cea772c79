/*
 * Keeps the ticked items of a single menu as a draft until the buttons confirm or clear it; each
 * new list from the grid replaces the whole draft.
 */
import type { FilterGroup, FilterMenuItem } from '../model/types';
import { CheckGrid } from './CheckGrid';
import { type FilterPanelProps, PanelFrame, PanelScroll, useChoice } from './panel';

/** One grid of check boxes. */
export function MultiFilter(props: FilterPanelProps<FilterGroup, FilterMenuItem[]>) {
  const { choice, change, frame } = useChoice(props, props.activeSelect ?? [], []);
  return (
    <PanelFrame {...frame}>
      <PanelScroll>
        <CheckGrid menu={props.data.menu} multi={props.data.multi} chosen={choice} onChange={change} />
      </PanelScroll>
    </PanelFrame>
  );
}

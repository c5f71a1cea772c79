/*
 * Shows a menu in which a tap confirms at once, so there is neither a draft nor a row of buttons.
 */
import { TouchItem } from '../../menus/Item';
import { View } from '../../primitives';
import type { FilterGroup, FilterMenuItem } from '../model/types';
import { type FilterPanelProps, PanelScroll, panelStyles } from './panel';

/** A plain list: a tap chooses. */
export function FlatFilter(props: FilterPanelProps<FilterGroup, FilterMenuItem[]>) {
  const { menu = [] } = props.data;
  // The choice is a list, but only its first item is marked.
  const chosen = props.activeSelect?.[0]?.key;
  return (
    <View style={[panelStyles.panel, props.style]}>
      <PanelScroll>
        {menu.map((item, index) => (
          <TouchItem
            key={item.key}
            label={item.label}
            chosed={item.key === chosen}
            showLine={index < menu.length - 1}
            onPress={() => {
              // The item is wrapped in a list to fit the form of the choice, and it is confirmed
              // before `onChange` is told.
              props.onConfirmPress([item]);
              props.onChange?.();
            }}
          />
        ))}
      </PanelScroll>
    </View>
  );
}

import { useFilterContext } from '../filterContext';
import { keysOf } from '../model/AbsFilterBean';
import type { FilterMenuItem } from '../model/types';

interface CheckGridProps {
  menu?: readonly FilterMenuItem[];
  chosen?: readonly FilterMenuItem[];
  multi?: boolean;
  required?: boolean;
  columns?: number;
  /** Between the cells. */
  gap?: number;
  /** Without room above and below. */
  flat?: boolean;
  /** Told of the chosen items of the menu, in the order in which they were chosen. */
  onChange: (items: FilterMenuItem[]) => void;
}

/** The items of a menu as check boxes. */
export function CheckGrid({
  menu = [],
  chosen,
  multi = false,
  required,
  gap,
  flat,
  ...props
}: CheckGridProps) {
  const { CheckBox, showTicks } = useFilterContext().rules;
  return (
    <CheckBox
      data={menu.map(({ key, label }) => ({ value: key, label }))}
      value={keysOf(chosen)}
      multiple={multi}
      allowDeselected={!required}
      singleValues={keysOf(menu.filter(item => item.unique))}
      columns={props.columns}
      vertical={gap}
      horizontal={gap}
      type={showTicks ? 'checked' : 'normal'}
      style={flat && { paddingVertical: 0 }}
      onChange={({ value }) =>
        props.onChange(value.flatMap(key => menu.find(item => item.key === key) ?? []))
      }
    />
  );
}

/*
 * Lets the user tick items in several groups and hands the choice of all groups over together on
 * confirmation. Until then `useChoice` keeps a draft, in which each grid replaces only the entry
 * of its own group.
 */
import { CStyleSheet, Text } from '../../primitives';
import type { FilterGroup, FilterMenuItem } from '../model/types';
import { CheckGrid } from './CheckGrid';
import { type FilterPanelProps, PanelFrame, PanelScroll, useChoice } from './panel';

type Choice = Record<string, FilterMenuItem[]>;

/** Groups of check boxes. */
export function BaseFilter(props: FilterPanelProps<readonly FilterGroup[], Choice>) {
  // A reset shows an empty record, not the defaults of the menu. A group without an entry passes
  // undefined to its grid, which then shows nothing ticked.
  const { choice, change, frame } = useChoice(props, props.activeSelect ?? {}, {});
  return (
    <PanelFrame {...frame}>
      <PanelScroll>
        {props.data.map(({ key, label = '', multi, menu }) => (
          <Group key={key} title={multi ? `${label}(多选)` : label}>
            <CheckGrid
              menu={menu}
              multi={multi}
              chosen={choice[key]}
              onChange={items => change({ ...choice, [key]: items })}
            />
          </Group>
        ))}
      </PanelScroll>
    </PanelFrame>
  );
}

function Group({ title, children }: { title: string; children: React.ReactNode }) {
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      {children}
    </>
  );
}

const styles = CStyleSheet.create({
  title: {
    paddingTop: 12,
    paddingHorizontal: 12,
    fontSize: '$font_size_hint',
    color: '$text_color_secondary',
  },
});

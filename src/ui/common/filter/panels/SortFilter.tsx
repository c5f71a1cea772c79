/*
 * Shows categories at the left and the items of the open one at the right, with one item chosen
 * overall. The open category and the chosen item are separate drafts, so looking into another
 * category doesn't change the choice. Depending on `rules.confirmSort`, a tap either waits for the
 * buttons or confirms at once.
 */
import { useDraft } from '#/ui/base/core/useDraft';
import { CStyleSheet, ScrollView, View } from '../../primitives';
import { useFilterContext } from '../filterContext';
import type { FilterGroup, SortChoice } from '../model/types';
import { type FilterPanelProps, PanelFrame, panelStyles, useChoice } from './panel';
import { ChoiceRow, LeftMenu } from './rows';

/** Categories, and what can be chosen in one of them. */
export function SortFilter(props: FilterPanelProps<readonly FilterGroup[], SortChoice>) {
  const { data = [], activeSelect } = props;
  const { rules } = useFilterContext();
  const { choice, setChoice, frame } = useChoice(props, activeSelect ?? {}, {});
  const firstOpen = activeSelect?.category?.key;
  const [openKey, open] = useDraft(firstOpen, activeSelect);
  // Falls back to the first category when none is open or the key is unknown. The return for empty
  // data has to stay below the hooks, which must run on each render.
  const current = data.find(({ key }) => key === openKey) ?? data[0];
  if (!current) return null;

  const choose = (item: SortChoice['item']) => {
    const next = { category: current, item };
    setChoice(next);
    open(current.key);
    if (rules.confirmSort) return;
    // Passes `next` itself, since `choice` still holds the old value until the next render.
    props.onConfirmPress(next);
    props.onChange?.();
  };
  const reset = () => {
    // Goes back to the category of the confirmed choice, while the chosen item is cleared.
    open(firstOpen);
    frame.onReset();
  };
  const panes = (
    <View style={styles.panes}>
      <ScrollView style={[styles.pane, styles.categories]}>
        {data.map(({ key, label }) => (
          <LeftMenu key={key} label={label} isCur={key === current.key} onPress={() => open(key)} />
        ))}
      </ScrollView>
      <ScrollView style={styles.pane}>
        {current.menu?.map(item => (
          <ChoiceRow
            key={item.key}
            label={item.label}
            chosen={choice.category?.key === current.key && choice.item?.key === item.key}
            onPress={() => choose(item)}
          />
        ))}
      </ScrollView>
    </View>
  );
  if (!rules.confirmSort) return <View style={[panelStyles.panel, props.style]}>{panes}</View>;
  // `onReset` must follow the spread to replace the one in `frame`.
  return (
    <PanelFrame {...frame} onReset={reset}>
      {panes}
    </PanelFrame>
  );
}

const styles = CStyleSheet.create({
  panes: { flexDirection: 'row', flexShrink: 1 },
  pane: { flex: 1 },
  categories: { backgroundColor: '$crm_content_bg_color' },
});

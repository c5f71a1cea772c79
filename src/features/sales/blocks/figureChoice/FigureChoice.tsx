import { CustomData, CustomDataItem, type CustomFigure } from '#/ui/sales/figureGrids/CustomData';
import { figureCells } from '#/ui/sales/figureGrids/FigureGrid';
import { SortableGrid } from '#/ui/sales/SortableGrid';

export interface FigureGroup {
  name?: string;
  /** A note beside the name. */
  desc?: string;
  figures: readonly CustomFigure[];
}

interface Props {
  /** The first one holds the figures that are chosen, the others those that can be added. */
  groups: readonly FigureGroup[];
  onChange: (groups: readonly FigureGroup[]) => void;
}

const keyOf = ({ quota_itme_en_name }: CustomFigure) => quota_itme_en_name;

/** Which figures a card shows, in which order: they are dragged, taken off and added. */
export function FigureChoice({ groups, onChange }: Props) {
  if (groups.length === 0) return null;
  const [{ figures: chosen }] = groups;
  const change = (changed: Record<number, readonly CustomFigure[]>) =>
    onChange(groups.map((group, index) => ({ ...group, figures: changed[index] ?? group.figures })));

  function add(index: number, group: number) {
    const { figures } = groups[group];
    const figure = figures[index];
    if (chosen.some(other => keyOf(other) === keyOf(figure))) return;
    change({ 0: [...chosen, figure], [group]: figures.filter(other => other !== figure) });
  }

  const remove = (figure: CustomFigure) =>
    change({
      0: chosen.filter(other => other !== figure),
      1: [...(groups[1]?.figures ?? []), figure],
    });

  return groups.map(({ name, desc, figures }, group) => (
    <CustomData
      // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
      key={group}
      title={name}
      extra={desc}
      data={figures}
      icon="icon/custom_add"
      onIconPress={(_, index) => add(index, group)}
      sortComponent={
        group > 0 ? undefined : (
          <SortableGrid
            items={figures}
            keyOf={keyOf}
            {...figureCells}
            renderItem={figure => (
              <CustomDataItem
                title={figure.quota_itme_ch_name}
                icon="icon/custom_del"
                onIconPress={() => remove(figure)}
              />
            )}
            onSort={sorted => change({ 0: sorted })}
          />
        )
      }
    />
  ));
}

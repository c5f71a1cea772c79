import { FigureCell, FigureGrid, type GridColors } from './FigureGrid';

const look: GridColors = {
  ground: '$container_bg_color',
  line: '$border_color',
  text: '$text_color',
  note: '$text_color_sub',
};

interface QuatoProps {
  title?: string;
  /** The name of a static image. */
  icon?: string;
  onEdit?: (title?: string) => void;
}

/** The name of a figure in the colours of the theme. */
export const Quato = ({ title, icon, onEdit }: QuatoProps) => (
  <FigureCell look={look} title={title} icon={icon} onIconPress={() => onEdit?.(title)} />
);

interface FlexWrapQuotasProps<Item extends string | object> {
  title?: string;
  /** A note beside the title. */
  extra?: string;
  data?: readonly Item[];
  /** The field with an item's name; without it the items are names. */
  titleKey?: Item extends object ? keyof Item : never;
  icon?: string;
  onEdit?: (item: Item, index: number) => void;
}

/** Figures to add or remove, in the colours of the theme. */
export function FlexWrapQuotas<Item extends string | object>(props: FlexWrapQuotasProps<Item>) {
  const { data = [], titleKey, onEdit, ...grid } = props;
  const nameOf = (item: Item) => String((titleKey ? item[titleKey as keyof Item] : item) ?? '');
  return (
    <FigureGrid
      {...grid}
      look={look}
      names={data.map(nameOf)}
      onIconPress={index => onEdit?.(data[index], index)}
    />
  );
}

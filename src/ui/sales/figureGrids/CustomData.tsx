import type { ReactElement } from 'react';
import { colors } from '../../common/theme/colors';
import { FigureCell, FigureGrid, type GridColors } from './FigureGrid';

const look: GridColors = { ground: colors.white, line: colors.line, text: colors.ink, note: colors.grey };

interface CustomDataItemProps {
  title?: string;
  /** Handed back with the title. */
  value?: string;
  /** The name of a static image. */
  icon?: string;
  onIconPress?: (title?: string, value?: string) => void;
}

/** The name of a figure that a user can put on a card. */
export const CustomDataItem = ({ title, value, icon, onIconPress }: CustomDataItemProps) => (
  <FigureCell look={look} title={title} icon={icon} onIconPress={() => onIconPress?.(title, value)} />
);

/** A figure as services name it. */
export interface CustomFigure {
  quota_itme_ch_name: string;
  quota_itme_en_name: string;
}

interface CustomDataProps {
  title?: string;
  /** A note beside the title. */
  extra?: string;
  data?: readonly CustomFigure[];
  icon?: string;
  /** Takes the place of the cells, such as a grid in which they can be moved. */
  sortComponent?: ReactElement;
  onIconPress?: (value: string, index: number) => void;
}

/** The figures that a user can put on a card. */
export const CustomData = ({ data = [], sortComponent, onIconPress, ...grid }: CustomDataProps) => (
  <FigureGrid
    {...grid}
    look={look}
    names={data.map(figure => figure.quota_itme_ch_name)}
    onIconPress={index => onIconPress?.(data[index].quota_itme_en_name, index)}
  >
    {sortComponent}
  </FigureGrid>
);

import { isEmpty } from '#/platform/functions';
import { GridStoreQuotas } from '#/ui/common/quotas/StoreQuotas';
import type { IncomeFigure } from './records';

const figureText = ({ current, total }: IncomeFigure) => {
  if (isEmpty(total)) return current;
  return isEmpty(current) ? total : `${current}/${total}`;
};

interface Props {
  figures?: IncomeFigure[];
  onPress: (figure: IncomeFigure) => void;
}

/** Up to three figures a line. */
export function FigureGrid({ figures = [], onPress }: Props) {
  if (figures.length === 0) return null;
  return (
    <GridStoreQuotas
      data={figures.map(figure => ({
        figure,
        name: figure.name,
        value: figureText(figure),
        jump_type: figure.action_type,
      }))}
      columns={Math.min(3, figures.length)}
      numberOfDescLines={2}
      onPress={({ figure }) => onPress(figure)}
    />
  );
}
